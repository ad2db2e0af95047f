/*
 * Draws the slot machine: the prizes on its reel, the blurred reel at full speed, and the
 * machine's body, front, ribbon and shine. A prize is built in layers, from a drawing function
 * through a pile of one to three copies to a cell with its amount, which is then left plain or
 * framed as a jackpot. The blurred reel uses the same cells, so a change to them shows there too.
 * The machine's body and front share one size and the same slot for the reel, and must stay
 * aligned.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { badge, dolCoin, dolPurse, experience } from '../motifs';
import { emoji, glow, gradient, lettering, mix, type Place, sign } from '../svg';

/** A cell of the reel takes a quarter of the window, 90 on a common phone. */
const SIZE = 90;

/**
 * The second argument is true for copies that lie behind another one. A drawing that looks the
 * same in both positions can ignore it.
 */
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
  // Row count - 1 holds the places for that count, from back to front. The last one is the largest
  // and is drawn over the others.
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
  // A count outside 1 to 3 finds no row and draws no thing at all. With 3, the copies at x 8 and x
  // 48 are faded and told that they are behind, then the one at x 23 is drawn in full.
  return (places[count - 1] ?? [])
    .map((given, at) =>
      at < count - 1 ? `<g opacity=".550">${draw(given, true)}</g>` : draw(given),
    )
    .join('');
};

/**
 * 45 is the middle of the 90 wide cell.
 */
const amount = (text: string, color: string) => lettering(text, { x: 45, y: 76, size: 22, color });

const cell = (draw: Draw, text: string, count: number, color: string) =>
  pile(draw, count) + amount(text, color);

/** Without a frame, so that jackpots stand out on the reel. */
const reward = (draw: Draw, text: string, count = 1) =>
  picture(SIZE, SIZE, cell(draw, text, count, colors.text));

/**
 * Ten wedges, 36 degrees apart, around 45 36. They reach past the cell, so they need the clip of
 * the tile that uses them.
 */
const rays = Array.from(
  { length: 10 },
  (_, at) => `<path d="M45 36 38 -30H52Z" transform="rotate(${at * 36} 45 36)"/>`,
).join('');

/**
 * Returns bare markup and not a picture, so that the blurred reel can contain a jackpot among its
 * plain cells. The rays are clipped to the inside of the golden border, and the cell comes last to
 * lie on top of them.
 */
const framed = (draw: Draw, text: string, count: number) =>
  `<rect x="3.500" y="3.500" width="83" height="83" rx="14" fill="${mix(colors.second, colors.ground, 0.5)}" stroke="${colors.coin}" stroke-width="3"/><clipPath id="tile"><rect x="5" y="5" width="80" height="80" rx="12"/></clipPath><g clip-path="url(#tile)" fill="${colors.coin}" opacity=".22">${rays}</g>${cell(draw, text, count, colors.coin)}`;

const jackpot = (draw: Draw, text: string, count = 1) =>
  picture(SIZE, SIZE, framed(draw, text, count));

/** Some of the reel's cells as the eye sees them at full speed. It continues at its ends. */
const rush = () => {
  // These stand for the reel in motion only, and need not match the prizes one by one.
  const passing = [
    cell(dolCoin, '50', 2, colors.text),
    cell(lucky, '1', 1, colors.text),
    cell(exp, '10', 2, colors.text),
    framed(dolPurse, '500', 1),
    cell(spins, '5', 3, colors.text),
    cell(energy, '50', 1, colors.text),
    cell(shield, '', 1, colors.text),
    cell(dolCoin, '10', 1, colors.text),
  ];
  // Eight cells of 90 make 720. The two extra cells added below don't count, because they lie
  // outside the picture.
  const height = passing.length * SIZE;
  // A copy of the last cell goes above the first, at -90, and a copy of the first goes below the
  // last, at 720. The blur then draws in the right neighbour at both ends, and no seam shows when
  // the picture repeats.
  const cells = [...passing.slice(-1), ...passing, ...passing.slice(0, 1)].map(
    (drawn, at) => `<g transform="translate(0 ${(at - 1) * SIZE})">${drawn}</g>`,
  );
  // The filter's region also covers the two copies, from -90 to 810, or they would be cut off
  // before blurring. The blur has 0 across and 20 down, so things smear only in the direction of
  // travel.
  return picture(
    SIZE,
    height,
    `<filter id="speed" filterUnits="userSpaceOnUse" x="0" y="${-SIZE}" width="${SIZE}" height="${height + 2 * SIZE}"><feGaussianBlur stdDeviation="0 20"/></filter><rect width="${SIZE}" height="${height}" fill="${colors.card}"/><g filter="url(#speed)">${cells.join('')}</g>`,
    1,
  );
};

/** The machine around the reel takes half of the window's width. */
const FRAME = 195;

/**
 * The strip for the reel is 107 wide with 44 on either side, which makes 195. The front uses the
 * same numbers.
 */
const machine = () => {
  // Four heights at two sides give eight lights. They mirror each other about the middle, as 32 +
  // 163 = 195, and leave a gap there for the pointers.
  const lights = [32, 61, 134, 163].flatMap((y) =>
    [26, 169].map((x) => `<circle cx="${x}" cy="${y}" r="4.500" fill="${colors.coin}"/>`),
  );
  // Both tips are at 97.5, half of 195, and point at the middle of the reel.
  const pointers = ['M18 86 38 97.500 18 109Z', 'M177 86 157 97.500 177 109Z'].map(
    (shape) =>
      `<path d="${shape}" fill="${colors.coin}" stroke="${colors.coin}" stroke-width="5" stroke-linejoin="round"/>`,
  );
  return picture(
    FRAME,
    FRAME,
    `<defs>${gradient('body', [mix(colors.second, colors.ground, 0.1), mix(colors.second, colors.ground, 0.5)])}</defs><rect width="${FRAME}" height="${FRAME}" rx="26" fill="url(#body)"/><rect x="44" width="107" height="${FRAME}" fill="${colors.card}"/>${lights.join('')}${pointers.join('')}`,
  );
};

/** The reel runs behind this: two shades that make it look round, and the machine's frame. */
const front = () => {
  // Pairs of offset and darkness. The reel is clear between 0.27 and 0.73, so from 52.65 to 142.35
  // of 195, and darkens towards both ends.
  const shades = [
    [0, 0.95],
    [0.2, 0.6],
    [0.27, 0],
    [0.73, 0],
    [0.8, 0.6],
    [1, 0.95],
  ].map(
    ([at, dark]) => `<stop offset="${at}" stop-color="${colors.ground}" stop-opacity="${dark}"/>`,
  );
  // Shared by both strokes. An inset of 1 lets the thin stroke, 2 wide, end exactly at the
  // picture's edge.
  const rim = `x="1" y="1" width="${FRAME - 2}" height="${FRAME - 2}" rx="25" fill="none"`;
  // The wide stroke would reach 6.5 beyond the edge, so it is clipped to the machine's shape. The
  // thin one is drawn after it and stays visible on top.
  return picture(
    FRAME,
    FRAME,
    `<defs><linearGradient id="round" x1="0" y1="0" x2="0" y2="1">${shades.join('')}</linearGradient><clipPath id="machine"><rect width="${FRAME}" height="${FRAME}" rx="26"/></clipPath></defs><rect x="44" width="107" height="${FRAME}" fill="url(#round)"/><g clip-path="url(#machine)"><rect ${rim} stroke="${mix(colors.second, colors.ground, 0.3)}" stroke-width="15"/></g><rect ${rim} stroke="${colors.secondText}" stroke-width="2"/>`,
  );
};

/** Lies behind the machine when it has given a jackpot. */
const shine = () => {
  // The extra 15 degrees put a gap, not a beam, straight up. The beams are 200 long, more than the
  // circle's radius of 180, and the mask hides their ends.
  const beams = Array.from(
    { length: 12 },
    (_, at) => `<path d="M180 180 158 -20H202Z" transform="rotate(${at * 30 + 15} 180 180)"/>`,
  );
  // Each row is x, y and size. The default of 0 only satisfies the type, since no row lacks a
  // size.
  const sparkles = [
    [40, 78, 26],
    [300, 40, 30],
    [24, 250, 30],
  ].map(([x, y, size = 0]) => emoji('sparkles', { x, y, size }));
  // A mask goes by brightness as well as opacity, so its glow is white. The sparkles stand outside
  // the masked group and keep their full strength.
  return picture(
    360,
    360,
    `<defs>${glow('fading', '#FFFFFF', 1)}${glow('warm', colors.coin, 0.7)}<mask id="light"><circle cx="180" cy="180" r="180" fill="url(#fading)"/></mask></defs><circle cx="180" cy="180" r="180" fill="url(#warm)"/><g mask="url(#light)" fill="${colors.coin}" opacity=".6">${beams.join('')}</g>${sparkles.join('')}`,
    2,
  );
};

/**
 * The ends are drawn first and run 16 under the band, from 14 to 30, so no gap can open between
 * them. They hang 5 lower than the band, which makes them look folded behind it.
 */
const ribbon = () => {
  const end = mix(colors.second, colors.ground, 0.62);
  return picture(
    FRAME,
    56,
    `<path d="M0 15H30V51H0L10 33Z" fill="${end}"/><path d="M195 15H165V51H195L185 33Z" fill="${end}"/><rect x="14" y="4" width="167" height="42" rx="12" fill="${mix(colors.second, colors.ground, 0.46)}"/><rect x="15" y="5" width="165" height="40" rx="11" fill="none" stroke="${colors.second}" stroke-width="2"/>`,
  );
};

const option = picture(
  40,
  40,
  `<rect x="1" y="1" width="38" height="38" rx="12" fill="${colors.raised}" stroke="${colors.line}" stroke-width="1.500"/>`,
);

/**
 * Some of these names lead into the spin folder, where the rewards go too, so a new name must not
 * repeat one of theirs.
 */
const parts = inFolder('src/views/velmo/static', {
  'game/bg-spin.png': machine(),
  'game/bg-result.png': ribbon(),
  'spin/option_spin.png': option,
  'spin/rush.png': rush(),
  'spin/front.png': front(),
  'spin/shine.png': shine(),
});

const rewards = inFolder('src/views/velmo/static/spin', {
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

export const spinReel = { ...rewards, ...parts };
