import type { AttendanceDay } from '@/api/contract/records';
import { ATTENDANCE_COLOR_A, ATTENDANCE_COLOR_B } from '@/config/attendanceMarks';
import { colors } from '@/config/theme';
import { getDates } from '@/rules/dates';

/** The points of each attended day, by its date `YYYY-MM-DD` and the oldest first. */
export type Attendance = Record<string, Pick<AttendanceDay, 'scoreFirst' | 'scoreSecond'>>;

const stamped = (selectedColor: string) => ({ selected: true, selectedColor, marked: false });

/** All days since the first attended one, missed ones too. Today is added once it is attended. */
export function dayMap(attended: Attendance, now: number): Record<string, AttendanceDay> {
  const [first] = Object.keys(attended);
  if (!first) return {};
  const days = getDates(first, now).map((date, index, { length }) => {
    const points = attended[date];
    if (points) {
      const color = date === first ? ATTENDANCE_COLOR_A : colors.second;
      return [[date, { ...stamped(color), ...points }]];
    }
    const isToday = index === length - 1;
    return isToday ? [] : [[date, stamped(ATTENDANCE_COLOR_B)]];
  });
  return Object.fromEntries(days.flat());
}
