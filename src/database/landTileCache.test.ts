/*
 * Checks how tiles become rows, with the shares of the user anna added up apart from ben's, and
 * how those rows are found, kept or refused. The same three tiles serve all the tests, and the
 * tables are emptied before each.
 */
import type { LandTileInfo } from '@/api/contract/landRecords';
import { landTileCache } from './landTileCache';
import { realmGetAll } from './realmStore';
import { emptyTables } from './userTables';

const info = (x: number, owners: LandTileInfo['owners']): LandTileInfo => ({
  quadKey: `tile ${x}`,
  quadKeyParent: 'parent',
  tile: { x, y: 7 },
  owners,
});

const TILES = [
  info(0, [
    { mainnetId: 'anna', standard: 3, standardCoupon: 1 },
    { mainnetId: 'anna', standard: 2, standardCoupon: 0, lbLand: 4 },
    { mainnetId: 'ben', standard: 10, standardCoupon: 20, lbLand: 30 },
  ]),
  info(5, [{ mainnetId: 'ben', standard: 1, standardCoupon: 0 }]),
  info(9, []),
];

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await emptyTables();
});

test('the user’s shares are counted apart from those of the others', async () => {
  expect(await landTileCache.saveTileInfo('ORBISFELD', TILES, 'anna')).toBe(TILES);
  // Anna has 3 + 2 standard, 1 + 0 by coupon and 4 `lbLand`, where her share without that field
  // counts as 0. Ben's kinds are put together: 10 + 20 + 30 = 60.
  expect(await landTileCache.findTileByQuadKey('tile 0', 'ORBISFELD')).toMatchObject([
    { tileX: 0, myStandard: 5, myStandardCoupon: 1, myLbLand: 4, otherStandard: 60 },
  ]);
  const inRange = async (left: number, right: number) =>
    (await landTileCache.findTilesInRange({ x: left, y: 0 }, { x: right, y: 7 }, 'ORBISFELD'))?.map(
      ({ tileX }) => tileX,
    );
  expect(await inRange(0, 5)).toEqual([0, 5]);
  // The corners are not swapped, and no `tileX` is both at least 5 and at most 0.
  expect(await inRange(5, 0)).toEqual([]);
});

test('the own list gets only tiles in which the user holds land, and keeps older ones', async () => {
  await landTileCache.saveMyLands('MY_LAND', TILES, 'anna');
  // Without owners the sums are 0 and no row is made, so the stored one keeps its 5.
  await landTileCache.saveMyLands('MY_LAND', [info(0, [])], 'anna');
  expect(await realmGetAll('MY_LAND')).toMatchObject([
    { quadKey: 'tile 0', standard: 5, standardCoupon: 1, lbLand: 4 },
  ]);
});

test('tiles are stored all together or, after a failure, not at all', async () => {
  // JSON drops a field that is undefined, so the last tile has no `quadKeyParent`, and that one
  // row makes the whole write fail.
  const broken: LandTileInfo[] = JSON.parse(
    JSON.stringify([...TILES, { ...info(1, []), quadKeyParent: undefined }]),
  );
  await expect(landTileCache.saveTileInfo('ORBISFELD', broken, 'anna')).rejects.toThrow();
  expect(await realmGetAll('ORBISFELD')).toEqual([]);
  // Without a table's name the call ends before it makes any rows, so the broken tile does no
  // harm.
  expect(await landTileCache.saveTileInfo(undefined, broken, 'anna')).toBeUndefined();
});
