/*
 * Draws the small signs of the exchange pages: two arrows of different sizes from one helper, and
 * a caret.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { sign } from '../svg';

/**
 * The paths are open lines; without `fill="none"` the arrow's head would become a solid triangle.
 */
const arrow = (path: string) =>
  `<path d="${path}" fill="none" stroke="${colors.faint}" stroke-width="3.500" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Between what the user gives and what the user gets. */
export const exchange = inFolder('src/static/images_v2/exchange', {
  'direction.png': picture(60, 45, arrow('M8 22.500H50M38 10.500 50 22.500 38 34.500')),
  'becomes.png': picture(45, 32, arrow('M6 16H38M29 7 38 16 29 25')),
  'choose.png': picture(17, 17, sign('caret-down-bold', { size: 17, color: colors.quiet })),
});
