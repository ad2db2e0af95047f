import type { RenderedImage } from '@resvg/resvg-js';
import { applyPalette, GIFEncoder, quantize } from 'gifenc';

/** Pixels more transparent than this become empty, since a GIF has no half-transparent ones. */
const LEAST_ALPHA = 24;

/** The number of the palette entry that means "transparent". */
const NOTHING = 0;

function layOn(ground: readonly number[], image: RenderedImage) {
  return new Uint8Array(image.pixels).map((value, at, pixels) => {
    const part = at % 4;
    const alpha = pixels[at - part + 3] ?? 0;
    return part === 3 ? 255 : Math.round(value + ((ground[part] ?? 0) * (255 - alpha)) / 255);
  });
}

interface Options {
  frameTime: number;
  ground: string;
  colors: number;
}

export function encodeGif(images: RenderedImage[], options: Options): Uint8Array {
  const ground = [1, 3, 5].map((at) => Number.parseInt(options.ground.slice(at, at + 2), 16));
  const frames = images.map((image) => layOn(ground, image));
  const all = new Uint8Array(frames.reduce((length, { length: more }) => length + more, 0));
  frames.reduce((at, frame) => {
    all.set(frame, at);
    return at + frame.length;
  }, 0);
  const colors = quantize(all, options.colors - 1);
  const palette = [ground, ...colors];

  const gif = GIFEncoder();
  images.forEach(({ pixels, width, height }, at) => {
    const nearest = applyPalette(frames[at] ?? all, colors);
    const places = nearest.map((place, pixel) =>
      (pixels[pixel * 4 + 3] ?? 0) < LEAST_ALPHA ? NOTHING : place + 1,
    );
    gif.writeFrame(places, width, height, {
      palette: at === 0 ? palette : undefined,
      delay: options.frameTime,
      transparent: true,
      transparentIndex: NOTHING,
      dispose: 2,
    });
  });
  gif.finish();
  return gif.bytes();
}
