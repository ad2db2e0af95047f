/*
 * Checks which history's sync point goes out with an exchange. Beside sKova it is that of the
 * other coin, otherwise that of the coin given, and with cKova there is none.
 */
import { exchangeApi } from '@/api/exchangeApi';
import * as historyApi from '@/api/historyApi';
import {
  assetKindIndex,
  WALLET_HISTORY_SCHEMAS,
  WALLET_SYNC_KEYS,
} from '@/config/walletAssetKinds';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { ExchangeKind } from '@/rules/exchangePairs';
import { sendExchange } from './sendExchange';

const session = { userId: 'anna1', token: 'pass' };

test.each<[ExchangeKind, ExchangeKind, told: ExchangeKind | 'none']>([
  ['sKova', 'lKova', 'lKova'],
  ['aKova', 'sKova', 'aKova'],
  ['gKova', 'zibu', 'gKova'],
  ['zibu', 'gKova', 'zibu'],
  ['sKova', 'cKova', 'none'],
  ['cKova', 'gKova', 'none'],
])('an exchange of %s for %s sends the sync point of %s', async (from, to, told) => {
  jest.spyOn(historyApi, 'fetchHistory').mockResolvedValue([]);
  const exchange = jest.spyOn(exchangeApi, 'exchange').mockResolvedValue({ success: true });
  // Every key stores its own index, so the value that is sent tells which history it was read
  // from.
  for (const [index, key] of WALLET_SYNC_KEYS.entries()) await keyValueStore.set(key, `${index}`);

  await sendExchange(session, WALLET_HISTORY_SCHEMAS, { from, to, amount: 12.75 });
  // Spreading `false` adds no field, so for 'none' the expected request has no `lastSync`.
  const lastSync = told !== 'none' && { lastSync: `${assetKindIndex(told)}` };
  // The last argument is the key that `placeOrder` hands over, of which just the type is checked.
  expect(exchange).toHaveBeenCalledWith(
    { from, to },
    { ...session, amount: 12.75, ...lastSync },
    expect.any(String),
  );
});
