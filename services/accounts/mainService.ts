import { mainRoutes } from '@/api/contract/accountRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { attendanceScore } from '@/rules/attendanceScore';
import { dayMap } from '../attendance/attendance';
import { lbKovaHistory } from '../land/service';
import { phoneNumbers } from '../phone/phoneNumbers';
import { on, type Service } from '../server/service';
import { checkPrivateKey, signedIn } from './access';
import { startSession, userRecord } from './accounts';

/** The private key is as good as a password, so it also starts a session if there is none. */
const profile = on(mainRoutes.profile, ({ body, books, now }) => {
  const account = checkPrivateKey({ books }, body.userId, body.privateKey);
  const session = account.session ?? startSession(account, now);
  return { success: true, data: userRecord(account, session) };
});

const accountInfo = on(mainRoutes.accountInfo, (call) => {
  const { class: level, kycAdCount, verified, ...profile } = signedIn(call).user;
  return {
    success: true,
    data: {
      profile,
      standing: { class: level, kycAdCount, verified },
      trelping: call.books.trelpings[profile.userId]?.at(-1),
    },
  };
});

const jewelCount = on(mainRoutes.jewelCount, (call) => ({
  success: true,
  kycAdCount: signedIn(call).user.kycAdCount ?? 0,
}));

const classIndex = on(mainRoutes.classIndex, (call) => ({
  success: true,
  index: signedIn(call).user.class ?? 0,
}));

const userClass = on(mainRoutes.userClass, (call) => {
  const { userId, class: index = 0 } = signedIn(call).user;
  const days = dayMap(call.books.attendance[userId] ?? {}, call.now);
  return { success: true, data: { index, score: attendanceScore(days, call.now) } };
});

export const mainService: Service = {
  at: SERVICE_PATHS.main,
  operations: [
    profile,
    accountInfo,
    jewelCount,
    classIndex,
    userClass,
    lbKovaHistory,
    ...phoneNumbers,
  ],
};
