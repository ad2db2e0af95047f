import { LAND_GRADES, LAND_PAYMENTS, PAYMENT_ALIAS_TARGET } from '@/api/contract/landRecords';
import { COUPON_LIMIT, TILE_MAX_UNITS } from '@/config/landNumbers';
import { CLOCK_TOLERANCE, LAND_SALE_END } from '@/config/serviceSettings';
import { DAY_MS, startOfDay } from '@/rules/dates';
import { landPrices } from '@/rules/landPrices';
import type { Lands, Wallets } from '../state';
import { balanceOf } from '../wallet/balances';
import { HOUSE, move } from '../wallet/ledger';
import { credit, openMember } from './members';
import { sell } from './purchase';

const NOW = LAND_SALE_END - DAY_MS;
const TILE = '1321103023';
const OTHER_TILE = '1321103022';

/** A land service in which alice can pay everything, and others hold so many shares of the tile. */
function openLands(sold: number) {
  const emily = { standard: sold - 2, standardCoupon: 1, lbLand: 1, bought: NOW };
  const lands: Lands = { members: {}, purses: {}, tiles: { [TILE]: { emily } }, earnings: {} };
  const member = openMember(lands, 'alice', NOW, { premium: true });
  const wallets: Wallets = {};
  const coins = { kind: 'lKova', amount: 100_000_000_000, at: NOW } as const;
  move(wallets, { ...coins, type: 'reward', from: HOUSE, to: 'alice', memo: 'Welcome' });
  credit(lands, 'alice', 'lbKova', 100_000, 'Welcome', NOW);
  credit(lands, 'alice', 'landCoupon', 2 * COUPON_LIMIT, 'Welcome', NOW);

  const buy =
    (type: string, payment: string) =>
    (quantity: number, quadKey: string, at = NOW) => {
      sell(
        { lands, wallets },
        { userId: 'alice', member },
        { mainnetId: 'alice', quadKey, type, quantity, payment },
        at,
      );
      return lands.tiles[quadKey]?.alice;
    };
  return {
    coins: () => balanceOf(wallets, 'alice', 'lKova').balance,
    byCoin: buy(LAND_GRADES.standard, PAYMENT_ALIAS_TARGET),
    byCoupon: buy(LAND_GRADES.standard, LAND_PAYMENTS.coupon),
    byLbKova: buy(LAND_GRADES.premium, LAND_PAYMENTS.lbKova),
  };
}

test('a tile is sold to its last share, however they are paid', () => {
  const { byCoin, byCoupon, byLbKova } = openLands(TILE_MAX_UNITS - 4);
  byCoin(1, TILE);
  byCoupon(1, TILE);
  expect(() => byLbKova(3, TILE)).toThrow(/fewer free/);
  expect(byLbKova(2, TILE)).toMatchObject({ standard: 1, standardCoupon: 1, lbLand: 2 });
  for (const buy of [byCoin, byCoupon, byLbKova]) {
    expect(() => buy(1, TILE)).toThrow(/fewer free/);
  }
});

test('coupons buy shares of a tile up to the limit, and none beyond it', () => {
  const { byCoin, byCoupon } = openLands(2);
  byCoupon(COUPON_LIMIT - 1, TILE);
  expect(() => byCoupon(2, TILE)).toThrow(/at most/);
  expect(byCoupon(1, TILE)).toMatchObject({ standardCoupon: COUPON_LIMIT });
  expect(() => byCoupon(1, TILE)).toThrow(/at most/);

  expect(byCoin(1, TILE)).toMatchObject({ standard: 1, standardCoupon: COUPON_LIMIT });
  expect(byCoupon(1, OTHER_TILE)).toMatchObject({ standardCoupon: 1 });
});

test('just after midnight the price of the day before still holds', () => {
  const { byCoin, coins } = openLands(2);
  const midnight = startOfDay(NOW);
  const { coin: price } = landPrices(midnight);
  const start = coins();
  byCoin(1, TILE, midnight + CLOCK_TOLERANCE - 1);
  expect(start - coins()).toBe(price - 1);
  byCoin(1, TILE, midnight + CLOCK_TOLERANCE);
  expect(start - coins()).toBe(price - 1 + price);
});
