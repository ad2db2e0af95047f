import { MAP_LOOKS } from '@/config/landColors';
import { MapShapes } from '@/platform/map/MapShapes';
import type { ShapeLayer } from '@/platform/map/mapProps';
import { useAppSelector } from '@/store';
import type { MapType } from '@/store/slices/orbisfeld';
import { gridLines } from './gridLines';
import { WORLD_NAMES } from './mapStyle';

const gridLayer = (type: MapType): ShapeLayer[] => [
  {
    id: 'grid',
    type: 'line',
    // So it is below the tiles too. When the map changes its look, a phone adds all shapes anew, and the tiles first.
    below: WORLD_NAMES,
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
  return <MapShapes id="grid" shapes={lines} layers={LAYERS[mapType]} />;
}
