import { MARKER_COLORS } from '@/config/landColors';
import { LABEL_BOUND } from '@/config/landNumbers';
import { colors } from '@/config/theme';
import { MapShapes } from '@/platform/map/MapShapes';
import type { ShapeLayer } from '@/platform/map/mapProps';
import { useAppSelector } from '@/store';
import type { MapTile } from '@/store/slices/orbisfeld';
import { MAP_TEXT, NAMES } from './mapStyle';
import { toFeatureCollection } from './tileGeometry';

const STATUSES = ['FULL', 'MINE', 'OTHER'] as const;

/** A tile in its colour, through which the map can still be seen. */
export const tileLook = (color: string, opacity: number): ShapeLayer[] => [
  { type: 'fill', paint: { 'fill-color': color, 'fill-opacity': opacity } },
  { type: 'line', paint: { 'line-color': color, 'line-width': 1 } },
];

const LOOKS = {
  FULL: tileLook(MARKER_COLORS.FULL, 0.32),
  MINE: tileLook(MARKER_COLORS.MINE, 0.32),
  OTHER: tileLook(MARKER_COLORS.OTHER, 0.32),
};

/** The tiles in which somebody holds land, and on them how much of each is still free. */
export function TileLayer() {
  const tiles = useAppSelector(({ orbisfeld }) =>
    orbisfeld.ZOOM_LEVEL === 7 ? orbisfeld.MAP_TILES : NONE,
  );
  return (
    <>
      {STATUSES.map((status) => (
        <StatusGroup key={status} status={status} tiles={tiles} />
      ))}
      <FreeUnits tiles={tiles} />
    </>
  );
}

const NONE: MapTile[] = [];

function StatusGroup({ status, tiles }: { status: MapTile['status']; tiles: MapTile[] }) {
  const rings = tiles.filter((tile) => tile.status === status).map(({ cell }) => cell);
  return (
    <MapShapes
      id={status}
      shapes={toFeatureCollection(rings)}
      layers={LOOKS[status]}
      below={NAMES}
    />
  );
}

/** Half as long as a plate's straight part, in degrees. */
const PLATE = (7 / 64) * (360 / 1024);

/** The number at the tile's centre, and a short thick line with round ends as the plate below it. */
const numberOn = ({ canBuy, location }: MapTile): GeoJSON.Feature[] => {
  const { longitude, latitude } = location;
  const ends = [longitude - PLATE, longitude + PLATE].map((end) => [end, latitude]);
  return [
    { type: 'Feature', properties: {}, geometry: { type: 'LineString', coordinates: ends } },
    {
      type: 'Feature',
      properties: { units: String(canBuy) },
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
    },
  ];
};

/** Tiles with more free units than `most` get no number, and neither do full ones. */
export const freeUnits = (tiles: readonly MapTile[], most: number): GeoJSON.FeatureCollection => ({
  type: 'FeatureCollection',
  features: tiles
    .filter(({ canBuy }) => canBuy !== LABEL_BOUND && canBuy <= most)
    .flatMap(numberOn),
});

const numberLook = (color: string): ShapeLayer[] => [
  {
    type: 'line',
    layout: { 'line-cap': 'round' },
    paint: { 'line-color': colors.ground, 'line-opacity': 0.6, 'line-width': 17 },
  },
  {
    type: 'symbol',
    filter: ['has', 'units'],
    layout: {
      'text-field': ['get', 'units'],
      'text-font': MAP_TEXT,
      'text-size': 11,
      'text-allow-overlap': true,
      // Other names keep away from the plate.
      'text-padding': 7,
    },
    paint: { 'text-color': color },
  },
];

function FreeUnits({ tiles }: { tiles: MapTile[] }) {
  const isShown = useAppSelector(({ orbisfeld }) => orbisfeld.SHOW_TEXT_MARKER);
  const most = useAppSelector(({ orbisfeld }) => orbisfeld.NUMBER_SHOW_TEXT);
  const color = useAppSelector(({ orbisfeld }) => orbisfeld.COLOR_MARKER_MINE);
  return (
    isShown && (
      <MapShapes id="free-units" shapes={freeUnits(tiles, most)} layers={numberLook(color)} />
    )
  );
}
