/*
 * Checks the amount rules with tables of typed text, balances and expected results, which all
 * count on a fee of 1.
 */
import { transferKinds } from '@/views/wallet/transfer/transferKinds';
import { amountForMax, balanceAfter, clampToBalance } from './amounts';

const { sKova, Dorvik, cKova } = transferKinds;

test.each([
  ['1000', 5000, '1000'],
  ['100', 50, '49'],
  ['100', 50.5, '49.5'],
  ['0.3', 1.3, '0.3'],
  ['12.', 50, '12.'],
  ['', 50, ''],
  ['5', 1, ''],
])('of %j typed with a balance of %d, the form holds %j', (typed, balance, amount) => {
  expect(clampToBalance(typed, balance)).toBe(amount);
});

// sKova rounds the balance down first: 10.7 becomes 10, and less the fee that is 9. The others
// keep the fraction and reach 9.7.
test.each([
  [sKova, 10.7, '9'],
  [Dorvik, 10.7, '9.7'],
  [cKova, 10.7, '9.7'],
  [sKova, 1.5, ''],
  [cKova, 1, ''],
])('the highest amount of %o at %d is %j', (kind, balance, amount) => {
  expect(amountForMax(kind, balance)).toBe(amount);
});

// With nothing typed, Dorvik already takes off the fee, 89 to 88, unless the balance is no more
// than the fee. Sending 30 out of 10 stops at 0.
test.each([
  [sKova, 120, '', 120],
  [sKova, 120, '20', 99],
  [Dorvik, 89, '', 88],
  [Dorvik, 1, '', 1],
  [cKova, 100, '0', 100],
  [cKova, 2.3, '1.1', 0.2],
  [cKova, 10, '30', 0],
])('%o has, of %d after sending %j, %d left', (kind, balance, amount, after) => {
  expect(balanceAfter(kind, balance, amount)).toBe(after);
});
