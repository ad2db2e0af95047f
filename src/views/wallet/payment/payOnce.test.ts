import type { HistoryRow } from '@/api/contract/records';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { exchangeAdapter } from '@/views/wallet/exchange/form/sendExchange';
import { tokenRequestAdapter } from '@/views/wallet/tokenizing/amount/sendTokenRequest';
import { readPendingPayment } from './payOnce';

const session = { userId: 'anna1', token: 'pass' };

const adapter = {
  session,
  schemas: [],
  pendingKey: 'open',
  paidWith: () => 0,
  isRowOf: () => true,
};

test('a payment that an earlier version of the app has left can still be waited for', async () => {
  expect(await readPendingPayment(adapter)).toBeNull();
  await keyValueStore.set('open', JSON.stringify({ amount: 5, since: 3 }));
  expect(await readPendingPayment(adapter)).toEqual({
    amount: 5,
    since: 3,
    sentAt: expect.any(Number),
    idempotencyKey: expect.any(String),
  });
  const whole = { amount: 5, since: 3, sentAt: 7, idempotencyKey: 'first' };
  await keyValueStore.set('open', JSON.stringify(whole));
  expect(await readPendingPayment(adapter)).toEqual(whole);
});

test.each<[string, isRowOf: (row: HistoryRow) => boolean, own: Partial<HistoryRow>]>([
  [
    'an exchange',
    (row) => exchangeAdapter(session, []).isRowOf(row, { from: 'gKova', to: 'zibu', amount: 100 }),
    { amount: 100, memo: 'To zibu' },
  ],
  [
    'a request for tokens',
    (row) => tokenRequestAdapter(session, []).isRowOf(row, { coin: 'KOVA', amount: 100 }),
    // The fee has a row of its own.
    { amount: 97, memo: 'Tokenizing' },
  ],
])('no other row of the history is taken for %s', (_, isRowOf, own) => {
  const row = { type: 'exchange', from: 'anna1', to: 'velmora', hash: 'a', created: 1, amount: 0 };
  expect(isRowOf({ ...row, ...own })).toBe(true);
  for (const other of [{ type: 'fee' }, { amount: 99 }, { memo: 'To cKova' }]) {
    expect(isRowOf({ ...row, ...own, ...other })).toBe(false);
  }
});
