/** How long the invited list's reload button rests, in seconds. */
export const INTERVAL_A = 300;
