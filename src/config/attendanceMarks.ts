import { colors } from './theme';

/** The colour that the service gives the day on which the score starts. */
export const ATTENDANCE_COLOR_A: string = colors.action;
/** And the colour of a missed day. */
export const ATTENDANCE_COLOR_B: string = colors.danger;

/** The score of whoever has no attendance yet. */
export const ATTENDANCE_START_SCORE = 100;
/** What an attended day adds besides its own points. */
export const ATTENDANCE_NUMBER_A = 2;
/** What a missed day takes off. */
export const ATTENDANCE_NUMBER_B = 3;
