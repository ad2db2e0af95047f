import type { Wallets } from '../state';
import { entriesSince, HOUSE, move, readPurse } from './ledger';

test('two entries of the same millisecond get different times, so that phones find both', () => {
  const wallets: Wallets = {};
  const reward = { type: 'reward', kind: 'gKova', amount: 1, from: HOUSE, memo: '' } as const;
  const first = move(wallets, { ...reward, to: 'anna', at: 1000 });
  const second = move(wallets, { ...reward, to: 'anna', at: 1000 });
  move(wallets, { ...reward, to: 'ben', at: 1000 });

  expect(entriesSince(readPurse(wallets, 'anna', 'gKova'), first.created)).toEqual([second]);
  expect(entriesSince(readPurse(wallets, 'anna', 'gKova'), 0)).toEqual([second, first]);
  expect(readPurse(wallets, 'anna', 'gKova').balance).toBe(2);
});
