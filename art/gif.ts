import type { RenderedImage } from '@resvg/resvg-js';
import { GIFEncoder, nearestColorIndex, quantize } from 'gifenc';

/** Pixels more transparent than this become empty, since a GIF has no half-transparent ones. */
const LEAST_ALPHA = 24;

/** The number of the palette entry that means "transparent". */
const NOTHING = 0;

/*
 * The loops below run over every pixel of every frame, millions in all. So they count up instead of
 * calling a function for each.
 */

function layOn(ground: readonly number[], pixels: Uint8Array) {
  const laid = new Uint8Array(pixels);
  for (let at = 3; at < laid.length; at += 4) {
    const alpha = laid[at] ?? 0;
    if (alpha === 255) continue;
    for (const part of [0, 1, 2])
      laid[at - 3 + part] = Math.round(
        (laid[at - 3 + part] ?? 0) + ((ground[part] ?? 0) * (255 - alpha)) / 255,
      );
    laid[at] = 255;
  }
  return laid;
}

/** The palette's number for each pixel, where the numbers begin after that of `NOTHING`. */
function placesOf(pixels: Uint8Array, laid: Uint8Array, colors: number[][]) {
  const places = new Uint8Array(laid.length / 4);
  const known = new Map<number, number>();
  const bytes = new DataView(laid.buffer);
  let last = -1;
  let place = NOTHING;
  for (let at = 0; at < places.length; at++) {
    if ((pixels[at * 4 + 3] ?? 0) < LEAST_ALPHA) continue;
    const color = bytes.getUint32(at * 4);
    // Most pixels have the colour of their neighbour.
    if (color !== last) {
      last = color;
      place =
        known.get(color) ?? nearestColorIndex(colors, [...laid.subarray(at * 4, at * 4 + 3)]) + 1;
      known.set(color, place);
    }
    places[at] = place;
  }
  return places;
}

/** Such images can lie on each other, so that each frame holds only what differs from the one before. */
function hasSameGaps(image: Uint8Array, other: Uint8Array) {
  for (let at = 0; at < image.length; at++)
    if ((image[at] === NOTHING) !== (other[at] === NOTHING)) return false;
  return true;
}

function changes(image: Uint8Array, before: Uint8Array) {
  const changed = new Uint8Array(image);
  for (let at = 0; at < changed.length; at++) if (changed[at] === before[at]) changed[at] = NOTHING;
  return changed;
}

interface Options {
  /** In milliseconds; one number holds for all frames. */
  frameTime: number | readonly number[];
  ground: string;
  colors: number;
}

/** `frames` names the images by their numbers, in the order in which they play. */
export function encodeGif(
  images: readonly RenderedImage[],
  frames: readonly number[],
  { frameTime, ground: groundColor, colors: colorCount }: Options,
): Uint8Array {
  const ground = [1, 3, 5].map((at) => Number.parseInt(groundColor.slice(at, at + 2), 16));
  // Each reading of `pixels` makes a new copy.
  const pixels = images.map((image) => image.pixels);
  const laid = pixels.map((image) => layOn(ground, image));
  const colors = quantize(Buffer.concat(laid), colorCount - 1);
  const places = laid.map((image, at) => placesOf(pixels[at] ?? image, image, colors));
  const canOverlap = places.every((image) => hasSameGaps(image, places[0] ?? image));

  const gif = GIFEncoder();
  frames.forEach((image, at) => {
    const { width, height } = images[image] ?? { width: 0, height: 0 };
    const shown = places[image] ?? new Uint8Array();
    const before = canOverlap ? places[frames[at - 1] ?? -1] : undefined;
    gif.writeFrame(before ? changes(shown, before) : shown, width, height, {
      palette: at === 0 ? [ground, ...colors] : undefined,
      delay: typeof frameTime === 'number' ? frameTime : (frameTime[at] ?? 0),
      transparent: true,
      transparentIndex: NOTHING,
      dispose: canOverlap ? 1 : 2,
    });
  });
  gif.finish();
  return gif.bytes();
}
