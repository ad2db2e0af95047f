/*
 * Lays the drawn pictures out on PNG sheets in `build/sheets`, to be looked at by eye. `main` runs
 * `drawAll` first, because the sheets read the pictures back from disk. Each sheet is put together
 * as SVG text with its pictures embedded as base64, and `write` renders it on the card colour.
 * There is one sheet for each family that has pictures, one of random outfits, and one for each
 * item slot.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, extname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { ITEM_IDS, ITEM_SLOTS, type ItemSlot } from '@/config/game/gameIds';
import { colors } from '@/config/theme';
import { drawAll } from './draw';
import type { Drawing } from './drawing';
import { families } from './families';
import { outfitFile } from './fonts/outfit';
import { lettering } from './svg';

const COLUMNS = 8;
const CELL = { width: 180, height: 150 };
/**
 * Gives the media type for a data URL, and also decides in `main` which files get a cell: one with
 * another extension is left out.
 */
const types: Record<string, string> = { '.png': 'image/png', '.gif': 'image/gif' };
const root = join(__dirname, '..');

/** Shows a picture enlarged and, if the app shows it at 60 or less, also in its real size. */
function cell([file, { shown = { width: 0, height: 0 } }]: [string, Drawing], at: number) {
  const data = `data:${types[extname(file)]};base64,${readFileSync(join(root, file), 'base64')}`;
  const image = (x: number, y: number, width: number, height: number) =>
    `<image x="${x}" y="${y}" width="${width}" height="${height}" href="${data}"/>`;
  // A picture without `shown` counts as 0 wide, passes this test and is drawn at size 0, which
  // shows nothing. At the limit of 60 the small copy ends at 178, just inside the cell of 180.
  const small = shown.width <= 60 ? image(118, 12, shown.width, shown.height) : '';
  const name = lettering(basename(file), { x: 8, y: 134, size: 11, weight: 400, anchor: 'start' });
  // Cells fill row by row: number 10 stands in column 2 of row 1, so it moves by 360 and 150.
  const place = `translate(${(at % COLUMNS) * CELL.width} ${Math.floor(at / COLUMNS) * CELL.height})`;
  return `<g transform="${place}">${image(8, 12, 104, 104)}${small}${name}</g>`;
}

function write(name: string, width: number, height: number, drawn: string) {
  const ground = `<rect width="${width}" height="${height}" fill="${colors.card}"/>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${ground}${drawn}</svg>`;
  // Without the system's fonts the labels look the same on every machine. The only font loaded has
  // weight 400, which is the weight `cell` asks for.
  const font = { loadSystemFonts: false, fontFiles: [outfitFile(400)] };
  const file = join(root, `build/sheets/${name}.png`);
  writeFileSync(file, new Resvg(svg, { font }).render().asPng());
}

function writeFamily(name: string, pictures: [string, Drawing][]) {
  // A row that is only partly filled needs its full height: 9 pictures make 2 rows, or 300.
  const height = Math.ceil(pictures.length / COLUMNS) * CELL.height;
  write(name, COLUMNS * CELL.width, height, pictures.map(cell).join(''));
}

type People = 'boy' | 'girl';
/** Chooses the style of a look, or the id of a piece of clothing. */
type Choice = (kind: string, choices: readonly number[]) => number | undefined;

/**
 * Shirts and pants share the start of their file names, so only their ids keep the files apart.
 */
const FILES: Record<ItemSlot, string> = {
  shirt: 'clothes',
  pant: 'clothes',
  shoes: 'shoes',
  hat: 'hat',
  glove: 'weapons',
};

const drawn = (name: string, x: number, y: number, width: number, height: number) => {
  const data = readFileSync(join(root, `src/views/velmo/static/${name}.png`), 'base64');
  return `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/png;base64,${data}"/>`;
};

/** A character in its clothes, with the layers in the order in which the game stacks them. */
function figure(who: People, choose: Choice, x: number, y: number) {
  const look = (kind: string) =>
    `beauty/${who}/${kind}/${kind}Equip_${choose(kind, [1, 2, 3, 4, 5])}`;
  const piece = (slot: ItemSlot) => `items/item/${FILES[slot]}${choose(slot, ITEM_IDS[slot])}`;
  // SVG paints later images over earlier ones, so the skin lies at the bottom and the shirt on
  // top. Only the glove has a picture of its own for girls.
  const layers = [
    ...['skin', 'face', 'hair'].map(look),
    piece('pant'),
    piece('hat'),
    piece('shoes'),
    piece('glove') + (who === 'girl' ? '-girl' : ''),
    piece('shirt'),
  ];
  return layers.map((name) => drawn(name, x, y, FIGURE.width, FIGURE.height)).join('');
}

/**
 * `figure` stands above this constant but reads it only when called, so `main()` has to stay below
 * it, at the end.
 */
const FIGURE = { width: 190, height: 355 };

/** Shows 24 random outfits, since every piece of clothing must fit all others. */
function writeOutfits() {
  // Chooses from all ids, so a boy may wear clothes from the girls' half and the other way round.
  // Each run gives another sheet.
  const any: Choice = (_, choices) => choices[Math.floor(Math.random() * choices.length)];
  const figures = Array.from({ length: 24 }, (_, at) => {
    const x = (at % COLUMNS) * FIGURE.width;
    const y = Math.floor(at / COLUMNS) * FIGURE.height;
    return figure(at % 2 ? 'girl' : 'boy', any, x, y);
  });
  // The 3 rows follow from 24 figures in 8 columns, and must change together with that number.
  write('outfits', COLUMNS * FIGURE.width, 3 * FIGURE.height, figures.join(''));
}

/** Shows each item on a character beside its picture for lists: players must recognise it on both. */
function writeWorn() {
  const cell = { width: 290, height: FIGURE.height };
  for (const slot of ITEM_SLOTS) {
    const ids = ITEM_IDS[slot];
    const half = ids.length / 2;
    const forBoth = slot === 'glove';
    // Boys are in the first row and girls in the second. Gloves appear in full in both; of other
    // items each row gets its half, so 10 ids give two rows of 5.
    const rows = forBoth ? [ids, ids] : [ids.slice(0, half), ids.slice(half)];
    // `isGirls` is the index of the row, 0 or 1. It serves both as a condition and as a factor for
    // the height.
    const cells = rows.flatMap((row, isGirls) =>
      row.map((id, at) => {
        // Only the slot on show changes along a row. The looks offer just five choices, so boys
        // and girls both get the first one; from 10 ids a girl wears the one at index 5.
        const plain: Choice = (kind, choices) => {
          if (kind === slot) return id;
          // The second half of most clothes is for girls.
          return choices[isGirls && choices.length > 5 ? choices.length / 2 : 0];
        };
        const [x, y] = [at * cell.width, isGirls * cell.height];
        const listed = drawn(`items/item/${FILES[slot]}${id}-store`, x + 190, y + 130, 80, 80);
        return figure(isGirls ? 'girl' : 'boy', plain, x, y) + listed;
      }),
    );
    write(
      `worn-${slot}`,
      (forBoth ? ids.length : half) * cell.width,
      2 * cell.height,
      cells.join(''),
    );
  }
}

async function main() {
  await drawAll();
  mkdirSync(join(root, 'build/sheets'), { recursive: true });
  for (const [name, family] of Object.entries(families)) {
    const pictures = Object.entries(family).filter(([file]) => extname(file) in types);
    // A family without pictures would make a sheet of height 0.
    if (pictures.length) writeFamily(name, pictures);
  }
  writeOutfits();
  writeWorn();
}

main();
