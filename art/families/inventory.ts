import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { beautyBox } from '../motifs';
import { emoji, glow } from '../svg';

/** The window of an item on a phone 360 wide. The item and the prices lie above the line, its abilities below. */
const WINDOW = { width: 324, height: 293.4, line: 234.7 };

const window = [
  `<defs>${glow('lamp', colors.second, 0.5)}<clipPath id="window"><rect width="324" height="293.400" rx="18"/></clipPath></defs>`,
  `<g clip-path="url(#window)"><rect width="324" height="294" fill="${colors.card}"/>`,
  '<circle cx="113" cy="103" r="173" fill="url(#lamp)"/>',
  `<rect y="${WINDOW.line}" width="324" height="60" fill="${colors.raised}"/><rect y="${WINDOW.line - 0.6}" width="324" height="1.200" fill="${colors.line}"/></g>`,
  `<rect x=".600" y=".600" width="322.800" height="292.200" rx="17.400" fill="none" stroke="${colors.line}" stroke-width="1.200"/>`,
].join('');

const beams = Array.from(
  { length: 12 },
  (_, at) => `<path d="M81 81 70 -9H92Z" transform="rotate(${at * 30} 81 81)"/>`,
).join('');

/** Carries the item in its window. */
const disc = [
  `<defs>${glow('lamp', colors.second, 0.75)}<clipPath id="disc"><circle cx="81" cy="81" r="74"/></clipPath></defs>`,
  `<circle cx="81" cy="81" r="81" fill="${colors.card}"/><circle cx="81" cy="81" r="78" fill="${colors.line}"/><circle cx="81" cy="81" r="74" fill="${colors.raised}"/>`,
  `<g clip-path="url(#disc)"><g fill="${colors.second}" fill-opacity=".2">${beams}</g><circle cx="81" cy="81" r="74" fill="url(#lamp)"/></g>`,
].join('');

/** Larger than its card: the box stands on the edge of the card, and the rest looks out of it. */
const gift = [
  `<defs>${glow('shine', colors.coin, 0.35)}</defs><circle cx="45" cy="45" r="45" fill="url(#shine)"/>`,
  beautyBox({ x: 10, y: 9, size: 70 }),
  emoji('sparkles', { x: 68, y: 3, size: 21 }),
  emoji('sparkles', { x: 0, y: 21, size: 16 }),
].join('');

export const inventory = inFolder('src/views/velmo/static', {
  'btn-gift.png': picture(90, 90, gift),
  'spin/lucky-inv.png': picture(60, 60, emoji('four-leaf-clover', { x: 9, y: 8, size: 42 })),
  'modal.png': picture(WINDOW.width, WINDOW.height, window, 2),
  'cicrle-infor.png': picture(162, 162, disc),
  'tick-err.png': picture(24, 24, emoji('wrench', { size: 24 })),
});
