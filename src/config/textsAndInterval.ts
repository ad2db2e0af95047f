/** How the app stores a switch that is on or off. */
export const TEXT_PAIR_FIRST = 'true';
export const TEXT_PAIR_SECOND = 'false';

/** How long the offer wall's reload button stays disabled after a press, in seconds. */
export const INTERVAL_B = 300;
