import type { HistoryRow } from '@/api/contract/records';
import * as historyApi from '@/api/historyApi';
import { RequestError } from '@/api/http';
import { transferApi } from '@/api/transferApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { WALLET_HISTORY_SCHEMAS } from '@/config/walletAssetKinds';
import { realmGetAll } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { readPendingPayment } from '@/views/wallet/payment/payOnce';
import { transferKinds } from '@/views/wallet/transfer/transferKinds';
import { sendTransfer, transferAdapter } from './sendTransfer';
import { leftThisYear } from './yearlyLimit';

const wallet = {
  kind: transferKinds.sKova,
  session: { userId: 'alice', token: 'token' },
  schemas: WALLET_HISTORY_SCHEMAS,
};
const adapter = transferAdapter(wallet);
const order = { receiver: 'Bruno', amount: 0.3, memo: 'Tea' };

const transfer = jest.spyOn(transferApi.sKova, 'transfer');
/** The service's history, the newest first. */
let history: HistoryRow[];
jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
  const { timestamp } = JSON.parse(String(request?.body));
  const data = history.filter(({ created }) => created > timestamp);
  return new Response(JSON.stringify({ success: true, data }));
});
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

const made = (created: number, changes: Partial<HistoryRow> = {}): HistoryRow => ({
  ...{ type: 'transfer', amount: 0.3, memo: 'Tea', from: 'alice', to: 'bruno' },
  ...{ hash: `hash-${created}`, created },
  ...changes,
});

beforeEach(async () => {
  await emptyTables();
  await keyValueStore.removeMany(Object.values(STORAGE_KEYS));
  await keyValueStore.set(STORAGE_KEYS.SKOVA_LAST_SYNC, '1000');
  transfer.mockReset();
  history = [];
});

test('a transfer is stored before it is sent, so that it is known when the app is closed', async () => {
  history = [made(2000)];
  let noted: unknown;
  transfer.mockImplementation(async () => {
    // The app may be closed at this moment.
    noted = await readPendingPayment(adapter);
    throw new RequestError('No answer');
  });
  const pending = await sendTransfer(wallet, order, 'secret');
  expect(pending).toMatchObject(order);
  expect(noted).toEqual(pending);
  const { idempotencyKey } = pending ?? {};
  const payment = { ...order, password: 'secret', timestamp: 2000, idempotencyKey };
  expect(transfer).toHaveBeenCalledWith(wallet.session, payment);
  expect(JSON.stringify(pending)).not.toContain('secret');
  // Whoever sends an equal one means another.
  const next = await sendTransfer(wallet, order, 'secret');
  expect(next?.idempotencyKey).not.toBe(idempotencyKey);
});

test.each([
  [400, false],
  [401, false],
  [403, false],
  [408, true],
  [503, true],
])(
  'after an answer with status %d the transfer may have been made: %s',
  async (status, isPending) => {
    const data = { success: false, message: 'No' } as const;
    transfer.mockRejectedValue(new RequestError('Failed', { status, data }));
    const sent = sendTransfer(wallet, order, 'secret');
    if (isPending) expect(await sent).toMatchObject(order);
    else await expect(sent).rejects.toMatchObject({ response: { status } });
    expect((await readPendingPayment(adapter)) !== null).toBe(isPending);
  },
);

test('nothing is sent while the history can not be had', async () => {
  jest.mocked(fetch).mockRejectedValueOnce(new Error('offline'));
  await expect(sendTransfer(wallet, order, 'secret')).rejects.toThrow('No answer');
  expect(transfer).not.toHaveBeenCalled();
  expect(await readPendingPayment(adapter)).toBeNull();
});

test('a transfer that is made counts as made, even if the phone can not store its row', async () => {
  transfer.mockResolvedValue({ rows: [made(2000, { amount: Number.NaN })], yearTotal: 499_999.5 });
  expect(await sendTransfer(wallet, order, 'secret')).toBeNull();
  expect(await leftThisYear(1)).toBe(0.5);
  expect(await readPendingPayment(adapter)).toBeNull();

  // The next refresh brings the row.
  history = [made(2000)];
  transfer.mockResolvedValue({ rows: [made(3000), made(2000)], yearTotal: 1 });
  jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(new Error('full'));
  expect(await sendTransfer(wallet, order, 'secret')).toBeNull();
  const stored = await realmGetAll('SKOVA_SCHEMA');
  expect(stored?.map(({ id, created }) => [id, created])).toEqual([
    [0, 2000],
    [1, 3000],
  ]);
});

test.each(['made', 'refused'])(
  'a transfer whose answer comes late, as %s, leaves the next one pending',
  async (late) => {
    let answer = () => {};
    transfer.mockImplementationOnce(
      () =>
        new Promise((resolve, reject) => {
          const data = { success: false, message: 'This order was cancelled.' } as const;
          const refusal = new RequestError('Refused', { status: 409, data });
          answer = () => (late === 'made' ? resolve({ rows: [], yearTotal: 1 }) : reject(refusal));
        }),
    );
    const first = sendTransfer(wallet, order, 'secret').catch(() => undefined);
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(transfer).toHaveBeenCalledTimes(1);
    // Meanwhile the user has left the page, come back, heard what became of it and sent another.
    transfer.mockRejectedValueOnce(new RequestError('No answer'));
    const next = await sendTransfer(wallet, order, 'secret');
    answer();
    await first;
    expect(await readPendingPayment(adapter)).toEqual(next);
  },
);

test('what was sent last year leaves the whole limit of this one', async () => {
  const newYear = Date.UTC(2027, 0);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(newYear - 1);
  transfer.mockResolvedValue({ rows: [], yearTotal: 50_000 });
  await sendTransfer(wallet, order, 'secret');
  expect(await leftThisYear()).toBe(0);
  clock.mockReturnValue(newYear);
  expect(await leftThisYear()).toBe(50_000);
  clock.mockRestore();
});

test('a transfer stands in the history of its own coin', async () => {
  jest.spyOn(historyApi, 'fetchHistory').mockResolvedValueOnce([]);
  jest.spyOn(transferApi.Dorvik, 'transfer').mockResolvedValueOnce({ rows: [made(2000)] });
  await sendTransfer({ ...wallet, kind: transferKinds.Dorvik }, order, 'secret');
  expect(await realmGetAll('DORVIK_TX_HISTORY_SCHEMA')).toMatchObject([{ created: 2000 }]);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
});
