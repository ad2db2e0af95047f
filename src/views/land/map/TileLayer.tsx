import { MARKER_COLORS } from '@/config/landColors';
import { TILE_FULL, TILE_MINE } from '@/config/textConstants';
import { colors } from '@/config/theme';
import { MapShapes } from '@/platform/map/MapShapes';
import type { ShapeLayer } from '@/platform/map/mapProps';
import { useAppSelector } from '@/store';
import type { MapTile } from '@/store/slices/orbisfeld';
import { MAP_TEXT, NAMES } from './mapStyle';
import { tileShapes } from './tileShapes';

/** The tiles in which somebody holds land, and on them how much of each is still free. */
export function TileLayer() {
  const tiles = useAppSelector(({ orbisfeld }) =>
    orbisfeld.ZOOM_LEVEL === 7 ? orbisfeld.MAP_TILES : NONE,
  );
  const maxFree = useAppSelector(({ orbisfeld }) =>
    orbisfeld.SHOW_TEXT_MARKER ? orbisfeld.NUMBER_SHOW_TEXT : undefined,
  );
  const numberColor = useAppSelector(({ orbisfeld }) => orbisfeld.COLOR_MARKER_MINE);
  return (
    <MapShapes id="tiles" shapes={tileShapes(tiles, maxFree)} layers={layersOf(numberColor)} />
  );
}

const NONE: MapTile[] = [];

const { FULL, MINE, OTHER } = MARKER_COLORS;

const layersOf = (numberColor: string): ShapeLayer[] => [
  {
    id: 'tiles',
    type: 'fill',
    below: NAMES,
    filter: ['has', 'status'],
    paint: {
      'fill-color': ['match', ['get', 'status'], TILE_FULL, FULL, TILE_MINE, MINE, OTHER],
      'fill-opacity': 0.32,
      'fill-antialias': false,
    },
  },
  {
    id: 'tile-edges',
    type: 'line',
    below: NAMES,
    filter: ['has', 'status'],
    paint: { 'line-color': ['match', ['get', 'status'], TILE_FULL, FULL, TILE_MINE, MINE, OTHER] },
  },
  {
    id: 'plates',
    type: 'line',
    filter: ['==', ['geometry-type'], 'LineString'],
    layout: { 'line-cap': 'round' },
    paint: { 'line-color': colors.ground, 'line-opacity': 0.6, 'line-width': 17 },
  },
  {
    id: 'free-shares',
    type: 'symbol',
    filter: ['has', 'freeShares'],
    layout: {
      'text-field': ['get', 'freeShares'],
      'text-font': MAP_TEXT,
      'text-size': 11,
      'text-allow-overlap': true,
      // Other names keep away from the plate.
      'text-padding': 7,
    },
    paint: { 'text-color': numberColor },
  },
];
