import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, extname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { ITEM_IDS } from '@/config/game/gameIds';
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

/** Shows a picture enlarged and, if the app shows it at 60 or less, also in its real size. */
function cell([file, { shown = { width: 0, height: 0 } }]: [string, Drawing], at: number) {
  const data = `data:${types[extname(file)]};base64,${readFileSync(join(root, file), 'base64')}`;
  const image = (x: number, y: number, width: number, height: number) =>
    `<image x="${x}" y="${y}" width="${width}" height="${height}" href="${data}"/>`;
  const small = shown.width <= 60 ? image(118, 12, shown.width, shown.height) : '';
  const name = lettering(basename(file), { x: 8, y: 134, size: 11, weight: 400, anchor: 'start' });
  const place = `translate(${(at % COLUMNS) * CELL.width} ${Math.floor(at / COLUMNS) * CELL.height})`;
  return `<g transform="${place}">${image(8, 12, 104, 104)}${small}${name}</g>`;
}

function write(name: string, width: number, height: number, drawn: string) {
  const ground = `<rect width="${width}" height="${height}" fill="${colors.card}"/>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${ground}${drawn}</svg>`;
  const font = { loadSystemFonts: false, fontFiles: [outfitFile(400)] };
  const file = join(root, `build/sheets/${name}.png`);
  writeFileSync(file, new Resvg(svg, { font }).render().asPng());
}

function writeFamily(name: string, pictures: [string, Drawing][]) {
  const height = Math.ceil(pictures.length / COLUMNS) * CELL.height;
  write(name, COLUMNS * CELL.width, height, pictures.map(cell).join(''));
}

/** The layers of a character in clothes chosen at random, in the order in which the game stacks them. */
function dressed(gender: 'boy' | 'girl') {
  const any = <T>(list: readonly T[]) => list[Math.floor(Math.random() * list.length)];
  const look = (kind: string) => `beauty/${gender}/${kind}/${kind}Equip_${any([1, 2, 3, 4, 5])}`;
  return [
    ...['skin', 'face', 'hair'].map(look),
    `items/item/clothes${any(ITEM_IDS.pant)}`,
    `items/item/hat${any(ITEM_IDS.hat)}`,
    `items/item/shoes${any(ITEM_IDS.shoes)}`,
    `items/item/weapons${any(ITEM_IDS.glove)}${gender === 'girl' ? '-girl' : ''}`,
    `items/item/clothes${any(ITEM_IDS.shirt)}`,
  ];
}

/** Shows 24 random outfits, since every piece of clothing must fit all others. */
function writeOutfits() {
  const size = { width: 190, height: 355 };
  const figures = Array.from({ length: 24 }, (_, at) => {
    const x = (at % COLUMNS) * size.width;
    const y = Math.floor(at / COLUMNS) * size.height;
    return dressed(at % 2 ? 'girl' : 'boy').map((name) => {
      const data = readFileSync(join(root, `src/views/velmo/static/${name}.png`), 'base64');
      return `<image x="${x}" y="${y}" width="${size.width}" height="${size.height}" href="data:image/png;base64,${data}"/>`;
    });
  });
  write('outfits', COLUMNS * size.width, 3 * size.height, figures.flat().join(''));
}

async function main() {
  await drawAll();
  mkdirSync(join(root, 'build/sheets'), { recursive: true });
  for (const [name, family] of Object.entries(families)) {
    const pictures = Object.entries(family).filter(([file]) => extname(file) in types);
    if (pictures.length) writeFamily(name, pictures);
  }
  writeOutfits();
}

main();
