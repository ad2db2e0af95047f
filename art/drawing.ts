import { type RenderedImage, type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import { outfitFile } from './fonts/outfit';
import { encodeGif } from './gif';
import { encodePng } from './png';

/** Something that a file is made from. Its file is drawn again only when the source changes. */
export interface Drawing {
  source: string;
  draw(): Promise<Uint8Array>;
  /** How large a picture is on the screen. */
  shown?: { width: number; height: number };
}

/** The files of a family, each with its path from the project's folder. */
export type Family = Record<string, Drawing>;

/** Phones have up to three pixels for each unit of length. */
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

/** A still picture of this size on the screen. A soft background looks as good with a lower scale. */
export function picture(width: number, height: number, body: string, scale = SHARP): Drawing {
  const svg = frame(width, height, scale, body);
  return {
    source: svg,
    draw: async () => encodePng(await render(svg)),
    shown: { width, height },
  };
}

/** The least rectangle that holds all that is drawn. */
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
 * The side of the square that shows something of this size. Long things fill it; compact ones leave
 * a margin, or they would look larger than their neighbours.
 */
const frameFor = (width: number, height: number) =>
  1.06 * Math.max(width, height, 1.15 * Math.sqrt(width * height));

/** A square picture of what is drawn somewhere on a larger canvas. */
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
  /** Milliseconds, in tens. */
  frameTime: number;
  /** What the picture will mostly lie on: half-covered pixels at its edges are blended with it. */
  ground: string;
  scale?: number;
  /** Fewer colours make a smaller file. */
  colors?: number;
}

/** A looping picture without sound, of this size on the screen. */
export function film(width: number, height: number, given: Film): Drawing {
  const { frameTime, ground, scale = SHARP, colors = 256 } = given;
  const frames = given.frames.map((body) => frame(width, height, scale, body));
  return {
    shown: { width, height },
    source: [frameTime, ground, colors, ...frames].join('\n'),
    draw: async () =>
      encodeGif(await Promise.all(frames.map(render)), { frameTime, ground, colors }),
  };
}

/** A file that is written as it stands, such as a vector animation. */
export function textFile(text: string): Drawing {
  return { source: text, draw: async () => Buffer.from(text) };
}

export function inFolder(folder: string, drawings: Record<string, Drawing>): Family {
  const named = Object.entries(drawings).map(([name, drawing]) => [`${folder}/${name}`, drawing]);
  return Object.fromEntries(named);
}
