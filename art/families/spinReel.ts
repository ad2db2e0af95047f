import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { badge, dolCoin, dolPurse, experience } from '../motifs';
import { emoji, lettering, mix, type Place, sign } from '../svg';

/** A cell of the reel takes a quarter of the window, 90 on a common phone. */
const SIZE = 90;

type Draw = (given: Place, isBehind?: boolean) => string;
const object =
  (name: string): Draw =>
  (given) =>
    emoji(name, given);

const spins = object('slot-machine');
const energy = object('high-voltage');
const lucky = object('four-leaf-clover');
const shield = object('shield');
/** Badges at the back have no letters, because the front one would cut them. */
const exp: Draw = (given, isBehind) =>
  isBehind ? badge(colors.action, '', given) : experience(given);

/** Shows up to three of a thing, so that richer prizes look richer before anybody reads the number. */
const pile = (draw: Draw, count: number) => {
  const places: Place[][] = [
    [{ x: 23, y: 9, size: 44 }],
    [
      { x: 11, y: 14, size: 38 },
      { x: 35, y: 9, size: 44 },
    ],
    [
      { x: 8, y: 17, size: 34 },
      { x: 48, y: 17, size: 34 },
      { x: 23, y: 7, size: 44 },
    ],
  ];
  return (places[count - 1] ?? [])
    .map((given, at) =>
      at < count - 1 ? `<g opacity=".550">${draw(given, true)}</g>` : draw(given),
    )
    .join('');
};

const amount = (text: string, color: string) => lettering(text, { x: 45, y: 76, size: 22, color });

/** Without a frame, so that jackpots stand out on the reel. */
const reward = (draw: Draw, text: string, count = 1) =>
  picture(SIZE, SIZE, pile(draw, count) + amount(text, colors.text));

const rays = Array.from(
  { length: 10 },
  (_, at) => `<path d="M45 36 38 -30H52Z" transform="rotate(${at * 36} 45 36)"/>`,
).join('');

const jackpot = (draw: Draw, text: string, count = 1) =>
  picture(
    SIZE,
    SIZE,
    `<rect x="3.500" y="3.500" width="83" height="83" rx="14" fill="${mix(colors.second, colors.ground, 0.5)}" stroke="${colors.coin}" stroke-width="3"/><clipPath id="tile"><rect x="5" y="5" width="80" height="80" rx="12"/></clipPath><g clip-path="url(#tile)" fill="${colors.coin}" opacity=".22">${rays}</g>${pile(draw, count)}${amount(text, colors.coin)}`,
  );

export const spinReel = inFolder('src/views/velmo/static/spin', {
  'none.png': picture(
    SIZE,
    SIZE,
    sign('x-circle', { x: 19, y: 19, size: 52, color: colors.disabled }),
  ),
  '10dol.png': reward(dolCoin, '10'),
  '50dol.png': reward(dolCoin, '50', 2),
  '100dol.png': reward(dolCoin, '100', 3),
  '5exp.png': reward(exp, '5'),
  '10exp.png': reward(exp, '10', 2),
  '1spin.png': reward(spins, '1'),
  '2spin.png': reward(spins, '2', 2),
  '5spin.png': reward(spins, '5', 3),
  '50energy.png': reward(energy, '50'),
  '100energy.png': reward(energy, '100', 2),
  // Without a text, since the inventory shows it too and writes the time left beside it.
  'shield.png': picture(SIZE, SIZE, shield({ x: 14, y: 13, size: 62 })),
  'lucky.png': reward(lucky, '1'),

  'jackpot_500dol.png': jackpot(dolPurse, '500'),
  'jackpot_1000dol.png': jackpot(dolPurse, '1000', 3),
  'jackpot_5hours.png': jackpot(shield, '5 h'),
  'jackpot_5lucky.png': jackpot(lucky, '5', 3),
  'jacpot_30exp.png': jackpot(exp, '30', 3),
  'jackpot_100spin.png': jackpot(spins, '100', 3),
});
