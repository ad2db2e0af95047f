import type { AttendanceDay } from '@/api/contract/records';
import { ATTENDANCE_COLOR_A, ATTENDANCE_COLOR_B } from '@/config/attendanceMarks';
import { colors } from '@/config/theme';
import { getDates } from '@/rules/dates';

/** The points of each attended day by its date, `YYYY-MM-DD`, in the order of the days. */
export type Attendance = Record<string, Pick<AttendanceDay, 'scoreFirst' | 'scoreSecond'>>;

const stamped = (selectedColor: string) => ({ selected: true, selectedColor, marked: false });

/** Every day from the first attended one on. Today stands in it only once it is attended. */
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
