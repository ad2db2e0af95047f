import { GAME_METRICS } from '@/views/velmo/components/gameLayout';

/** The sizes of the menu. The window is measured once, when the game loads. */

export const BAR_INSET = 8;
export const CELL_WIDTH = (GAME_METRICS.width - 2 * BAR_INSET) / 5;
export const ICON_SIZE = GAME_METRICS.heightW < 700 ? 25 : 30;
export const DOT_SIZE = GAME_METRICS.width / 50;
