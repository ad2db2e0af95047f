import { MARKER_COLORS } from '@/config/landColors';
import { MapShapes } from '@/platform/map/MapShapes';
import type { ShapeLayer } from '@/platform/map/mapProps';
import { useAppSelector } from '@/store';
import { NAMES } from './mapStyle';
import { toFeatureCollection } from './tileGeometry';

const color = MARKER_COLORS.PICKED;

const LAYERS: ShapeLayer[] = [
  {
    id: 'selected',
    type: 'fill',
    below: NAMES,
    paint: { 'fill-color': color, 'fill-opacity': 0.5, 'fill-antialias': false },
  },
  { id: 'selected-edge', type: 'line', below: NAMES, paint: { 'line-color': color } },
];

/** Marks the tile that the user has selected. */
export function SelectedCellLayer() {
  const selected = useAppSelector(({ orbisfeld }) => orbisfeld.CELL);
  if (!selected?.cell.length) return null;
  return <MapShapes id="selected" shapes={toFeatureCollection([selected.cell])} layers={LAYERS} />;
}
