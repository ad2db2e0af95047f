import type { LandTileInfo } from '@/api/contract/landRecords';
import type { landRoutes } from '@/api/contract/landRoutes';
import type { BodyOf } from '@/api/contract/route';
import { TILE_LEVEL, TILE_MAX_UNITS } from '@/config/landNumbers';
import { quadKeyOf, type Tile, tileOf } from '@/rules/tiles';
import { Refusal } from '../server/refusal';
import type { Holding, Lands } from '../state';
import { closePurses } from '../wallet/ledger';

export type Order = Omit<BodyOf<typeof landRoutes.purchase>, 'token'>;

/** A request about one tile is answered with all that have had owners within so many columns and rows. */
const REACH = 8;

/** The map has as many rows as columns. */
const COLUMNS = 2 ** TILE_LEVEL;

/** The tile so many columns and rows away. Columns go around the world. */
export const neighbour = ({ x, y }: Tile, right: number, down: number): Tile => ({
  x: (x + right + COLUMNS) % COLUMNS,
  y: y + down,
});

export const sharesOf = ({ standard, standardCoupon, lbLand }: Omit<Holding, 'bought'>): number =>
  standard + standardCoupon + lbLand;

export const freeShares = ({ tiles }: Lands, quadKey: string): number =>
  Object.values(tiles[quadKey] ?? {}).reduce(
    (free, holding) => free - sharesOf(holding),
    TILE_MAX_UNITS,
  );

export function findTile(quadKey: string): Tile {
  const tile = tileOf(quadKey);
  if (!tile) throw new Refusal(400, 'The map has no such tile.');
  return tile;
}

export const tileInfo = ({ tiles }: Lands, quadKey: string): LandTileInfo => ({
  quadKey,
  quadKeyParent: quadKey.slice(0, -1),
  tile: findTile(quadKey),
  owners: Object.entries(tiles[quadKey] ?? {}).map(([mainnetId, { bought: _, ...shares }]) => ({
    mainnetId,
    ...shares,
  })),
});

/** The tile itself comes first, even if nobody holds land there. */
export function tilesAround(lands: Lands, quadKey: string): LandTileInfo[] {
  const tile = findTile(quadKey);
  const steps = Array.from({ length: 2 * REACH + 1 }, (_, index) => index - REACH);
  const sold = steps
    .flatMap((down) => steps.map((right) => neighbour(tile, right, down)))
    .filter(({ y }) => y >= 0 && y < COLUMNS)
    .map((near) => quadKeyOf(near))
    .filter((key) => key !== quadKey && lands.tiles[key]);
  return [quadKey, ...sold].map((key) => tileInfo(lands, key));
}

/** The tiles in which the user holds land, by name, and what they hold there. */
export const landsOf = ({ tiles }: Lands, userId: string): [quadKey: string, holding: Holding][] =>
  Object.entries(tiles).flatMap(([quadKey, { [userId]: holding }]) =>
    holding ? [[quadKey, holding]] : [],
  );

/** The land of a removed account is free again. Its tiles are still named, so that phones that know them hear of it. */
export function releaseLands(lands: Lands, userId: string, now: number): void {
  const { members, purses, tiles, earnings } = lands;
  delete members[userId];
  delete earnings[userId];
  closePurses(purses, userId, now);
  for (const holdings of Object.values(tiles)) delete holdings[userId];
}
