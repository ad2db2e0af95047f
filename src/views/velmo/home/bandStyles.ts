import { sizedStyles } from '@/components/sizedStyles';
import type { GameMetrics } from '@/views/velmo/components/gameLayout';

export const BAND_HEIGHT = 45;

/** The lines of the home screen's panels, whose bars stand below each other. */
export const bandStylesFor = sizedStyles(({ width }: GameMetrics) => ({
  band: {
    height: BAND_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 30,
    paddingEnd: 12,
  },
  leading: { width: 35 + width / 9, flexDirection: 'row', alignItems: 'center' },
  bar: { width: width - 64 - ((2 * width) / 9 + width / 6) },
}));
