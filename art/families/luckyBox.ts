import { colors } from '@/config/theme';
import { film, inFolder, picture } from '../drawing';
import { kovaCoin, landTile, star } from '../motifs';
import { emoji, glow, gradient, mix } from '../svg';
import { giftFrames } from './gameScenes';

/** The app shows these at 110 x 70 when a prize is won and at 40 x 30 in the list of prizes. */
const prize = (drawn: string) => picture(110, 70, drawn);

/** Along the edges, where no text stands. */
const sparks = Array.from({ length: 26 }, (_, at) => {
  const x = at % 2 ? 42 + ((at * 7) % 16) : 332 + ((at * 5) % 16);
  const y = 30 + at * 13;
  const color = [colors.coin, colors.action, colors.secondText][at % 3];
  return `<circle cx="${x}" cy="${y}" r="${2 + (at % 3)}" fill="${color}" opacity=".8"/>`;
}).join('');

/** A plate for the texts, in the light of what was won. A narrow phone shows it without the light. */
const plate = `<defs>${glow('won', colors.second, 0.75)}${gradient('plate', [colors.raised, colors.card])}</defs>
  <circle cx="195" cy="195" r="195" fill="url(#won)"/>
  <rect x="29.750" y="8.750" width="330.500" height="372.500" rx="26" fill="url(#plate)" stroke="${colors.second}" stroke-width="1.500"/>${sparks}`;

/** An invitation, and the gift that it brings. */
const reward = (hop: number) =>
  `${emoji('love-letter', { x: 2, y: 6, size: 66 })}<g transform="translate(0 ${-hop.toFixed(2)})">${emoji('wrapped-gift', { x: 42, y: 40, size: 46 })}</g>`;

const rewardFrames = Array.from({ length: 20 }, (_, at) =>
  reward(Math.max(0, Math.sin((at / 20) * Math.PI * 4)) * 5),
);

export const luckyBox = {
  'src/static/images/refferal/reward-entry.gif': film(90, 90, {
    frames: rewardFrames,
    frameTime: 60,
    ground: colors.ground,
    colors: 48,
    scale: 2,
  }),
  'src/static/images/refferal/reward-entry-still.png': picture(90, 90, reward(0)),
  ...inFolder('src/static/images/ads/luckybox', {
    'giftbox.gif': film(100, 100, {
      frames: giftFrames.map((gift) => `<g transform="translate(0 -6) scale(1.8)">${gift}</g>`),
      frameTime: 50,
      ground: colors.ground,
      colors: 32,
      scale: 2,
    }),
    'bg-rewarded.png': picture(390, 390, plate, 2),
    'get-item-btn.png': picture(
      150,
      75,
      `<rect x="1" y="13" width="148" height="52" rx="16" fill="${mix(colors.action, colors.ground, 0.45)}"/><rect x="1" y="10" width="148" height="50" rx="16" fill="${colors.action}"/>`,
    ),
    'kova-item-icon.png': prize(
      kovaCoin({ x: 4, y: 18, size: 46 }) +
        kovaCoin({ x: 60, y: 18, size: 46 }) +
        kovaCoin({ x: 25, y: 4, size: 60 }),
    ),
    'score-item-icon.png': prize(
      star(colors.coin, { x: 0, y: 24, size: 44 }) +
        star(colors.coin, { x: 66, y: 24, size: 44 }) +
        star(mix(colors.coin, '#FFFFFF', 0.25), { x: 20, y: -2, size: 70 }),
    ),
    'land-item-icon.png': prize(landTile('house-with-garden', { x: 20, y: 0, size: 70 })),
  }),
};
