import { type RenderedImage, type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import { outfitFile } from './fonts/outfit';
import { encodeGif } from './gif';
import { encodePng } from './png';

/** How one file is made. `source` holds all that it depends on: while it stays the same, the file is kept. */
export interface Drawing {
  source: string;
  draw(): Promise<Uint8Array>;
  /** The size in which the app shows the picture, for the contact sheets. */
  shown?: { width: number; height: number };
}

/** Pictures that belong together, by their paths from the project's folder. */
export type Family = Record<string, Drawing>;

/** Pixels for each unit of the layout: no phone has more. */
const SHARP = 3;

const textFonts = [outfitFile(400), outfitFile(600), outfitFile(700)];

function render(svg: string) {
  const font: ResvgRenderOptions['font'] = { loadSystemFonts: false };
  if (svg.includes('<text')) font.fontFiles = textFonts;
  return renderAsync(svg, { font });
}

function frame(width: number, height: number, scale: number, body: string) {
  const size = `width="${Math.round(width * scale)}" height="${Math.round(height * scale)}"`;
  const box = `viewBox="0 0 ${width} ${height}" preserveAspectRatio="none"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} ${box}>${body}</svg>`;
}

/**
 * A PNG that the app shows at `width` by `height`; the body is drawn on a canvas of that size. Soft
 * backgrounds look as good with a lower `scale`, and their files are much smaller.
 */
export function picture(width: number, height: number, body: string, scale = SHARP): Drawing {
  const svg = frame(width, height, scale, body);
  return {
    source: svg,
    draw: async () => encodePng(await render(svg)),
    shown: { width, height },
  };
}

/** The smallest rectangle around all pixels that are not empty. */
function visiblePart({ pixels, width, height }: RenderedImage) {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let at = 3; at < pixels.length; at += 4) {
    if (!pixels[at]) continue;
    const x = ((at - 3) / 4) % width;
    const y = Math.floor((at - 3) / 4 / width);
    left = Math.min(left, x);
    right = Math.max(right, x + 1);
    top = Math.min(top, y);
    bottom = Math.max(bottom, y + 1);
  }
  return { left, top, width: right - left, height: bottom - top };
}

/**
 * The side of the square around something of this size. Long things nearly fill their square; compact
 * ones get a wider margin, because they would look larger than their neighbours in a list.
 */
const frameFor = (width: number, height: number) =>
  1.06 * Math.max(width, height, 1.15 * Math.sqrt(width * height));

/** A square PNG of something drawn anywhere on a larger canvas, such as a hat on a character. */
export function closeUp(side: number, canvas: { width: number; height: number }, body: string) {
  const source = frame(canvas.width, canvas.height, 1, body);
  const draw = async () => {
    const part = visiblePart(await render(source));
    const size = frameFor(part.width, part.height);
    const x = part.left + (part.width - size) / 2;
    const y = part.top + (part.height - size) / 2;
    const moved = `<g transform="translate(${-x} ${-y})">${body}</g>`;
    return encodePng(await render(frame(size, size, (side * SHARP) / size, moved)));
  };
  return { source: `${side} ${source}`, draw, shown: { width: side, height: side } };
}

interface Film {
  frames: string[];
  /** Milliseconds, for all frames or for each; GIF files count in steps of ten. */
  frameTime: number | readonly number[];
  /** The colour behind the picture in the app. Edges are mixed with it, as a GIF can't be half transparent. */
  ground: string;
  scale?: number;
  /** At most 256; fewer make a smaller file. */
  colors?: number;
}

/** A looping GIF that the app shows at `width` by `height`. */
export function film(width: number, height: number, given: Film): Drawing {
  const { frameTime, ground, scale = SHARP, colors = 256 } = given;
  const frames = given.frames.map((body) => frame(width, height, scale, body));
  // A picture that returns is drawn once.
  const pictures = [...new Set(frames)];
  return {
    shown: { width, height },
    source: [frameTime, ground, colors, ...frames].join('\n'),
    draw: async () => {
      const order = frames.map((svg) => pictures.indexOf(svg));
      return encodeGif(await Promise.all(pictures.map(render)), order, {
        frameTime,
        ground,
        colors,
      });
    },
  };
}

export function textFile(text: string): Drawing {
  return { source: text, draw: async () => Buffer.from(text) };
}

export function inFolder(folder: string, drawings: Record<string, Drawing>): Family {
  const named = Object.entries(drawings).map(([name, drawing]) => [`${folder}/${name}`, drawing]);
  return Object.fromEntries(named);
}
