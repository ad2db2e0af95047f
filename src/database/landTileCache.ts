import type { LandOwnerShare, LandTileInfo } from '@/api/contract/landRecords';
import type { Tile } from '@/rules/tiles';
import { realmFindWhere, realmReplaceAll, realmUpsertMany } from './realmStore';
import type { NewSchemaRow, SchemaName } from './schemas';
import type { LandCouponRow, LandTileRow, MyLandRow } from './userSchemas';

/**
 * The land service's last answers about tiles, cached for the map and the purchase of land. Without a
 * table's name the calls do nothing. They reject when the database fails.
 */

type TileSchema = Extract<SchemaName, `ORBISFELD${'' | '_NON_KYC'}`>;
type MyLandSchema = Extract<SchemaName, `MY_LAND${string}`>;
type CouponSchema = Extract<SchemaName, `ORBISFELD_COUPON${string}`>;

/** All rows of the user's own land have this one. */
const OWN_LAND_HASH = 'orbisfeld';

/** What these shares add up to, for each way in which land is paid. */
function totalOf(shares: readonly LandOwnerShare[]) {
  const sumOf = (kind: keyof Omit<LandOwnerShare, 'mainnetId'>) =>
    Math.trunc(shares.reduce((sum, share) => sum + (share[kind] ?? 0), 0));
  return {
    standard: sumOf('standard'),
    standardCoupon: sumOf('standardCoupon'),
    lbLand: sumOf('lbLand'),
  };
}

const isPlaced = ({ tile }: LandTileInfo) => tile?.x !== undefined;

function tileRow({ quadKey, quadKeyParent, tile, owners }: LandTileInfo, mainnetId: string) {
  const mine = totalOf(owners.filter((share) => share.mainnetId === mainnetId));
  const others = totalOf(owners.filter((share) => share.mainnetId !== mainnetId));
  return {
    quadKey,
    quadKeyParent,
    tileX: tile.x,
    tileY: tile.y,
    mainnetId,
    myStandard: mine.standard,
    myStandardCoupon: mine.standardCoupon,
    myLbLand: mine.lbLand,
    otherStandard: others.standard + others.standardCoupon + others.lbLand,
  };
}

const myLandRow = ({ quadKey, tile, owners }: LandTileInfo, mainnetId: string): MyLandRow => ({
  mainnetId,
  quadKey,
  tileX: tile.x,
  tileY: tile.y,
  ...totalOf(owners.filter((share) => share.mainnetId === mainnetId)),
  hash: OWN_LAND_HASH,
});

const myLandRows = (tiles: LandTileInfo[], mainnetId: string): MyLandRow[] =>
  tiles
    .filter(isPlaced)
    .map((tile) => myLandRow(tile, mainnetId))
    .filter(({ standard, standardCoupon, lbLand }) => standard + standardCoupon + lbLand > 0);

async function storeAll<Name extends SchemaName>(
  schema: Name,
  rows: NewSchemaRow<Name>[],
  debug: string,
): Promise<void> {
  const stored = await realmUpsertMany(rows, schema, debug);
  if (stored?.length !== rows.length) throw new Error('The tiles could not be stored');
}

function found<Row>(rows: Row[] | null | undefined): Row[] {
  if (!rows) throw new Error('The tiles could not be read');
  return rows;
}

const findTileByQuadKey = async (
  quadKey: string,
  schema: TileSchema | undefined,
  debug = '',
): Promise<LandTileRow[] | undefined> =>
  schema && found(await realmFindWhere(schema, { quadKey }, debug));

export const landTileCache = {
  /** `mainnetId` is the ID of the signed-in user, whose shares are counted apart from the others'. */
  async saveTileInfo(
    schema: TileSchema | undefined,
    tiles: LandTileInfo[],
    mainnetId: string,
    debug = '',
  ): Promise<LandTileInfo[] | undefined> {
    if (!schema) return undefined;
    const rows = tiles.filter(isPlaced).map((tile) => tileRow(tile, mainnetId));
    await storeAll(schema, rows, debug);
    return tiles;
  },

  /** Stores the tiles in which the user holds land. Others that are stored stay as they are. */
  async saveMyLands(
    schema: MyLandSchema | undefined,
    tiles: LandTileInfo[],
    mainnetId: string,
    debug = '',
  ): Promise<LandTileInfo[] | undefined> {
    if (!schema) return undefined;
    await storeAll(schema, myLandRows(tiles, mainnetId), debug);
    return tiles;
  },

  /** The same, in place of all that are stored. If it fails, they stay. */
  async replaceMyLands(
    schema: MyLandSchema | undefined,
    tiles: LandTileInfo[],
    mainnetId: string,
    debug = '',
  ): Promise<void> {
    const stored = await realmReplaceAll(schema, myLandRows(tiles, mainnetId), debug);
    if (schema && !stored) throw new Error('The tiles could not be stored');
  },

  findTileByQuadKey,
  findTileByKey: findTileByQuadKey,

  findCouponItem: async (
    schema: CouponSchema | undefined,
    itemId: string,
    debug = '',
  ): Promise<LandCouponRow[] | undefined> =>
    schema && found(await realmFindWhere(schema, { itemId }, debug)),

  /** The tiles from one corner to the other, both included. */
  findTilesInRange: async (
    topLeft: Tile,
    bottomRight: Tile,
    schema: TileSchema | undefined,
    debug = '',
  ): Promise<LandTileRow[] | undefined> =>
    schema &&
    found(
      await realmFindWhere(
        schema,
        { tileX: [topLeft.x, bottomRight.x], tileY: [topLeft.y, bottomRight.y] },
        debug,
      ),
    ),
};
