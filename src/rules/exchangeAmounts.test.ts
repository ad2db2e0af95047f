/*
 * Checks the fee, rate and least amount of exchange pairs, and the rate for countries that have
 * none of their own.
 */
import type { AssetKind } from '@/api/contract/records';
import { exchangeRate, minExchangeAmount } from './exchangeAmounts';
import { exchangeFee } from './fees';

test.each<[AssetKind, AssetKind, fee: number, rate: number, least: number]>([
  ['sKova', 'cKova', 1, 4.2, 2],
  ['cKova', 'gKova', 1, 1, 2],
  ['sKova', 'gKova', 1, 1, 2],
  ['gKova', 'sKova', 1, 1, 2],
  ['gKova', 'zibu', 0, 1, 10],
  ['zibu', 'gKova', 0, 1, 10],
])('in Germany %s to %s has the fee %d, the rate %d and the least amount %d', (...row) => {
  // The last three columns must stay in the order of the array below: fee, rate, least amount.
  const [from, to, ...expected] = row;
  const pair = { from, to };
  expect([exchangeFee(pair), exchangeRate(pair, 'DE'), minExchangeAmount(pair)]).toEqual(expected);
});

test('a country without a rate of its own has the rate 1', () => {
  const pair = { from: 'sKova', to: 'cKova' } as const;
  // An inherited property name such as `constructor` must not be found as a country.
  expect(['VN', 'constructor', undefined].map((country) => exchangeRate(pair, country))).toEqual([
    1, 1, 1,
  ]);
});
