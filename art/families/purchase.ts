/*
 * Draws three backgrounds for the purchase window, which differ only in their goods and in the
 * colour of the light. The shared function stacks card, beams, glow, shadow, goods and the lower
 * strip in that order, so the strip covers whatever reaches down to it.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { beautyBox } from '../motifs';
import { emoji, glow } from '../svg';

/** The purchase window on a phone 360 wide. The price and the button stand below the line. */
const WIDTH = 324;
/**
 * The outline's sizes are written out as numbers (322.8 by 292.2, which is 1.2 less each way), so
 * they must change along with WIDTH and HEIGHT.
 */
const HEIGHT = 293.4;
/**
 * The strip below starts here and is 64 high, so it ends at 295.3, slightly past the bottom edge,
 * and the clip cuts the rest.
 */
const LINE = 231.3;

/**
 * Twelve wedges, 30 degrees apart, turn about 102 116, the same centre as the glow. Each is 266
 * long and runs out of the window for the clip to trim.
 */
const beams = Array.from(
  { length: 12 },
  (_, at) => `<path d="M102 116 84 -150H120Z" transform="rotate(${at * 30} 102 116)"/>`,
).join('');

/** The goods stand on the left, in their own light. On the right is room for the quantity. */
const window = (light: string, goods: string) =>
  picture(
    WIDTH,
    HEIGHT,
    [
      `<defs>${glow('light', light, 0.5)}<clipPath id="window"><rect width="${WIDTH}" height="${HEIGHT}" rx="18"/></clipPath></defs>`,
      `<g clip-path="url(#window)"><rect width="${WIDTH}" height="${HEIGHT}" fill="${colors.card}"/>`,
      `<g fill="${light}" fill-opacity=".07">${beams}</g><circle cx="102" cy="116" r="150" fill="url(#light)"/>`,
      `<ellipse cx="102" cy="192" rx="66" ry="11" fill="${colors.ground}" fill-opacity=".4"/>${goods}`,
      `<rect y="${LINE}" width="${WIDTH}" height="64" fill="${colors.raised}"/><rect y="${LINE - 0.6}" width="${WIDTH}" height="1.200" fill="${colors.line}"/></g>`,
      `<rect x=".600" y=".600" width="322.800" height="292.200" rx="17.400" fill="none" stroke="${colors.line}" stroke-width="1.200"/>`,
    ].join(''),
    2,
  );

export const purchase = inFolder('src/views/velmo/static', {
  'purchase/bg-gift.png': window(
    colors.coin,
    beautyBox({ x: 40, y: 58, size: 124 }) +
      emoji('sparkles', { x: 152, y: 44, size: 34 }) +
      emoji('sparkles', { x: 20, y: 92, size: 26 }),
  ),
  'purchase/bg-spin.png': window(
    colors.second,
    emoji('slot-machine', { x: 34, y: 50, size: 136 }) +
      emoji('sparkles', { x: 18, y: 44, size: 28 }),
  ),
  'purchase/bg-energyBox.png': window(
    colors.action,
    emoji('high-voltage', { x: 22, y: 32, size: 160 }) +
      emoji('high-voltage', { x: 14, y: 122, size: 46, opacity: 0.5 }) +
      emoji('high-voltage', { x: 146, y: 44, size: 46, opacity: 0.5 }),
  ),
});
