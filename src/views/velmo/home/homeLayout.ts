import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';
import { bandHeight } from '@/views/velmo/header/headerLayout';

/**
 * The sizes of the home screen's card. On short windows the room around it shrinks first, then the
 * card, and only then the screen has to scroll. The window is measured once, when the game loads.
 */

const { width, height, HEIGHT_MENU } = GAME_METRICS;

/** The least room above and below the card. */
export const CARD_MARGIN = 10;
/** What the panels below the card take. */
const PANELS = 240;
const free = height - bandHeight(GAME_SCREEN_NAMES.home) - HEIGHT_MENU - PANELS - 2 * CARD_MARGIN;

export const cardWidth = width / 2 - 30;
export const CARD_HEIGHT = Math.min(280, Math.max(250, free));
/** The card also has to hold the button. */
export const PICTURE_HEIGHT = CARD_HEIGHT - 70;
