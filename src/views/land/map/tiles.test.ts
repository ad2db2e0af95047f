import { TILE_MAX_UNITS } from '@/config/landNumbers';
import { landTileCache } from '@/database/landTileCache';
import type { MapRegion } from '@/platform/map/mapProps';
import { quadKeyOf, tileCorner } from '@/rules/tiles';
import { toMapTile } from './mapTiles';
import { cellAt } from './tileGeometry';
import { tileShapes } from './tileShapes';
import { loadVisibleTiles, rangesOf } from './visibleTiles';

const row = (shares: { mine?: number; coupon?: number; premium?: number; others?: number }) => ({
  quadKey: quadKeyOf({ x: 873, y: 396 }),
  quadKeyParent: '',
  tileX: 873,
  tileY: 396,
  mainnetId: 'anna',
  myStandard: shares.mine ?? 0,
  myStandardCoupon: shares.coupon ?? 0,
  myLbLand: shares.premium ?? 0,
  otherStandard: shares.others ?? 0,
});

test.each([
  [{ others: 5 }, 'OTHER', TILE_MAX_UNITS - 5],
  [{ premium: 1, others: 5 }, 'MINE', TILE_MAX_UNITS - 6],
  [{ mine: 6, coupon: 4, others: TILE_MAX_UNITS - 10 }, 'FULL', 0],
  [{}, 'OTHER', TILE_MAX_UNITS],
])('a tile with the shares %o is drawn as %s, with %i free ones', (shares, status, canBuy) => {
  expect(toMapTile(row(shares))).toMatchObject({ status, canBuy });
});

test('a tap inside a drawn tile selects the same tile', () => {
  const { cell, location, quadKey } = toMapTile(row({ mine: 1 }));
  expect(cellAt(location)).toMatchObject({ quadKey, cell, x: 873, y: 396, level: 10 });
  expect(cell).toHaveLength(5);
  expect(cell[4]).toEqual(cell[0]);
});

test('numbers stand on tiles with free shares, up to the user’s limit', () => {
  const tiles = [4000, 4001, 0].map((canBuy) => ({ ...toMapTile(row({})), canBuy }));
  const numbersUpTo = (maxFree?: number) =>
    tileShapes(tiles, maxFree).features.flatMap(({ properties }) => properties?.freeShares ?? []);
  expect(numbersUpTo(4000)).toEqual(['4000']);
  expect(numbersUpTo(4095)).toEqual(['4000', '4001']);
  expect(numbersUpTo()).toEqual([]);
});

/** What the map shows with these tiles in its corners. */
function regionOf(left: number, right: number): MapRegion {
  const middleOf = (x: number, y: number) => tileCorner({ x: x + 0.5, y: y + 0.5 });
  return {
    ...middleOf((left + right) / 2, 505),
    zoom: 7,
    northEast: middleOf(right, 500),
    southWest: middleOf(left, 510),
  };
}

test.each([
  ['in the west', regionOf(300, 306), [[300, 306]]],
  [
    'across the date line',
    regionOf(1021, 1026),
    [
      [1021, 1023],
      [0, 2],
    ],
  ],
])('the tiles in sight are looked up on each side: %s', (_, region, columns) => {
  expect(rangesOf(region)).toEqual(
    columns.map(([from, to]) => [
      { x: from, y: 500 },
      { x: to, y: 510 },
    ]),
  );
});

test('a tile without owners stays the colour of the land, though the service told of it', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const tell = (
    x: number,
    owners: { mainnetId: string; standard: number; standardCoupon: 0 }[],
  ) => ({
    quadKey: quadKeyOf({ x, y: 420 }),
    quadKeyParent: '',
    tile: { x, y: 420 },
    owners,
  });
  const owner = { mainnetId: 'ben', standard: 7, standardCoupon: 0 } as const;
  await landTileCache.saveTileInfo('ORBISFELD', [tell(640, []), tell(641, [owner])], 'anna');
  const region = {
    northEast: tileCorner({ x: 645, y: 415 }),
    southWest: tileCorner({ x: 635, y: 425 }),
  };
  const shown = await loadVisibleTiles(
    { ...tileCorner({ x: 640, y: 420 }), zoom: 7, ...region },
    'ORBISFELD',
  );
  expect(shown.map(({ quadKey }) => quadKey)).toEqual([quadKeyOf({ x: 641, y: 420 })]);
});
