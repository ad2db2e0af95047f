import { mainRoutes } from '@/api/contract/accountRoutes';
import type { SessionFields } from '@/api/contract/session';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { attendanceScore } from '@/rules/attendanceScore';
import { dateKey } from '@/rules/dates';
import { signedIn } from '../accounts/access';
import { type Call, on, type Service } from '../server/service';
import { dayMap } from './attendance';

const daysOf = (call: Call<SessionFields>) =>
  dayMap(call.books.attendance[signedIn(call).user.userId] ?? {}, call.now);

const record = on(mainRoutes.attendance, (call) => {
  const data = daysOf(call);
  return { success: true, data, enabled: !Object.hasOwn(data, dateKey(call.now)) };
});

const score = on(mainRoutes.score, (call) => ({
  success: true,
  data: { score: attendanceScore(daysOf(call), call.now) },
}));

export const attendanceService: Service = {
  at: SERVICE_PATHS.main,
  operations: [record, score],
};
