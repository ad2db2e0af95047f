import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { experience } from '../motifs';
import { emoji, lettering, mix, type Place, sign } from '../svg';

/** A cell of the reel is a quarter of the window wide. */
const SIZE = 90;

type Draw = (given: Place) => string;
const object =
  (name: string): Draw =>
  (given) =>
    emoji(name, given);

const dol = object('coin');
const spins = object('slot-machine');
const energy = object('high-voltage');
const lucky = object('four-leaf-clover');
const shield = object('shield');

const tile = (color: string, rim: string) =>
  `<rect x="3.500" y="3.500" width="83" height="83" rx="14" fill="${color}" stroke="${rim}" stroke-width="3"/>`;

/** More of the same lies behind, so that a richer reward is seen before its number is read. */
const pile = (draw: Draw, count: number) => {
  const places: Place[][] = [
    [{ x: 23, y: 10, size: 44 }],
    [
      { x: 10, y: 14, size: 38 },
      { x: 40, y: 10, size: 42 },
    ],
    [
      { x: 8, y: 18, size: 34 },
      { x: 48, y: 18, size: 34 },
      { x: 24, y: 8, size: 42 },
    ],
  ];
  return (places[count - 1] ?? [])
    .map((given, at) => (at < count - 1 ? `<g opacity=".550">${draw(given)}</g>` : draw(given)))
    .join('');
};

const amount = (text: string, color: string) => lettering(text, { x: 45, y: 76, size: 22, color });

const reward = (draw: Draw, text: string, count = 1) =>
  picture(
    SIZE,
    SIZE,
    tile(colors.raised, colors.line) + pile(draw, count) + amount(text, colors.text),
  );

const rays = Array.from(
  { length: 10 },
  (_, at) => `<path d="M45 36 38 -30H52Z" transform="rotate(${at * 36} 45 36)"/>`,
).join('');

const jackpot = (draw: Draw, text: string, count = 1) =>
  picture(
    SIZE,
    SIZE,
    `${tile(mix(colors.second, colors.ground, 0.5), colors.coin)}<clipPath id="tile"><rect x="5" y="5" width="80" height="80" rx="12"/></clipPath><g clip-path="url(#tile)" fill="${colors.coin}" opacity=".22">${rays}</g>${pile(draw, count)}${amount(text, colors.coin)}`,
  );

export const spinReel = inFolder('src/views/velmo/static/spin', {
  'none.png': picture(
    SIZE,
    SIZE,
    tile(colors.card, colors.line) +
      sign('x-circle', { x: 20, y: 20, size: 50, color: colors.disabled }),
  ),
  '10dol.png': reward(dol, '10'),
  '50dol.png': reward(dol, '50', 2),
  '100dol.png': reward(dol, '100', 3),
  '5exp.png': reward(experience, '5'),
  '10exp.png': reward(experience, '10', 2),
  '1spin.png': reward(spins, '1'),
  '2spin.png': reward(spins, '2', 2),
  '5spin.png': reward(spins, '5', 3),
  '50energy.png': reward(energy, '50'),
  '100energy.png': reward(energy, '100', 2),
  'shield.png': reward(shield, '1 h'),
  'lucky.png': reward(lucky, '1'),

  'jackpot_500dol.png': jackpot(object('money-bag'), '500'),
  'jackpot_1000dol.png': jackpot(object('money-bag'), '1000', 3),
  'jackpot_5hours.png': jackpot(shield, '5 h'),
  'jackpot_5lucky.png': jackpot(lucky, '5', 3),
  'jacpot_30exp.png': jackpot(experience, '30', 3),
  'jackpot_100spin.png': jackpot(spins, '100', 3),
});
