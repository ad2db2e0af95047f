import { GAME_METRICS } from '@/views/velmo/components/gameLayout';

/** The menu's sizes, as the window is when the game loads. */

export const BAR_INSET = 8;
export const CELL_WIDTH = (GAME_METRICS.width - 2 * BAR_INSET) / 5;
export const ICON_SIZE = GAME_METRICS.heightW < 700 ? 25 : 30;
export const DOT_SIZE = GAME_METRICS.width / 50;
