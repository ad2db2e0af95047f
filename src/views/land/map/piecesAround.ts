import { TILE_LEVEL } from '@/config/landNumbers';
import { preloadMapPiece } from '@/platform/map/mapFiles';
import { type Position, type Tile, tileAt } from '@/rules/tiles';

/** From near, a phone shows at most so many land tiles to each side of the middle. */
const SIGHT = { columns: 4, rows: 8 };

/** The map has so many pieces (its vector tiles) in a row, and each of them so many land tiles. */
const PIECES = 16;
const TILES = 2 ** TILE_LEVEL / PIECES;

const pieceAt = (tile: number) => (Math.floor(tile / TILES) + PIECES) % PIECES;

/** The pieces of the map that would be in sight if the user looked at this position from near. */
export function piecesAround(position: Position): Tile[] {
  const { x, y } = tileAt(position);
  const columns = new Set([pieceAt(x - SIGHT.columns), pieceAt(x + SIGHT.columns)]);
  const rows = new Set([pieceAt(y - SIGHT.rows), pieceAt(y + SIGHT.rows)]);
  return [...columns].flatMap((column) => [...rows].map((row) => ({ x: column, y: row })));
}

/** Loads them, so that the map is complete when it comes closer. */
export function preloadSurroundings(position: Position): void {
  for (const { x, y } of piecesAround(position)) preloadMapPiece(4, x, y);
}
