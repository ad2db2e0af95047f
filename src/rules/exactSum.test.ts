/*
 * Checks that sums of decimal amounts are exact, both directly and in the limits and exchanges.
 */
import { exactSum } from './exactSum';
import { exchangedAmount } from './exchangeAmounts';
import { getMaxInfo } from './transferLimits';

test.each([
  [[0.1, 0.2], 0.3],
  [[10.7, -1], 9.7],
  [[1234.567891, -0.000001, -1], 1233.56789],
  [[2_000_000_000.1, 0.2], 2_000_000_000.3],
  [[5, -5.000001], -0.000001],
  [[], 0],
])('the sum of %j is %d', (amounts, sum) => {
  // toBe tolerates no rounding difference.
  expect(exactSum(...amounts)).toBe(sum);
});

test('limits and exchanges are exact too', () => {
  expect(getMaxInfo(49_999.9).maxTransfer).toBe(0.1);
  // The fee of 1 goes off first: 99.1 * 4.2 = 416.22.
  expect(exchangedAmount({ from: 'sKova', to: 'cKova' }, 100.1, 'DE')).toBe(416.22);
});
