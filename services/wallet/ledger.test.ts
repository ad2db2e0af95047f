import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { ASSET_KINDS } from '@/api/contract/records';
import { oneTimeValue } from '@/rules/oneTimeValue';
import type { ServiceState, Wallets } from '../state';
import { newFolder } from '../testing/newFolder';
import { startWithApi } from '../testing/testApi';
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

test('whatever happens to the money of a kind, all purses together hold the same', async () => {
  const now = Date.UTC(2026, 5, 1, 12);
  const dataFile = join(await newFolder(), 'data.json');
  const { server, api, sessionOf, envelopeWithAppName } = await startWithApi({ now, dataFile });
  /** What all users and the issuers hold together, of each kind. */
  const sums = async () => {
    const { wallets }: ServiceState = JSON.parse(await readFile(dataFile, 'utf8'));
    return ASSET_KINDS.map((kind) =>
      Object.values(wallets).reduce((sum, purses) => sum + (purses[kind]?.balance ?? 0), 0),
    );
  };

  const { transferApi } = await import('@/api/transferApi');
  const alice = await sessionOf('alice');
  const payment = { receiver: 'bruno', amount: 12.345678, memo: 'Tea', timestamp: 0 };
  await transferApi.cKova.transfer(alice, { ...payment, password: 'alice2026' }, 'tea');
  expect(new Set(await sums())).toEqual(new Set([0]));
  await api.exchangeByKindA('lKova', await envelopeWithAppName({ ...alice, amount: 100 }));
  await api.deleteAccount('alice', alice.token, oneTimeValue('alice', now), 'alice2026');
  expect(new Set(await sums())).toEqual(new Set([0]));
  await server.close();
});
