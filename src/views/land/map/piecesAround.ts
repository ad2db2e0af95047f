import { preparePiece } from '@/platform/map/mapFiles';
import { type Position, type Tile, tileAt } from '@/rules/tiles';

/** From near, a phone shows at most so many land tiles to each side of the middle. */
const SIGHT = { columns: 4, rows: 8 };
/** A piece of the map has so many of them in a row. */
const PIECE = 64;

/** The pieces of the map that would be in sight if the user looked at this position from near. */
export function piecesAround(position: Position): Tile[] {
  const { x, y } = tileAt(position);
  const at = (tile: number, by: number) =>
    Math.floor(((((tile + by) % 1024) + 1024) % 1024) / PIECE);
  const columns = new Set([at(x, -SIGHT.columns), at(x, SIGHT.columns)]);
  const rows = new Set([at(y, -SIGHT.rows), at(y, SIGHT.rows)]);
  return [...columns].flatMap((column) => [...rows].map((row) => ({ x: column, y: row })));
}

/** Loads them, so that the map is complete when it comes closer. */
export function prepareSurroundings(position: Position): void {
  for (const { x, y } of piecesAround(position)) preparePiece(4, x, y);
}
