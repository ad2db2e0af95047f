import { GAME_SCREEN_NAMES, type GameScreenName } from '@/config/game/gameScreenNames';
import { spacing } from '@/config/theme';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';

const { width, height, HEIGHT_HEADER } = GAME_METRICS;

/** Its letters need this much, and on low phones the usable height leaves less. */
export const TITLE_HEIGHT = Math.max(height / 15, 36);

/** Of a balance's picture, and of the logo. */
export const PICTURE_SIZE = width / 11;

/** The status bar, the title and the balances must fit in: two rows of them on the home screen, else one. */
const bandHeights: Partial<Record<GameScreenName, number>> = {
  [GAME_SCREEN_NAMES.home]: Math.max(height / 4, 136),
  [GAME_SCREEN_NAMES.account]: Math.max(height / 7, 64),
};

export const bandHeight = (name: GameScreenName): number =>
  bandHeights[name] ?? Math.max(HEIGHT_HEADER, 104);

/** The least room below the chips. */
export const BOTTOM_GAP = spacing.block;
export const ROW_GAP = spacing.small;

/**
 * The height of each chip when `rows` of them stand below the title. On short windows they shrink,
 * since the band has a fixed height.
 */
export function chipHeight(name: GameScreenName, rows: number, insetTop: number): number {
  const room = bandHeight(name) - TITLE_HEIGHT - insetTop - BOTTOM_GAP - (rows - 1) * ROW_GAP;
  return Math.min(rows > 1 ? 48 : 44, room / rows);
}

export const pictureSize = (chip: number): number => Math.min(PICTURE_SIZE, chip - 8);
