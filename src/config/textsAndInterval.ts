/** How the app stores a switch that is on or off. */
export const TEXT_PAIR_FIRST = 'true';
export const TEXT_PAIR_SECOND = 'false';

/** The cooldown of the offer wall's reload button, in seconds. */
export const INTERVAL_B = 300;
