import type { TFunction } from 'i18next';
import type { AttendanceDay } from '@/api/contract/records';
import {
  ATTENDANCE_START_SCORE,
  ATTENDANCE_NUMBER_B as MISSED_DAY,
  ATTENDANCE_COLOR_B as PENALTY_COLOR,
  ATTENDANCE_COLOR_A as START_COLOR,
} from '@/config/attendanceMarks';
import { EMPTY_MARK } from '@/config/textConstants';
import { getScoreDaily } from '@/rules/attendanceScore';

/** What the day has brought or cost. */
export function pointsOf(day: AttendanceDay): string | number {
  if (!day.selectedColor) return EMPTY_MARK;
  if (day.selectedColor === START_COLOR) return ATTENDANCE_START_SCORE;
  return day.selectedColor === PENALTY_COLOR ? -MISSED_DAY : getScoreDaily(day);
}

/** Says what the colour of a day shows, for those who can't see it. */
export function dayLabel(date: string, day: AttendanceDay, t: TFunction): string {
  const number = String(Number(date.slice(8)));
  return day.selectedColor ? `${number}, ${t('Score')}: ${pointsOf(day)}` : number;
}
