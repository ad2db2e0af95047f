import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Drawing, textFile } from '../drawing';

const folder = join(__dirname, '../map');

/** Names all pieces, so that phones and browsers can keep them until they are cut in another way. */
const edition = createHash('md5')
  .update(readFileSync(require.resolve('world-atlas/package.json')))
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

const COLUMNS = Array.from({ length: 16 }, (_, column) => column);

/** The world in one piece, and in 16 columns and rows for the view of its tiles. */
export const map = {
  'src/static/map.json': textFile(JSON.stringify({ edition })),
  ...Object.fromEntries([
    piece(0, 0, 0),
    ...COLUMNS.flatMap((x) => COLUMNS.map((y) => piece(4, x, y))),
  ]),
};
