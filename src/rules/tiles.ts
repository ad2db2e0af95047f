import { TILE_LEVEL } from '@/config/landNumbers';

/**
 * The land's grid: the usual square tiles of web maps. At level 10 they form 1024 columns, counted
 * from the date line to the east, and 1024 rows, counted from the north.
 */

export interface Tile {
  x: number;
  y: number;
}

export interface Position {
  longitude: number;
  latitude: number;
}

const RADIANS = Math.PI / 180;

/** The map ends at this latitude, in the north and in the south. */
const LAST_LATITUDE = 85.05112878;

/** The tile that holds the position. Longitudes may go around the world: 190 is the same as -170. */
export function tileAt({ longitude, latitude }: Position, level: number = TILE_LEVEL): Tile {
  const size = 2 ** level;
  const onMap = Math.min(Math.max(latitude, -LAST_LATITUDE), LAST_LATITUDE);
  const x = Math.floor(((longitude + 180) / 360) * size);
  const y = Math.floor((0.5 - Math.asinh(Math.tan(onMap * RADIANS)) / (2 * Math.PI)) * size);
  return { x: ((x % size) + size) % size, y: Math.min(Math.max(y, 0), size - 1) };
}

/** The position of the tile's north-west corner. */
export function tileCorner({ x, y }: Tile, level: number = TILE_LEVEL): Position {
  const size = 2 ** level;
  return {
    longitude: (x / size) * 360 - 180,
    latitude: Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / size))) / RADIANS,
  };
}

/** The tile's name: one digit for each level, from the coarsest on. */
export const quadKeyOf = ({ x, y }: Tile, level: number = TILE_LEVEL): string =>
  Array.from({ length: level }, (_, index) => {
    const bit = level - 1 - index;
    return ((x >> bit) & 1) + 2 * ((y >> bit) & 1);
  }).join('');

/** The tile with this name, or nothing if no tile of the level has it. */
export function tileOf(quadKey: string, level: number = TILE_LEVEL): Tile | undefined {
  if (quadKey.length !== level || !/^[0-3]*$/.test(quadKey)) return undefined;
  let [x, y] = [0, 0];
  for (const digit of quadKey) {
    x = 2 * x + (Number(digit) & 1);
    y = 2 * y + (Number(digit) >> 1);
  }
  return { x, y };
}
