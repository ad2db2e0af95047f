import { COUPON_LIMIT, TILE_MAX_UNITS } from '@/config/landNumbers';
import { limitQuantity, offerOf, orderSums } from './orderSums';

const tile = (shares: object) => ({
  quadKey: '1321103023',
  quadKeyParent: '132110302',
  tileX: 873,
  tileY: 395,
  mainnetId: 'anna',
  myStandard: 0,
  myStandardCoupon: 0,
  myLbLand: 0,
  otherStandard: 0,
  ...shares,
});

test('all that is free of a tile can be ordered, and not more', () => {
  const held = { myStandard: 1, myStandardCoupon: 2, myLbLand: 3 };
  const offer = offerOf(tile({ ...held, otherStandard: TILE_MAX_UNITS - 7 }), 0);
  expect(limitQuantity(5, 'coin', offer)).toBe(1);
  expect(orderSums(1, 4000, 4000, offer).canBuy).toBe(true);
  expect(orderSums(2, 4000, 8000, offer).canBuy).toBe(false);
});

test('coupons count up to the limit of a tile, with those spent on it before', () => {
  const offer = offerOf(tile({ myStandardCoupon: COUPON_LIMIT - 3 }), 50);
  expect(limitQuantity(50, 'coupon', offer)).toBe(3);
  expect(limitQuantity(50, 'coin', offer)).toBe(50);
});
