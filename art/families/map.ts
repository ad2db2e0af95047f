import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Drawing, textFile } from '../drawing';

const folder = join(__dirname, '../map');

/** Names all files, so that browsers can keep them until one of them changes. */
const edition = createHash('md5')
  .update(readFileSync(require.resolve('world-atlas/package.json')))
  .update(readFileSync(require.resolve('maplibre-gl/package.json')))
  .update(
    readdirSync(folder)
      .map((file) => readFileSync(join(folder, file), 'utf8'))
      .join(''),
  )
  .digest('hex');

const piece = (level: 0 | 4, x: number, y: number): [string, Drawing] => [
  `public/map/${level}/${x}/${y}.${edition}.pbf`,
  {
    source: edition,
    // The atlas is large, so it is only read when a piece is missing.
    draw: async () => (await import('../map/pieces')).pieceOf(level, x, y),
  },
];

/** The browser's map engine runs a part of itself beside the page, from a file of its own. */
const worker: Drawing = {
  source: edition,
  draw: () => readFile(require.resolve('maplibre-gl/dist/maplibre-gl-worker.mjs')),
};

const COLUMNS = Array.from({ length: 16 }, (_, column) => column);

/** The world in one piece, and in 16 columns and rows for the view of its tiles. */
export const map = {
  'src/static/map.json': textFile(JSON.stringify({ edition })),
  [`public/map/worker.${edition}.mjs`]: worker,
  ...Object.fromEntries([
    piece(0, 0, 0),
    ...COLUMNS.flatMap((x) => COLUMNS.map((y) => piece(4, x, y))),
  ]),
};
