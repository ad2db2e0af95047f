/** Who sees the home page's widget for the identity verification. */

/** The highest class whose users see jewels in it. */
export const HOME_SECOND_THRESHOLD = 18;
/** How many hours old an account must be. */
export const HOME_THRESHOLD = 12;
