import { CELL_OFFSETS, TILE_X_OFFSET } from '@/config/landMapConstants';
import { TILE_LEVEL } from '@/config/landNumbers';
import { type Position, quadKeyOf, tileAt, tileCorner } from '@/rules/tiles';
import type { TileCell } from '@/store/slices/orbisfeld';

type Ring = TileCell['cell'];

/** The tile with its outline, which begins in the north-west and runs clockwise. */
export function tileCell(tile: Pick<TileCell, 'quadKey' | 'x' | 'y' | 'level'>): TileCell {
  const corner = (right: number, down: number): Ring[number] => {
    const { longitude, latitude } = tileCorner({ x: tile.x + right, y: tile.y + down }, tile.level);
    return [longitude - CELL_OFFSETS.longitude, latitude - CELL_OFFSETS.latitude];
  };
  const { longitude: lng, latitude: lat } = tileCorner(tile, tile.level);
  const cell = [corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1), corner(0, 0)];
  return { ...tile, cell, lng, lat };
}

/** The cell of the land tile that holds the position. */
export function cellAt(position: Position): TileCell {
  const tile = tileAt(position);
  return tileCell({ ...tile, quadKey: quadKeyOf(tile), level: TILE_LEVEL });
}

/** One polygon for each outline, in the same order. */
export const toFeatureCollection = (rings: readonly Ring[] = []): GeoJSON.FeatureCollection => ({
  type: 'FeatureCollection',
  features: rings.map((ring) => ({
    type: 'Feature',
    properties: { coordinates: ring },
    geometry: { type: 'Polygon', coordinates: [ring] },
  })),
});

export const shiftTileX = (x: number): number => x + TILE_X_OFFSET;
