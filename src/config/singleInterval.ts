/** The cooldown of the invited list's reload button, in seconds. */
export const INTERVAL_A = 300;
