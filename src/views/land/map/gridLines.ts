import { TILE_LEVEL } from '@/config/landNumbers';
import { tileCorner } from '@/rules/tiles';

const SIZE = 2 ** TILE_LEVEL;

/** The lines between all tiles: each runs around the world, or from one end of the map to the other. */
export function gridLines(): GeoJSON.MultiLineString {
  const at = (x: number, y: number): GeoJSON.Position => {
    const { longitude, latitude } = tileCorner({ x, y });
    return [longitude, latitude];
  };
  const lines = Array.from({ length: SIZE }, (_, line) => [
    [at(0, line), at(SIZE, line)],
    [at(line, 0), at(line, SIZE)],
  ]);
  return { type: 'MultiLineString', coordinates: lines.flat() };
}
