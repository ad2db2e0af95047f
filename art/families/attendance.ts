/*
 * Draws the stamps and small signs of the attendance pages. One scalloped seal is coloured in two
 * ways: the mint one carries a star and a check, or at a smaller size a play sign, and the grey
 * one stays bare.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { star } from '../motifs';
import { gradient, mix, place, sign } from '../svg';

const PETALS = 24;
const petalEnds = Array.from({ length: PETALS }, (_, at) => {
  const angle = (at / PETALS) * 2 * Math.PI;
  return `${(115 + 92 * Math.sin(angle)).toFixed(1)} ${(113 - 92 * Math.cos(angle)).toFixed(1)}`;
});
/**
 * Starts at the last end, so that the first arc closes the ring at the top. Neighbouring ends lie
 * 2 × 92 × sin 7.5°, about 24.02, apart: just under the arcs' diameter of 25, so each petal is
 * nearly a half circle.
 */
const rim = `M${petalEnds.at(-1)}${petalEnds.map((end) => `A12.500 12.500 0 0 1 ${end}`).join('')}Z`;

/** A thick seal with a scalloped rim, drawn on a square of 230. */
const seal = (light: string, face: string, side: string) =>
  `<defs>${gradient('face', [light, face])}</defs><path d="${rim}" transform="translate(0 9)" fill="${side}"/><path d="${rim}" fill="url(#face)"/><circle cx="115" cy="113" r="78" fill="${colors.onAction}" opacity=".09"/><circle cx="115" cy="113" r="78" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="2.500" stroke-dasharray="1 8.076" stroke-linecap="round"/>`;

const GREEN = '#12977A';
const mint = seal('#8BF7DD', colors.action, GREEN);
/**
 * The green copy lies 6 units lower and shows as the star's thick edge.
 */
const starred =
  star(GREEN, { x: 58, y: 59, size: 114 }) + star(colors.coin, { x: 58, y: 53, size: 114 });
const stamp = `${mint}${starred}${sign('check-bold', { x: 91, y: 91, size: 48, color: '#6B4A10' })}`;
const grey = seal(
  mix(colors.disabled, colors.text, 0.2),
  colors.disabled,
  mix(colors.disabled, colors.shadow, 0.45),
);

const monthArrow = (side: 'left' | 'right') =>
  picture(10, 15, sign(`caret-${side}-bold`, { x: -4, y: -1.5, size: 18 }));

export const attendance = inFolder('src/static/images/attendance', {
  'stamp-daily-circle.png': picture(230, 230, stamp),
  'stamp-daily-circle-disabled.png': picture(230, 230, grey),
  'stamp-with-ad.png': picture(
    75,
    75,
    place(mint, { size: 75 }, 230) + sign('play-fill', { x: 23, y: 20, size: 32, color: GREEN }),
  ),
  'previous-month.png': monthArrow('left'),
  'next-month.png': monthArrow('right'),
  'rules.png': picture(30, 30, sign('info-bold', { x: 1, y: 1, size: 28, color: colors.quiet })),
});
