import { promisify } from 'node:util';
import { crc32, deflate } from 'node:zlib';
import type { RenderedImage } from '@resvg/resvg-js';

const compress = promisify(deflate);
const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
const PALETTE_SIZE = 256;

/** A picture with more than 256 colours still gets a palette if at most this share of its pixels changes. */
const APPROXIMATED = 0.03;

function chunk(type: string, data: Uint8Array) {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const framed = Buffer.alloc(body.length + 8);
  framed.writeUInt32BE(data.length, 0);
  body.copy(framed, 4);
  framed.writeUInt32BE(crc32(body), body.length + 4);
  return framed;
}

/** The renderer multiplies colours by their alpha; PNG files hold them without. */
function straight(pixel: number) {
  const alpha = pixel >>> 24;
  const part = (shift: number) =>
    alpha ? Math.min(255, Math.round((((pixel >>> shift) & 255) * 255) / alpha)) : 0;
  return { alpha, color: [part(0), part(8), part(16)] };
}

function distance(a: number, b: number) {
  const red = (a & 255) - (b & 255);
  const green = ((a >>> 8) & 255) - ((b >>> 8) & 255);
  const blue = ((a >>> 16) & 255) - ((b >>> 16) & 255);
  const alpha = (a >>> 24) - (b >>> 24);
  return red * red + green * green + blue * blue + alpha * alpha;
}

/** How often each colour occurs. Counting runs is quicker than pixels: flat pictures have long ones. */
function countColors(pixels: Uint32Array) {
  const counts = new Map<number, number>();
  let color = pixels[0] ?? 0;
  let start = 0;
  for (let at = 1; at <= pixels.length; at++) {
    const next = pixels[at];
    if (next === color) continue;
    counts.set(color, (counts.get(color) ?? 0) + at - start);
    color = next ?? 0;
    start = at;
  }
  return counts;
}

/** The palette and the entry for each colour, or nothing if gradients have too many colours. */
function findPalette(pixels: Uint32Array) {
  const byUse = [...countColors(pixels)].sort((a, b) => b[1] - a[1]);
  const palette = byUse.slice(0, PALETTE_SIZE).map(([color]) => color);
  const rest = byUse.slice(PALETTE_SIZE);
  const approximated = rest.reduce((sum, [, count]) => sum + count, 0);
  if (approximated > pixels.length * APPROXIMATED) return undefined;

  const places = new Map(palette.map((color, place) => [color, place]));
  for (const [color] of rest) {
    let nearest = 0;
    let least = Number.POSITIVE_INFINITY;
    for (let place = 0; place < palette.length; place++) {
      const apart = distance(color, palette[place] ?? 0);
      if (apart >= least) continue;
      nearest = place;
      least = apart;
    }
    places.set(color, nearest);
  }
  return { palette: palette.map(straight), places };
}

const PALETTE = 3;
const RED_GREEN_BLUE = 2;

/** Each of the `rows` begins with the number of its PNG filter. */
async function file(image: RenderedImage, colorType: number, rows: Buffer, palette: Buffer[] = []) {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(image.width, 0);
  header.writeUInt32BE(image.height, 4);
  header.set([8, colorType], 8);
  const packed = await compress(rows, { level: 8 });
  const end = [chunk('IDAT', packed), chunk('IEND', Buffer.alloc(0))];
  return Buffer.concat([SIGNATURE, chunk('IHDR', header), ...palette, ...end]);
}

/** Stores each pixel as the difference from its left neighbour: gradients then shrink to half. */
function opaqueRows({ width, height }: RenderedImage, pixels: Uint32Array) {
  const DIFFERENCE_FROM_LEFT = 1;
  const rows = Buffer.alloc((width * 3 + 1) * height);
  let to = 0;
  let before = 0;
  for (let at = 0; at < pixels.length; at++) {
    if (at % width === 0) {
      rows[to++] = DIFFERENCE_FROM_LEFT;
      before = 0;
    }
    const pixel = pixels[at] ?? 0;
    for (const shift of [0, 8, 16]) rows[to++] = (pixel >>> shift) - (before >>> shift);
    before = pixel;
  }
  return rows;
}

/** Uses a palette for flat pictures and leaves alpha out of opaque ones, which halves the files. */
export async function encodePng(image: RenderedImage): Promise<Uint8Array> {
  const { width, height } = image;
  const pixels = new Uint32Array(new Uint8Array(image.pixels).buffer);
  const found = findPalette(pixels);
  if (!found) {
    const isOpaque = pixels.every((pixel) => pixel >>> 24 === 255);
    return isOpaque ? file(image, RED_GREEN_BLUE, opaqueRows(image, pixels)) : image.asPng();
  }

  // The zero at the start of each row says that it is not filtered.
  const rows = Buffer.alloc((width + 1) * height);
  let color = -1;
  let place = 0;
  for (let at = 0, to = 0; at < pixels.length; at++) {
    if (at % width === 0) to++;
    const next = pixels[at] ?? 0;
    if (next !== color) {
      color = next;
      place = found.places.get(color) ?? 0;
    }
    rows[to++] = place;
  }
  return file(image, PALETTE, rows, [
    chunk('PLTE', Buffer.from(found.palette.flatMap(({ color }) => color))),
    chunk('tRNS', Buffer.from(found.palette.map(({ alpha }) => alpha))),
  ]);
}
