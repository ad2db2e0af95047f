import { light, shade, stroke } from './fabric';

/* A left hand with its wrist at 0, 0 and its fingers upwards. Mirrored, it is a right one. */

/** The middle of a finger, from the hand to the tip: the four points of a Bézier curve, each x and y. */
type Line = readonly [number, number, number, number, number, number, number, number];

/** Into how many straight pieces a bent finger is cut. */
const BENDS = 14;

const rounded = (value: number) => Number(value.toFixed(1));

function pointOn([ax, ay, bx, by, cx, cy, dx, dy]: Line, t: number) {
  const u = 1 - t;
  const place = (a: number, b: number, c: number, d: number) =>
    u ** 3 * a + 3 * u * u * t * b + 3 * u * t * t * c + t ** 3 * d;
  const slope = (a: number, b: number, c: number, d: number) =>
    u * u * (b - a) + 2 * u * t * (c - b) + t * t * (d - c);
  return {
    x: place(ax, bx, cx, dx),
    y: place(ay, by, cy, dy),
    angle: Math.atan2(slope(ay, by, cy, dy), slope(ax, bx, cx, dx)),
  };
}

/** The outline of a finger that follows a line and has round ends. */
function finger(line: Line, startRadius: number, endRadius: number, steps = 1) {
  const side = (turn: 1 | -1) =>
    Array.from({ length: steps + 1 }, (_, at) => {
      const { x, y, angle } = pointOn(line, at / steps);
      const reach = turn * (startRadius + ((endRadius - startRadius) * at) / steps);
      return [x + Math.sin(angle) * reach, y - Math.cos(angle) * reach].map(rounded).join(' ');
    });
  const [there, back] = [side(1), side(-1).toReversed()];
  const round = (radius: number, to = '') => `A${radius} ${radius} 0 0 1 ${to}`;
  return `M${there.join('L')}${round(endRadius, back[0])}L${back.join('L')}${round(startRadius, there[0])}Z`;
}

function straight(x: number, y: number, length: number, degrees: number): Line {
  const angle = (degrees * Math.PI) / 180;
  const [dx, dy] = [(Math.sin(angle) * length) / 3, (-Math.cos(angle) * length) / 3];
  return [x, y, x + dx, y + dy, x + 2 * dx, y + 2 * dy, x + 3 * dx, y + 3 * dy];
}

/** From the index finger to the little one, with the angles at which they stand when spread. */
const FINGERS = [
  { x: -19, y: -46, length: 42, angle: -14, radius: 8 },
  { x: -6.5, y: -50, length: 48, angle: -4, radius: 8.2 },
  { x: 7, y: -49, length: 44, angle: 6, radius: 8 },
  { x: 19, y: -43, length: 34, angle: 18, radius: 7.2 },
] as const;

const PALM = 'M-13 4C-14-8-30-14-29-32C-28-48-24-53-13-54L14-53C26-51 28-44 27-30C26-16 14-8 13 4Z';

const THUMBS = {
  out: [-14, -18, -26, -23, -36, -33, -45, -47],
  in: [-19, -17, -21, -33, -8, -35, 7, -31],
  /** Beside the index finger. */
  near: [-16, -20, -26, -28, -31, -38, -32, -52],
  ring: [-14, -16, -30, -14, -46, -22, -49, -41],
  pinch: [-14, -18, -26, -20, -38, -26, -47, -37],
} satisfies Record<string, Line>;

interface Gesture {
  /** From the index finger to the little one: 1 is stretched, 0 folded. */
  fingers: string;
  thumb: keyof typeof THUMBS;
  /** How far stretched fingers are apart, where 1 is as far as they can be. */
  spread?: number;
  /** The lines of bent fingers, beginning with the index finger. */
  bent?: readonly Line[];
}

const GESTURES = {
  one: { fingers: '1000', thumb: 'in', spread: 0.3 },
  two: { fingers: '1100', thumb: 'in', spread: 1.3 },
  crossed: {
    fingers: '1100',
    thumb: 'in',
    bent: [
      [-16, -46, -18, -64, -2, -76, 8, -94],
      [-3, -50, -2, -68, -12, -84, -19, -99],
    ],
  },
  three: { fingers: '1110', thumb: 'in' },
  four: { fingers: '1111', thumb: 'in' },
  five: { fingers: '1111', thumb: 'out', spread: 1.2 },
  flat: { fingers: '1111', thumb: 'near', spread: 0 },
  fist: { fingers: '0000', thumb: 'in' },
  corner: { fingers: '1000', thumb: 'out', spread: 0 },
  threeWithThumb: { fingers: '1100', thumb: 'out', spread: 1.3 },
  little: { fingers: '0001', thumb: 'in', spread: 1.7 },
  phone: { fingers: '0001', thumb: 'out', spread: 1.6 },
  ring: {
    fingers: '1111',
    thumb: 'ring',
    bent: [[-18, -48, -24, -70, -51, -72, -50, -45]],
  },
  pinch: {
    fingers: '1000',
    thumb: 'pinch',
    bent: [[-18, -48, -26, -62, -40, -66, -50, -59]],
  },
} satisfies Record<string, Gesture>;

export type GestureName = keyof typeof GESTURES;

/** Lays shapes on each other. Inside the hand, a darker line tells each from those below it. */
function layered(id: string, shapes: readonly string[], color: string) {
  return shapes
    .map((shape, at) => {
      const below = shapes.slice(0, at).join('');
      const line = `<clipPath id="${id}${at}"><path d="${below}"/></clipPath><path d="${shape}" fill="none" stroke="${shade(color, 0.3)}" stroke-width="4.500" clip-path="url(#${id}${at})"/>`;
      return `${below && line}<path d="${shape}" fill="${color}"/>`;
    })
    .join('');
}

const lineOf = ({ fingers, spread = 1, bent = [] }: Gesture, at: number): Line | undefined => {
  const { x, y, length, angle } = FINGERS[at] ?? FINGERS[0];
  if (fingers[at] === '1') return bent[at] ?? straight(x, y, length, angle * spread);
};

export function palm(name: GestureName, color: string) {
  const gesture: Gesture = GESTURES[name];
  const stretched: string[] = [];
  const folded: string[] = [];
  FINGERS.forEach(({ x, y, radius }, at) => {
    const line = lineOf(gesture, at);
    if (line) stretched.unshift(finger(line, radius, radius - 0.8, gesture.bent ? BENDS : 1));
    else folded.unshift(finger(straight(x * 0.95, y - 5, 19, 180), 7.6, 7.6));
  });
  const thumb = finger(THUMBS[gesture.thumb], 9, 7.8, BENDS);
  if (gesture.thumb === 'in') folded.push(thumb);
  else stretched.push(thumb);
  return [
    layered(`${name}Up`, stretched, color),
    layered(`${name}In`, [PALM, ...folded], color),
    folded.length ? '' : stroke('M-8-8Q-6-28-22-34', shade(color, 0.16), 3),
  ].join('');
}

const nail = (line: Line, color: string) => {
  const { x, y, angle } = pointOn(line, 0.94);
  return `<rect x="-5" y="-4" width="10" height="8" rx="3.800" transform="translate(${rounded(x)} ${rounded(y)}) rotate(${rounded((angle * 180) / Math.PI)})" fill="${light(color, 0.45)}"/>`;
};

/** The back of the hand: folded fingers show only their knuckles. */
export function back(name: GestureName, color: string) {
  const gesture: Gesture = GESTURES[name];
  const lines = FINGERS.map(({ x, y }, at) => lineOf(gesture, at) ?? straight(x, y, 7, 0));
  const shapes = lines.map((line, at) => finger(line, FINGERS[at]?.radius ?? 8, 7.2));
  const thumb = gesture.thumb === 'in' ? undefined : THUMBS[gesture.thumb];
  const drawn = [
    thumb ? `<path d="${finger(thumb, 9, 7.8, BENDS)}" fill="${color}"/>${nail(thumb, color)}` : '',
    layered(`${name}Back`, shapes.toReversed(), color),
    `<path d="${PALM}" fill="${color}"/>`,
    stroke('M-10-53V-45M2.900-56V-46M16-52V-44', shade(color, 0.3), 2.2),
    ...lines.map((line, at) => (gesture.fingers[at] === '1' ? nail(line, color) : '')),
  ];
  return `<g transform="scale(-1 1)">${drawn.join('')}</g>`;
}

/** A fist seen from the front. Its thumb points upwards, or turned by some degrees to the right. */
export function thumbFist(turn: number, color: string) {
  const heel = 'M0-58H14C30-58 35-46 34-30 33-10 26 4 8 4H-4Z';
  const bars = [-49, -34.5, -20, -6.5].map((y, at) =>
    finger(straight(15, y, 32 - at * 2, -90), 8, 7.8),
  );
  const line: Line = [20, -42, 14, -60, 2, -70, 4, -92];
  const drawn = layered('thumb', [heel, finger(line, 12, 9, BENDS), ...bars.toReversed()], color);
  return `<g transform="rotate(${turn} 6 -28)">${drawn}</g>`;
}
