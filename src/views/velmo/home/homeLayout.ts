import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import type { GameMetrics } from '@/views/velmo/components/gameLayout';
import { bandHeight } from '@/views/velmo/header/headerLayout';

/** The least room above and below the home screen's card. */
export const CARD_MARGIN = 10;
/** What the panels below the card take. */
const PANELS = 240;

/**
 * The sizes of the home screen's card. On short windows the room around it shrinks first, then the
 * card, and only then the screen has to scroll.
 */
export function cardSizes(metrics: GameMetrics) {
  const { width, height, HEIGHT_MENU } = metrics;
  const header = bandHeight(metrics, GAME_SCREEN_NAMES.home);
  const free = height - header - HEIGHT_MENU - PANELS - 2 * CARD_MARGIN;
  const cardHeight = Math.min(280, Math.max(250, free));
  return {
    cardWidth: width / 2 - 30,
    cardHeight,
    /** The card also has to hold the button. */
    pictureHeight: cardHeight - 70,
  };
}
