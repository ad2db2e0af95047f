/*
 * Checks the received amount and both later balances against a table, starting from 0.7 and 5.1.
 */
import type { AssetKind } from '@/api/contract/records';
import { exchangeSums } from './exchangeSums';

// An amount of 0.3 doesn't cover the fee, so nothing is received. Plain subtraction would leave
// 0.39999999999999997 and fail against 0.4.
test.each<[AssetKind, AssetKind, amount: number, ReturnType<typeof exchangeSums>]>([
  ['sKova', 'lKova', 0.3, { received: 0, fromAfter: 0.4, toAfter: 5.1 }],
  ['sKova', 'lKova', 10.1, { received: 9.1, fromAfter: -9.4, toAfter: 14.2 }],
  ['sKova', 'cKova', 100.1, { received: 416.22, fromAfter: -99.4, toAfter: 421.32 }],
  ['gKova', 'zibu', 10.3, { received: 10.3, fromAfter: -9.6, toAfter: 15.4 }],
  ['sKova', 'lKova', 0, { received: 0, fromAfter: 0.7, toAfter: 5.1 }],
])('of 0.7 %s and 5.1 %s, exchanging %d makes %o', (from, to, amount, sums) => {
  expect(exchangeSums({ from, to }, amount, { from: 0.7, to: 5.1 }, 'DE')).toEqual(sums);
});
