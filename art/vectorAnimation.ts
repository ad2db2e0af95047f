import { type Drawing, textFile } from './drawing';
import type { Point } from './fonts/stroke';

/*
 * Writes vector animations in the Lottie format. It uses only shapes, fills and moving transforms, since
 * players on phones and in browsers differ in what else they can show.
 */

type Value = number | readonly number[];
type Property = { a: 0 | 1; k: unknown };

export const fixed = (value: Value): Property => ({ a: 0, k: value });

type Stop = readonly [frame: number, value: Value];

const changing =
  (out: [x: number, y: number], into: [x: number, y: number]) =>
  (...stops: Stop[]): Property => ({
    a: 1,
    k: stops.map(([frame, value]) => ({
      t: frame,
      s: typeof value === 'number' ? [value] : value,
      o: { x: [out[0]], y: [out[1]] },
      i: { x: [into[0]], y: [into[1]] },
    })),
  });

/** A property with its values at certain frames. Between them it starts and ends slowly. */
export const moving = changing([0.45, 0], [0.55, 1]);

/** The same, but always at the same speed. */
export const gliding = changing([0, 0], [1, 1]);

const channels = (color: string) =>
  [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255);

const fill = (color: string) => ({ ty: 'fl', c: fixed([...channels(color), 1]), o: fixed(100) });

const blend = (from: string, to: string, start: Point, end: Point) => ({
  ty: 'gf',
  t: 1,
  s: fixed(start),
  e: fixed(end),
  g: { p: 2, k: fixed([0, ...channels(from), 1, ...channels(to)]) },
  o: fixed(100),
});

export interface Transform {
  /** The point of the layer that `position` moves, and around which it turns and grows. */
  anchor?: Property;
  position?: Property;
  scale?: Property;
  rotation?: Property;
  opacity?: Property;
}

export const transform = (given: Transform) => ({
  a: given.anchor ?? fixed([0, 0]),
  p: given.position ?? fixed([0, 0]),
  s: given.scale ?? fixed([100, 100]),
  r: given.rotation ?? fixed(0),
  o: given.opacity ?? fixed(100),
});

/** Fills an outline with one colour, or with a gradient to a second one between two points. */
export function shape(outline: object, color: string, second?: readonly [string, Point, Point]) {
  const paint = second ? blend(color, ...second) : fill(color);
  return { ty: 'gr', it: [outline, paint, { ty: 'tr', ...transform({}) }] };
}

export const disc = (width: number, height = width) => ({
  ty: 'el',
  p: fixed([0, 0]),
  s: fixed([width, height]),
});

export function polygon(points: readonly Point[]) {
  const straight = points.map(() => [0, 0]);
  return { ty: 'sh', ks: { a: 0, k: { c: true, v: points, i: straight, o: straight } } };
}

export interface Layer extends Transform {
  shapes: object[];
}

interface Animation {
  width: number;
  height: number;
  /** There are 30 a second. */
  frames: number;
  /** From top to bottom. */
  layers: Layer[];
}

export function vectorAnimation({ width, height, frames, layers }: Animation): Drawing {
  const drawn = layers.map(({ shapes, ...given }, at) => ({
    ty: 4,
    ind: at + 1,
    nm: `layer ${at + 1}`,
    ks: transform(given),
    shapes,
    ip: 0,
    op: frames,
    st: 0,
    bm: 0,
  }));
  const whole = { v: '5.7.1', fr: 30, ip: 0, op: frames, w: width, h: height, assets: [] };
  return textFile(JSON.stringify({ nm: 'animation', ddd: 0, ...whole, layers: drawn }));
}
