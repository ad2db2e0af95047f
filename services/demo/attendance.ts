import { DAY_MS, dateKey, getDates } from '@/rules/dates';
import type { Attendance } from '../state';

const NO_POINTS = { scoreFirst: 0, scoreSecond: 0 };

/** Alice has checked in on most days, but not yet today. Julia began today, and Kevin gave up long ago. */
export function demoAttendance(now: number): Record<string, Attendance> {
  const days = getDates(now - 180 * DAY_MS, now - DAY_MS).reverse();
  const attended = days.filter((_, age) => age % 9 !== 5).reverse();
  return {
    alice: Object.fromEntries(
      attended.map((date, index) => [date, { scoreFirst: 0, scoreSecond: index % 4 }]),
    ),
    julia: { [dateKey(now)]: NO_POINTS },
    kevin: { [dateKey(now - 90 * DAY_MS)]: NO_POINTS },
  };
}
