import type { UserClass } from '@/api/contract/accountRoutes';
import type { AttendanceDay } from '@/api/contract/records';
import { ATTENDANCE_COLOR_A, ATTENDANCE_COLOR_B } from '@/config/attendanceMarks';
import { attendanceScore, classForScore, dayColor } from '@/rules/attendanceScore';
import { getDates } from '@/rules/dates';
import type { Call } from '../server/service';
import type { Account, Attendance } from '../state';

const stamped = (selectedColor?: string) => ({ selected: true, selectedColor, marked: false });

/** All days since the first attended one, missed ones too. Today is added once it is attended. */
export function dayMap(attended: Attendance, now: number): Record<string, AttendanceDay> {
  const [first] = Object.keys(attended);
  if (!first) return {};
  const days = getDates(first, now).map((date, index, { length }) => {
    const points = attended[date];
    if (points) {
      const color = date === first ? ATTENDANCE_COLOR_A : dayColor(points);
      return [[date, { ...stamped(color), ...points }]];
    }
    const isToday = index === length - 1;
    return isToday ? [] : [[date, stamped(ATTENDANCE_COLOR_B)]];
  });
  return Object.fromEntries(days.flat());
}

type AttendanceCall = Pick<Call, 'state' | 'now'>;

export const daysOf = (
  { user }: Account,
  { state, now }: AttendanceCall,
): Record<string, AttendanceDay> => dayMap(state.attendance[user.userId] ?? {}, now);

export const scoreOf = (account: Account, call: AttendanceCall): number =>
  attendanceScore(daysOf(account, call), call.now);

/** The class of a verified user rests on the score, so it is brought up to date first. */
export function classOf(account: Account, call: AttendanceCall): UserClass {
  const { user } = account;
  const score = scoreOf(account, call);
  if (user.verified) user.class = classForScore(score);
  return { index: user.class ?? 0, score };
}
