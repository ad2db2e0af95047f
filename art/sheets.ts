import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, extname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { colors } from '@/config/theme';
import { drawAll } from './draw';
import { families } from './families';
import { outfitFile } from './fonts/outfit';
import { lettering } from './svg';

const COLUMNS = 8;
const CELL = { width: 150, height: 170, picture: 120 };
const types: Record<string, string> = { '.png': 'image/png', '.gif': 'image/gif' };
const root = join(__dirname, '..');

function cell(file: string, at: number) {
  const x = (at % COLUMNS) * CELL.width;
  const y = Math.floor(at / COLUMNS) * CELL.height;
  const data = `data:${types[extname(file)]};base64,${readFileSync(join(root, file), 'base64')}`;
  const name = lettering(basename(file), { x: x + 75, y: y + 158, size: 11, weight: 400 });
  const box = `x="${x + 15}" y="${y + 15}" width="${CELL.picture}" height="${CELL.picture}"`;
  return `<image ${box} href="${data}"/>${name}`;
}

/** All pictures of a family side by side, to judge them by eye. */
function sheet(files: string[]) {
  const width = COLUMNS * CELL.width;
  const height = Math.ceil(files.length / COLUMNS) * CELL.height;
  const ground = `<rect width="${width}" height="${height}" fill="${colors.card}"/>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${ground}${files.map(cell).join('')}</svg>`;
  const font = { loadSystemFonts: false, fontFiles: [outfitFile(400)] };
  return new Resvg(svg, { font }).render().asPng();
}

async function main() {
  await drawAll();
  mkdirSync(join(root, 'build/sheets'), { recursive: true });
  for (const [name, family] of Object.entries(families)) {
    const pictures = Object.keys(family).filter((file) => extname(file) in types);
    if (pictures.length) writeFileSync(join(root, `build/sheets/${name}.png`), sheet(pictures));
  }
}

main();
