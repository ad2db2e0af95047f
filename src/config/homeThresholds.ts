/** What decides on the widgets of the home screen. */

export const HOME_SECOND_THRESHOLD = 18;
export const HOME_THRESHOLD = 12;
