/** The home page shows its extra widgets only to users between these two. */

/** The highest class that still sees them. */
export const HOME_SECOND_THRESHOLD = 18;
/** How many hours old an account must be. */
export const HOME_THRESHOLD = 12;
