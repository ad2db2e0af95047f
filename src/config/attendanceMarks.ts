import { dayColors } from './theme';

/** The colour of the first attended day, with which the score starts. */
export const ATTENDANCE_COLOR_A: string = dayColors.first;
/** The colour of a missed day. */
export const ATTENDANCE_COLOR_B: string = dayColors.missed;

/** The score of a user who has never checked in. */
export const ATTENDANCE_START_SCORE = 100;
/** The points that each attended day gives, besides those that the service has given it. */
export const ATTENDANCE_NUMBER_A = 2;
/** The points that a missed day costs. */
export const ATTENDANCE_NUMBER_B = 3;

/** The colours of the other attended days, each from so many points on. A day gives 12 at most. */
export const ATTENDANCE_DAY_KINDS = Object.entries(dayColors.points).map(([points, color]) => ({
  points: Number(points),
  color,
}));

/** The cooldown of the calendar's reload button, in seconds. */
export const ATTENDANCE_RELOAD_COOLDOWN = 600;

/**
 * A shortcut, and no password: pressing these days of the month one after the other reloads the calendar
 * even while its button is disabled. At most three.
 */
export const password_reload = JSON.stringify([7, 7, 7]);
