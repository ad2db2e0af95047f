/** How long the invited list's reload button stays disabled after a press, in seconds. */
export const INTERVAL_A = 300;
