import { GAME_METRICS } from '@/views/velmo/components/gameLayout';

/**
 * The sizes of the home screen's card. On short windows it gets lower before the screen has to
 * scroll. The window is measured once, when the game loads.
 */

const { width, height, HEIGHT_MENU } = GAME_METRICS;

/** What the header and the panels take. */
const HEADER = height / 4;
const PANELS = 240;
/** Above and below the card. */
export const CARD_MARGIN = 20;

const LEAST = 250;
const MOST = 280;
const free = height - HEADER - HEIGHT_MENU - PANELS - 2 * CARD_MARGIN;

export const cardWidth = width / 2 - 30;
export const CARD_HEIGHT = Math.min(MOST, Math.max(LEAST, free));
/** The card also has to hold the button. */
export const PICTURE_HEIGHT = CARD_HEIGHT - 70;
