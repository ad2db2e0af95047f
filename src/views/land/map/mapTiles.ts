import { TILE_LEVEL, TILE_MAX_UNITS } from '@/config/landNumbers';
import { TILE_FULL, TILE_MINE, TILE_OTHER } from '@/config/textConstants';
import type { LandTileRow } from '@/database/userSchemas';
import type { MapTile } from '@/store/slices/orbisfeld';
import { tileCell } from './tileGeometry';

const statusOf = (total: number, own: number): MapTile['status'] => {
  if (total === TILE_MAX_UNITS) return TILE_FULL;
  return own > 0 ? TILE_MINE : TILE_OTHER;
};

/** The form in which the map draws a stored tile. */
export function toMapTile(row: LandTileRow): MapTile {
  const { quadKey, tileX, tileY, myStandard, myStandardCoupon, myLbLand, otherStandard } = row;
  const own = myStandard + myStandardCoupon + myLbLand;
  const total = own + otherStandard;
  const { cell, lng, lat } = tileCell({ quadKey, x: tileX, y: tileY, level: TILE_LEVEL });
  const [east = lng, south = lat] = cell[2] ?? [];
  return {
    quadKey,
    cell,
    status: statusOf(total, own),
    canBuy: TILE_MAX_UNITS - total,
    location: { longitude: (lng + east) / 2, latitude: (lat + south) / 2 },
  };
}
