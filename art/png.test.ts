/*
 * Renders small SVG pictures, encodes them with `encodePng`, and renders the file once more as an
 * embedded image, so that the renderer's own decoder tells whether the pixels survived. The three
 * pictures take the encoder's three ways: a palette, rows without alpha, and the PNG of the
 * renderer itself.
 */
import { Resvg } from '@resvg/resvg-js';
import { encodePng } from './png';

const SIZE = 40;

const render = (drawn: string) =>
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${drawn}</svg>`,
  ).render();

/** Far more colours than a palette holds. */
const soft = (opacity: number) =>
  `<linearGradient id="a"><stop stop-color="#3CE0B4"/><stop offset="1" stop-color="#FF6B7A"/></linearGradient><linearGradient id="b" x2="0" y2="1"><stop stop-color="#0E1030"/><stop offset="1" stop-color="#0E1030" stop-opacity="0"/></linearGradient><g opacity="${opacity}"><rect width="40" height="40" fill="url(#a)"/><rect width="40" height="40" fill="url(#b)"/></g>`;

it.each([
  ['flat', '<circle cx="20" cy="20" r="17" fill="#8B6CFF" fill-opacity=".6"/>'],
  ['soft and opaque', soft(1)],
  ['soft and see-through', soft(0.6)],
])('keeps each pixel of a picture that is %s', async (_, drawn) => {
  const image = render(drawn);
  const file = Buffer.from(await encodePng(image)).toString('base64');
  const again = render(
    `<image width="${SIZE}" height="${SIZE}" href="data:image/png;base64,${file}"/>`,
  );
  // Compares single bytes, so a wrong alpha counts as much as a wrong colour. Bytes missing from
  // the second picture count as 0.
  const furthest = Math.max(
    ...Array.from(image.pixels, (value, at) => Math.abs(value - (again.pixels[at] ?? 0))),
  );
  // Half-transparent colours are rounded when written and when read.
  expect(furthest).toBeLessThanOrEqual(2);
});
