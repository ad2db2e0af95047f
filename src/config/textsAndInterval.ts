/** The two texts under which the app stores a switch. */
export const TEXT_PAIR_FIRST = 'true';
export const TEXT_PAIR_SECOND = 'false';

/** The rest of the offer wall's reload button, in seconds. */
export const INTERVAL_B = 300;
