import { GAME_SCREEN_NAMES, type GameScreenName } from '@/config/game/gameScreenNames';
import { spacing } from '@/config/theme';
import type { GameMetrics } from '@/views/velmo/components/gameLayout';

/** Its letters need this much, and on low phones the usable height leaves less. */
export const titleHeight = ({ height }: GameMetrics): number => Math.max(height / 15, 36);

export const logoSize = ({ width }: GameMetrics): number => width / 11;

/** The status bar, the title and the balances must fit in: two rows of them on the home screen, else one. */
export function bandHeight({ height, HEIGHT_HEADER }: GameMetrics, name: GameScreenName): number {
  if (name === GAME_SCREEN_NAMES.home) return Math.max(height / 4, 136);
  if (name === GAME_SCREEN_NAMES.account) return Math.max(height / 7, 64);
  return Math.max(HEIGHT_HEADER, 104);
}

/** The least room below the chips. */
export const BOTTOM_GAP = spacing.block;
export const ROW_GAP = spacing.small;

/**
 * The height of each chip when `rows` of them stand below the title. On short windows they shrink,
 * since the band has a fixed height.
 */
export function chipHeight(
  metrics: GameMetrics,
  name: GameScreenName,
  rows: number,
  insetTop: number,
): number {
  const gaps = BOTTOM_GAP + (rows - 1) * ROW_GAP;
  const room = bandHeight(metrics, name) - titleHeight(metrics) - insetTop - gaps;
  return Math.min(rows > 1 ? 48 : 44, room / rows);
}

/** Of a balance's picture. */
export const pictureSize = (metrics: GameMetrics, chip: number): number =>
  Math.min(logoSize(metrics), chip - 8);
