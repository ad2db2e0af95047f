/** The home screen shows some of its widgets only beyond these numbers. */

export const HOME_SECOND_THRESHOLD = 18;
export const HOME_THRESHOLD = 12;
