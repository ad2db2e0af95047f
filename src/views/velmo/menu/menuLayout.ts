import type { GameMetrics } from '@/views/velmo/components/gameLayout';

export const BAR_INSET = 8;

/** The sizes of the menu. */
export const menuSizes = ({ width, heightW }: GameMetrics) => ({
  cell: (width - 2 * BAR_INSET) / 5,
  icon: heightW < 700 ? 25 : 30,
  dot: width / 50,
});
