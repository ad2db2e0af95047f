/*
 * Draws the pictures of a fight: the sign between the fighters, the burst behind the winner and a
 * small wrench. The confetti is computed from each piece's index and not at random, so the burst
 * comes out the same in each run.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { emoji, glow, gradient, lettering, mix } from '../svg';

/** The sign between two fighters: letters in front of a bolt. */
const versus = () => {
  const letters = { x: 55, y: 73, size: 52 };
  // Lies under the gold letters and shows 6 units around them, half its stroke, which parts them
  // from the bolt.
  const edge = `<g stroke="${colors.ground}" stroke-width="12" stroke-linejoin="round">${lettering('VS', { ...letters, color: colors.ground })}</g>`;
  return picture(
    110,
    110,
    `<defs>${gradient('gold', [mix(colors.coin, '#FFFFFF', 0.35), colors.coin])}</defs><path d="M66 0 30 58H52L40 110 82 44H58L74 0Z" fill="${colors.second}"/>${edge}${lettering('VS', { ...letters, color: 'url(#gold)' })}`,
  );
};

const CONFETTI_COLORS = [colors.action, colors.coin, colors.danger, colors.text, '#6FB4FF'];
const PIECES = [
  '<rect x="-4.500" y="-2.500" width="9" height="5" rx="1.500"/>',
  '<circle r="3.200"/>',
  '<path d="M-5 3 0-5 5 3Z"/>',
];

/** Pieces in a ring, near enough to each other to look thrown and not counted out. */
const confetti = Array.from({ length: 23 }, (_, at) => {
  const angle = (at / 23) * 2 * Math.PI;
  // Varies between 86 and 138: piece 1 lies about 130 from the middle, piece 2 about 86.
  const reach = 112 + 26 * Math.sin(at * 2.4);
  const x = 150 + reach * Math.cos(angle);
  const y = 136 + reach * Math.sin(angle);
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(at * 67) % 180})" fill="${CONFETTI_COLORS[at % 5]}">${PIECES[at % 3]}</g>`;
}).join('');

/**
 * Each beam is 160 long, so its end lies outside the round mask of radius 150. It is about 13°
 * wide in a step of 25.7°, which leaves gaps as wide as the beams.
 */
const beams = Array.from(
  { length: 14 },
  (_, at) => `<path d="M150 150 132 -10H168Z" transform="rotate(${(at * 360) / 14} 150 150)"/>`,
).join('');

/** Behind the winner of a fight. */
const burst = picture(
  300,
  300,
  `<defs>${glow('fading', '#FFFFFF', 1)}${glow('light', colors.second, 0.7)}<mask id="round"><circle cx="150" cy="150" r="150" fill="url(#fading)"/></mask></defs><circle cx="150" cy="150" r="150" fill="url(#light)"/><g mask="url(#round)" fill="${mix(colors.second, '#FFFFFF', 0.2)}" opacity=".6">${beams}</g>${confetti}`,
  2,
);

export const fight = inFolder('src/views/velmo/static', {
  'banner-fight.png': versus(),
  'vs/burst.png': burst,
  'vs/wrench.png': picture(26, 26, emoji('wrench', { size: 26 })),
});
