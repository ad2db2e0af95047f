/*
 * Checks in two tables how a quantity wraps around at its limits and when a player can buy. The
 * calls in the first table run while it is built, so its rows already hold results, whereas the
 * second passes its inputs to canBuy within the test.
 */
import { SHOP_TYPES } from '@/config/game/gameIds';
import { canBuy, lowered, maxQuantity, raised } from './quantity';

const { spin, energy, beautyBox } = SHOP_TYPES;
/**
 * The room can be 0 here because it plays no part for spins.
 */
const MAX = maxQuantity(spin, 0);

test.each([
  ['spins below the minimum', lowered(5, 5, MAX), 1_000_000],
  ['spins above the maximum', raised(1_000_000, 5, MAX), 5],
  ['spins up to the maximum', raised(999_995, 5, MAX), 1_000_000],
  ['a big step above the maximum', raised(999_950, 100, MAX), 100],
  ['a big step down', lowered(105, 100, MAX), 5],
  ['a big step below the minimum', lowered(60, 100, MAX), 1_000_000],
  ['energy above the room', raised(3, 1, 3), 1],
  ['energy below one', lowered(1, 1, 3), 3],
])('%s', (_, quantity, expected) => {
  expect(quantity).toBe(expected);
});

test.each([
  ['spins for all Zibu', spin, 500, 100, true],
  ['spins for more', spin, 505, 100, false],
  ['energy up to the room', energy, 3, 30, true],
  ['energy for too little Zibu', energy, 3, 29.9, false],
  ['more energy than there is room for', energy, 4, 100, false],
  ['no energy', energy, 0, 100, false],
  ['a box for all Zibu', beautyBox, 1, 10, true],
  ['a box for too little', beautyBox, 1, 9, false],
] as const)('whether a player can buy %s', (_, product, quantity, zibu, expected) => {
  // Each row gets a room of 3, but only energy is bound by it: 3 pass and 4 do not.
  expect(canBuy(product, quantity, maxQuantity(product, 3), zibu)).toBe(expected);
});
