import { MAP_LOOKS } from '@/config/landColors';
import { TILE_LEVEL } from '@/config/landNumbers';
import { MapShapes } from '@/platform/map/MapShapes';
import type { ShapeLayer } from '@/platform/map/mapProps';
import { tileCorner } from '@/rules/tiles';
import { useAppSelector } from '@/store';
import type { MapType } from '@/store/slices/orbisfeld';
import { NAMES } from './mapStyle';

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

const gridLayer = (type: MapType): ShapeLayer[] => [
  {
    type: 'line',
    minzoom: 5,
    paint: {
      'line-color': MAP_LOOKS[type].coast,
      // The lines come softly while the map moves closer.
      'line-opacity': ['interpolate', ['linear'], ['zoom'], 5, 0, 7, 0.7],
    },
  },
];
const LAYERS = { standard: gridLayer('standard'), night: gridLayer('night') };

const lines = gridLines();

/** The grid of the land's tiles. It can only be seen from near. */
export function TileGrid() {
  const mapType = useAppSelector(({ orbisfeld }) => orbisfeld.mapType);
  return <MapShapes id="grid" shapes={lines} layers={LAYERS[mapType]} below={NAMES} />;
}
