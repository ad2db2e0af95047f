import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, extname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { colors } from '@/config/theme';
import { drawAll } from './draw';
import type { Drawing } from './drawing';
import { families } from './families';
import { outfitFile } from './fonts/outfit';
import { lettering } from './svg';

const COLUMNS = 8;
const CELL = { width: 180, height: 150 };
const types: Record<string, string> = { '.png': 'image/png', '.gif': 'image/gif' };
const root = join(__dirname, '..');

/** A picture at a size to judge it by and, if it is small, as it will be seen. */
function cell([file, { shown = { width: 0, height: 0 } }]: [string, Drawing], at: number) {
  const data = `data:${types[extname(file)]};base64,${readFileSync(join(root, file), 'base64')}`;
  const image = (x: number, y: number, width: number, height: number) =>
    `<image x="${x}" y="${y}" width="${width}" height="${height}" href="${data}"/>`;
  const small = shown.width <= 60 ? image(118, 12, shown.width, shown.height) : '';
  const name = lettering(basename(file), { x: 8, y: 134, size: 11, weight: 400, anchor: 'start' });
  const place = `translate(${(at % COLUMNS) * CELL.width} ${Math.floor(at / COLUMNS) * CELL.height})`;
  return `<g transform="${place}">${image(8, 12, 104, 104)}${small}${name}</g>`;
}

/** All pictures of a family side by side, to judge them by eye. */
function sheet(pictures: [string, Drawing][]) {
  const width = COLUMNS * CELL.width;
  const height = Math.ceil(pictures.length / COLUMNS) * CELL.height;
  const ground = `<rect width="${width}" height="${height}" fill="${colors.card}"/>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${ground}${pictures.map(cell).join('')}</svg>`;
  const font = { loadSystemFonts: false, fontFiles: [outfitFile(400)] };
  return new Resvg(svg, { font }).render().asPng();
}

async function main() {
  await drawAll();
  mkdirSync(join(root, 'build/sheets'), { recursive: true });
  for (const [name, family] of Object.entries(families)) {
    const pictures = Object.entries(family).filter(([file]) => extname(file) in types);
    if (pictures.length) writeFileSync(join(root, `build/sheets/${name}.png`), sheet(pictures));
  }
}

main();
