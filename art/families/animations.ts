import { colors } from '@/config/theme';
import { inFolder } from '../drawing';
import type { Point } from '../fonts/stroke';
import { COIN, V_OUTLINE } from '../motifs';
import { mix } from '../svg';
import { disc, fixed, moving, polygon, shape, vectorAnimation } from '../vectorAnimation';

/** The busy animation of the game: the coin hops out of the V, falls back, and the V yields a little. */
const hoppingCoin = vectorAnimation({
  width: 160,
  height: 200,
  frames: 45,
  layers: [
    {
      shapes: [shape(disc(COIN.radius * 2), colors.coin)],
      position: moving([0, [80, 92.2]], [18, [80, 32]], [36, [80, 95]], [45, [80, 92.2]]),
    },
    {
      shapes: [shape(polygon(V_OUTLINE), colors.action, [colors.second, [10, 10], [80, 100]])],
      anchor: fixed([50, 99.4]),
      position: fixed([80, 179.4]),
      scale: moving(
        [0, [100, 100]],
        [8, [98, 103]],
        [18, [100, 100]],
        [36, [103, 95]],
        [45, [100, 100]],
      ),
    },
    {
      shapes: [shape(disc(84, 10), colors.shadow)],
      position: fixed([80, 183]),
      opacity: fixed(50),
    },
  ],
});

const block = (x: number, y: number, width: number, height: number) =>
  polygon([
    [x, y],
    [x + width, y],
    [x + width, y + height],
    [x, y + height],
  ]);

/** A Dol, from its sign to its rim. */
const dol = [
  ...[
    polygon([
      [0, -14],
      [13, -6],
      [13, -3],
      [-13, -3],
      [-13, -6],
    ]),
    block(-10, -1, 4, 8),
    block(-2, -1, 4, 8),
    block(6, -1, 4, 8),
    block(-13, 9, 26, 4),
  ].map((part) => shape(part, '#FFE9A8')),
  shape(disc(44), '#DD9A36'),
  shape(disc(56), colors.coin),
];

const oval = (y: number, width: number, height: number) =>
  shape({ ...disc(width, height), p: fixed([0, y]) }, colors.action);

/** A footprint: sole and heel. */
const foot = [oval(-13, 24, 36), oval(17, 18, 18)];

/** A foot that steps forward between these frames, and is back at the end. */
const step = (x: number, lean: number, from: number, to: number) => ({
  shapes: foot,
  rotation: fixed(lean),
  position: moving([0, [x, 140]], [from, [x, 140]], [(from + to) / 2, [x, 124]], [to, [x, 140]]),
});

/** Feet walk after a coin that waits to be taken. The ring around them pulses, as it can be pressed. */
const walking = vectorAnimation({
  width: 200,
  height: 200,
  frames: 60,
  layers: [
    {
      shapes: dol,
      position: moving(
        [0, [100, 68]],
        [15, [100, 58]],
        [30, [100, 68]],
        [45, [100, 58]],
        [60, [100, 68]],
      ),
    },
    step(82, -8, 0, 30),
    step(118, 8, 30, 60),
    {
      shapes: [shape(disc(160), mix(colors.action, colors.ground, 0.8))],
      position: fixed([100, 100]),
    },
    { shapes: [shape(disc(168), colors.action)], position: fixed([100, 100]) },
    {
      shapes: [shape(disc(196), colors.action)],
      position: fixed([100, 100]),
      scale: moving([0, [86, 86]], [30, [100, 100]], [60, [86, 86]]),
      opacity: fixed(30),
    },
  ],
});

/** The corners of a star with this many points around the middle. */
const starOutline = (points: number, outer: number, inner: number): Point[] =>
  Array.from({ length: 2 * points }, (_, at) => {
    const reach = at % 2 ? inner : outer;
    const angle = (at * Math.PI) / points;
    return [reach * Math.sin(angle), -reach * Math.cos(angle)];
  });

const shifted = (points: readonly Point[], x: number, y: number) =>
  polygon(points.map(([left, top]) => [left + x, top + y]));

const RAYS = 12;
/** They fade into the background of the scene. */
const rays = Array.from({ length: RAYS }, (_, at) => {
  const end = (turn: number): Point => {
    const angle = (at * 2 * Math.PI) / RAYS + turn;
    return [178 * Math.sin(angle), -178 * Math.cos(angle)];
  };
  const fading = [colors.ground, [0, 0], end(0)] as const;
  return shape(polygon([[0, 0], end(-0.11), end(0.11)]), colors.second, fading);
});

const sparks = Array.from({ length: 5 }, (_, at) => {
  const angle = (at * 2 * Math.PI) / 5;
  const place = [112 * Math.sin(angle), -112 * Math.cos(angle)] as const;
  return shape(shifted(starOutline(4, 15, 4), ...place), colors.coin);
});

const middle = fixed([180, 180]);

/** Sparks gather around a star that swells and gives way again, while an upgrade is decided. */
const upgrading = vectorAnimation({
  width: 360,
  height: 360,
  frames: 75,
  layers: [
    {
      shapes: [
        shape(polygon(starOutline(5, 62, 30)), colors.coin, ['#FFE3A1', [30, 40], [-30, -40]]),
      ],
      position: middle,
      scale: moving(
        [0, [82, 82]],
        [19, [104, 104]],
        [38, [86, 86]],
        [57, [112, 112]],
        [75, [82, 82]],
      ),
      rotation: moving([0, 0], [19, -7], [38, 0], [57, 7], [75, 0]),
    },
    {
      shapes: sparks,
      position: middle,
      rotation: moving([0, 0], [75, 144]),
      scale: moving([0, [116, 116]], [38, [88, 88]], [75, [116, 116]]),
    },
    { shapes: [shape(disc(188), colors.raised)], position: middle },
    {
      shapes: [shape(disc(200), colors.second)],
      position: middle,
      scale: moving([0, [97, 97]], [38, [104, 104]], [75, [97, 97]]),
    },
    {
      shapes: rays,
      position: middle,
      rotation: moving([0, 0], [75, 360 / RAYS]),
      opacity: fixed(60),
    },
  ],
});

export const animations = inFolder('src/views/velmo/static/lottie', {
  'loading.json': hoppingCoin,
  'upgrading.json': upgrading,
  'walking.json': walking,
});
