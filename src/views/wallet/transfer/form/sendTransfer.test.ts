/*
 * Tests sending and storing a transfer through the app's own sync and storage code, with the
 * transfer route and fetch replaced. The replaced fetch filters its history by the timestamp in
 * the request, so what a sync brings depends on the last sync time kept on the phone. Each test
 * starts with empty tables and a last sync of 1000.
 */
import { waitFor } from '@testing-library/react-native';
import type { HistoryRow } from '@/api/contract/records';
import * as historyApi from '@/api/historyApi';
import { transferApi } from '@/api/transferApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { WALLET_HISTORY_SCHEMAS } from '@/config/walletAssetKinds';
import { realmGetAll } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { transferKinds } from '@/views/wallet/transfer/transferKinds';
import { sendTransfer, storeTransfer } from './sendTransfer';
import { leftThisYear } from './yearlyLimit';

const wallet = {
  kind: transferKinds.sKova,
  session: { userId: 'alice', token: 'token' },
  schemas: WALLET_HISTORY_SCHEMAS,
};
const order = { receiver: 'Bruno', amount: 0.3, memo: 'Tea' };

const transfer = jest.spyOn(transferApi.sKova, 'transfer');
/** The service's history, the newest first. */
let history: HistoryRow[];
// With the last sync at 1000, a row made at 2000 is in the answer, and one made at 1000 would not
// be.
jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
  const { timestamp } = JSON.parse(String(request?.body));
  const data = history.filter(({ created }) => created > timestamp);
  return new Response(JSON.stringify({ success: true, data }));
});
jest.spyOn(console, 'log').mockImplementation();

const made = (created: number, changes: Partial<HistoryRow> = {}): HistoryRow => ({
  ...{ type: 'transfer', amount: 0.3, memo: 'Tea', from: 'alice', to: 'bruno' },
  ...{ hash: `hash-${created}`, created },
  ...changes,
});

beforeEach(async () => {
  await emptyTables();
  await keyValueStore.removeMany(Object.values(STORAGE_KEYS));
  // Has to follow the removal, which would take this key away too.
  await keyValueStore.set(STORAGE_KEYS.SKOVA_LAST_SYNC, '1000');
  transfer.mockReset();
  history = [];
});

test('the password leaves the phone, and is not stored on it', async () => {
  history = [made(2000)];
  let stored: string | null = null;
  // Looks at the open orders from inside the request, when the order has to be on the phone
  // already.
  transfer.mockImplementation(async () => {
    stored = await keyValueStore.get(STORAGE_KEYS.OPEN_ORDERS);
    return { success: true, data: [], yearTotal: 1 };
  });
  await sendTransfer(wallet, order, 'secret');
  await waitFor(() => expect(stored).toContain('Bruno'));
  expect(stored).not.toContain('secret');
  // The timestamp is 2000 and not 1000, since the sync before the transfer has taken in the row
  // made at 2000.
  const payment = { ...order, password: 'secret', timestamp: 2000 };
  expect(transfer).toHaveBeenCalledWith(wallet.session, payment, expect.any(String));
});

test('nothing is sent while the history can not be had', async () => {
  // The first fetch is the sync that goes before the order, so its failure leaves neither a
  // request nor an open order.
  jest.mocked(fetch).mockRejectedValueOnce(new Error('offline'));
  await expect(sendTransfer(wallet, order, 'secret')).rejects.toThrow('No answer');
  expect(transfer).not.toHaveBeenCalled();
  expect(await keyValueStore.get(STORAGE_KEYS.OPEN_ORDERS)).toBeNull();
});

test('a transfer that is made counts as made, even if the phone can not store its row', async () => {
  const now = Date.UTC(2026, 5, 1, 12);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  // NaN is what keeps the row from being stored. The yearly total is stored apart from it, so 0.5
  // is left after 499 999.5.
  const data = [made(now, { amount: Number.NaN })];
  await storeTransfer(wallet, { success: true, data, yearTotal: 499_999.5 });
  expect(await leftThisYear(1)).toBe(0.5);
  clock.mockRestore();

  // The next answer brings the row.
  const rows = [made(now + 1), made(now)];
  await storeTransfer(wallet, { success: true, data: rows, yearTotal: 1 });
  const stored = await realmGetAll('SKOVA_SCHEMA');
  // The answer has the newest row first, but the ids follow the time: the older row gets 0.
  expect(stored?.map(({ id, created }) => [id, created])).toEqual([
    [0, now],
    [1, now + 1],
  ]);
});

test.each(['with its answer', 'without one'])(
  'a transfer stands in the history of its own coin, %s',
  async (way) => {
    const rows = [made(2000)];
    const isLost = way === 'without one';
    // Without an answer the rows come from a sync, so its history call is replaced. With one, they
    // lie under data.rows and not in data itself.
    if (isLost) jest.spyOn(historyApi, 'fetchHistory').mockResolvedValueOnce(rows);
    const answer = isLost ? undefined : { success: true, data: { rows } };
    await storeTransfer({ ...wallet, kind: transferKinds.Dorvik }, answer);
    expect(await realmGetAll('DORVIK_TX_HISTORY_SCHEMA')).toMatchObject([{ created: 2000 }]);
    expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
  },
);
