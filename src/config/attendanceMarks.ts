import { colors } from './theme';

/** The colour of the first attended day, with which the score starts. */
export const ATTENDANCE_COLOR_A: string = colors.action;
/** The colour of a missed day. */
export const ATTENDANCE_COLOR_B: string = colors.danger;

/** The score of a user who has never checked in. */
export const ATTENDANCE_START_SCORE = 100;
/** The points that each attended day gives, besides those that the service has given it. */
export const ATTENDANCE_NUMBER_A = 2;
/** The points that a missed day costs. */
export const ATTENDANCE_NUMBER_B = 3;
