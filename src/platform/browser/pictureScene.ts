/**
 * Plays animations that only move pictures. The browser moves each picture by itself, so they run
 * smoothly however busy the app's script is. The usual player would draw the whole scene again for
 * every frame.
 */

import { STILL_PROGRESS } from '../motion';

type Value = number | readonly number[];

interface Bend {
  x: readonly number[];
  y: readonly number[];
}

/** `k` is the value, or the values at certain frames with the way in which they change. */
type Property = { a: 0; k: Value } | { a: 1; k: readonly Stop[] };

interface Stop {
  t: number;
  s: readonly number[];
  o: Bend;
  i: Bend;
}

/** A picture, or a group of layers that move together. */
interface Layer {
  refId?: string;
  ks: Record<'a' | 'p' | 's' | 'r' | 'o', Property>;
}

interface Asset {
  id: string;
  /** The folder and the name of a picture's file. */
  u?: string;
  p?: string;
  layers?: readonly Layer[];
}

/** The parts of an animation in the Lottie format that are used here. */
interface PictureScene {
  w: number;
  h: number;
  fr: number;
  op: number;
  assets: readonly Asset[];
  layers: readonly Layer[];
}

/** On a phone the pictures are files in the app. Here each has an address, which its path leads to. */
const pictures = require.context('../../views/velmo/static/lottie', true, /\.png$/);
const addressOf = ({ u = '', p = '' }: Asset) => pictures(`${u}${p}`.replace('lottie/', './')).uri;

const pixels = ([x = 0, y = 0]: readonly number[]) => `${x}px ${y}px`;

/** How the browser writes what a property says. */
const STYLES = {
  p: ['translate', pixels],
  r: ['rotate', ([degrees = 0]: readonly number[]) => `${degrees}deg`],
  s: ['scale', ([x = 100, y = 100]: readonly number[]) => `${x / 100} ${y / 100}`],
  o: ['opacity', ([percent = 100]: readonly number[]) => `${percent / 100}`],
} as const;

const listed = (value: Value) => (typeof value === 'number' ? [value] : value);

const easing = ({ o, i }: Stop) => `cubic-bezier(${[o.x[0], o.y[0], i.x[0], i.y[0]].join()})`;

/** The browser's frames for a property that changes in the course of `last` frames. */
function framesOf(name: keyof typeof STYLES, stops: readonly Stop[], last: number): Keyframe[] {
  const [style, write] = STYLES[name];
  const [first] = stops;
  const final = stops.at(-1);
  if (!first || !final) return [];
  // Before the first and after the last of its stops, a value stays as it is.
  return [{ ...first, t: 0 }, ...stops, { ...final, t: last }].map((stop) => ({
    offset: stop.t / last,
    easing: easing(stop),
    [style]: write(stop.s),
  }));
}

/** Places a layer, and gives its movement if it has one. That begins once it is played. */
function setUp(element: HTMLElement, { ks }: Layer, { fr, op }: PictureScene): Animation[] {
  const anchor = ks.a.a ? [] : listed(ks.a.k);
  element.style.transformOrigin = pixels(anchor);
  element.style.margin = `${-(anchor[1] ?? 0)}px 0 0 ${-(anchor[0] ?? 0)}px`;
  const frames = (['p', 'r', 's', 'o'] as const).flatMap((name) => {
    const property = ks[name];
    if (property.a) return framesOf(name, property.k, op);
    const [style, write] = STYLES[name];
    element.style[style] = write(listed(property.k));
    return [];
  });
  if (!frames.length) return [];
  frames.sort((one, other) => Number(one.offset) - Number(other.offset));
  const timing = { duration: (1000 * op) / fr, iterations: Number.POSITIVE_INFINITY };
  return [new Animation(new KeyframeEffect(element, frames, timing))];
}

interface Stage {
  element: HTMLElement;
  movements: readonly Animation[];
}

function build(scene: PictureScene): Stage {
  const assets = new Map(scene.assets.map((asset) => [asset.id, asset]));
  const movements: Animation[] = [];
  const draw = (layers: readonly Layer[], into: HTMLElement) => {
    // The lowest layer is the last in the list.
    for (const layer of [...layers].reverse()) {
      const asset = assets.get(layer.refId ?? '');
      if (!asset) continue;
      const element = document.createElement(asset.layers ? 'div' : 'img');
      if (element instanceof HTMLImageElement) element.src = addressOf(asset);
      element.style.position = 'absolute';
      movements.push(...setUp(element, layer, scene));
      if (asset.layers) draw(asset.layers, element);
      into.append(element);
    }
  };
  const element = document.createElement('div');
  element.ariaHidden = 'true';
  draw(scene.layers, element);
  return { element, movements };
}

const prepared = new WeakMap<PictureScene, Stage>();

/** Loads and builds a scene that will be shown soon. */
export function preloadScene(scene: PictureScene): void {
  if (!prepared.has(scene)) prepared.set(scene, build(scene));
}

/**
 * Plays the scene in the container, as large as it fits, or shows one of its frames. The returned function takes it
 * away.
 */
export function showScene(container: Element, scene: PictureScene, isStill: boolean): () => void {
  const { element, movements } = prepared.get(scene) ?? build(scene);
  prepared.delete(scene);
  const { w, h } = scene;
  const { clientWidth, clientHeight } = container;
  const size = Math.min(clientWidth / w, clientHeight / h);
  const place = `translate(${(clientWidth - w * size) / 2}px, ${(clientHeight - h * size) / 2}px)`;
  // Its places count from the left, also on an Arabic page.
  element.style.cssText = `position: absolute; left: 0; direction: ltr; width: ${w}px; height: ${h}px; transform-origin: 0 0; transform: ${place} scale(${size})`;
  container.append(element);
  for (const movement of movements) {
    if (isStill) {
      movement.currentTime = (STILL_PROGRESS * 1000 * scene.op) / scene.fr;
      movement.pause();
    } else movement.play();
  }
  return () => {
    // The browser would go on moving what nobody sees any more.
    for (const movement of movements) movement.cancel();
    element.remove();
  };
}
