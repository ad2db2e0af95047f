import type { AttendanceDay } from '@/api/contract/records';
import {
  ATTENDANCE_DAY_KINDS,
  ATTENDANCE_START_SCORE,
  ATTENDANCE_NUMBER_A as DAILY_GAIN,
  ATTENDANCE_NUMBER_B as MISSED_DAY,
  ATTENDANCE_COLOR_B as PENALTY_COLOR,
} from '@/config/attendanceMarks';
import { DAY_MS, dateKey, startOfDay } from './dates';

/** From here on, missed days can't take the score below the last full hundred. */
export const FIRST_KEPT_HUNDRED = 300;

const numberOf = (value: number | string | undefined) => Number(value) || 0;

/** The points for one attended day. */
export const getScoreDaily = (day?: AttendanceDay): number =>
  100 * numberOf(day?.scoreFirst) + numberOf(day?.scoreSecond) + DAILY_GAIN;

/** An attended day's colour tells its points. */
export const dayColor = (day: AttendanceDay): string | undefined =>
  ATTENDANCE_DAY_KINDS.findLast(({ points }) => getScoreDaily(day) >= points)?.color;

/** The class that a verified user gets for the score. */
export function classForScore(score: number): number {
  if (score <= 0) return 0;
  return score < FIRST_KEPT_HUNDRED ? 1 : 2;
}

/** The lowest score to which missed days can lead from this one. */
const floorOf = (score: number) => (score < FIRST_KEPT_HUNDRED ? 0 : Math.floor(score / 100) * 100);

/** Adds up the days from the first attended one until today. `days` has the oldest one first. */
export function attendanceScore(days: Record<string, AttendanceDay>, now: number): number {
  const [first, ...attended] = Object.entries(days).filter(
    ([, day]) => day.selectedColor && day.selectedColor !== PENALTY_COLOR,
  );
  let score = ATTENDANCE_START_SCORE;
  if (!first) return score;

  const today = startOfDay(now);
  for (let day = Date.parse(first[0]) + DAY_MS; day <= today; day += DAY_MS) {
    const next = attended[0];
    if (next?.[0] === dateKey(day)) {
      score += getScoreDaily(next[1]);
      attended.shift();
    } else if (next || day < today) {
      score = Math.max(score - MISSED_DAY, floorOf(score));
    }
  }
  return score;
}
