import type { LandUser } from '@/api/contract/records';
import { landApi } from '@/api/landApi';
import { landRefusal } from '@/api/landReplies';
import { TILE_LEVEL } from '@/config/landNumbers';
import type { UserSchemaNames } from '@/database';
import { landTileCache } from '@/database/landTileCache';
import type { LandTileRow } from '@/database/userSchemas';
import type { MapRegion } from '@/platform/map/mapProps';
import { quadKeyOf, type Tile, tileAt } from '@/rules/tiles';
import type { MapTile } from '@/store/slices/orbisfeld';
import { toMapTile } from './mapTiles';

type Schema = UserSchemaNames['ORBISFELD'];

const LAST_COLUMN = 2 ** TILE_LEVEL - 1;

/** The corners of what is in sight. A region across the date line has a part on each side of it. */
export function rangesOf({
  northEast,
  southWest,
}: MapRegion): [topLeft: Tile, bottomRight: Tile][] {
  const { x: right, y: top } = tileAt(northEast);
  const { x: left, y: bottom } = tileAt(southWest);
  const range = (from: number, to: number): [Tile, Tile] => [
    { x: from, y: top },
    { x: to, y: bottom },
  ];
  return left <= right ? [range(left, right)] : [range(left, LAST_COLUMN), range(0, right)];
}

/** The service also tells of a tile without owners if the phone asks for it. */
const hasOwners = ({ myStandard, myStandardCoupon, myLbLand, otherStandard }: LandTileRow) =>
  myStandard + myStandardCoupon + myLbLand + otherStandard > 0;

/** The tiles in sight of which this phone knows that somebody owns land there. */
export async function loadVisibleTiles(region: MapRegion, schema: Schema): Promise<MapTile[]> {
  const found = await Promise.all(
    rangesOf(region).map(([topLeft, bottomRight]) =>
      landTileCache.findTilesInRange(topLeft, bottomRight, schema, 'land map'),
    ),
  );
  return found.flatMap((rows) => rows?.filter(hasOwners).map(toMapTile) ?? []);
}

/** Asks who owns land around the middle of the region. Returns whether there is anything new, or rejects. */
export async function refreshTiles(
  region: MapRegion,
  schema: Schema,
  { mainnetId, token }: Pick<LandUser, 'mainnetId' | 'token'>,
): Promise<boolean> {
  const reply = await landApi.fetchTileInfo(quadKeyOf(tileAt(region)), mainnetId, token);
  if (!reply.success) throw landRefusal(reply);
  const { data = [] } = reply;
  return Boolean(await landTileCache.saveTileInfo(schema, data, mainnetId, 'land map'));
}
