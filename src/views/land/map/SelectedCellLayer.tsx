import { MARKER_COLORS } from '@/config/landColors';
import { MapShapes } from '@/platform/map/MapShapes';
import { useAppSelector } from '@/store';
import { NAMES } from './mapStyle';
import { tileLook } from './TileLayer';
import { toFeatureCollection } from './tileGeometry';

const LOOK = tileLook(MARKER_COLORS.PICKED, 0.5);

/** Marks the tile that the user has selected. */
export function SelectedCellLayer() {
  const selected = useAppSelector(({ orbisfeld }) => orbisfeld.CELL);
  const rings = selected?.cell.length ? [selected.cell] : [];
  return (
    <MapShapes id="selected" shapes={toFeatureCollection(rings)} layers={LOOK} below={NAMES} />
  );
}
