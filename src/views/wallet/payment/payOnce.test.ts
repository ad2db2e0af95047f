import { keyValueStore } from '@/helpers/keyValueStore';
import { readOpenPayment } from './payOnce';

const book = {
  session: { userId: 'anna1', token: 'pass' },
  schemas: [],
  openKey: 'open',
  paidWith: () => 0,
  isRowOf: () => true,
};

test('a payment that an earlier version of the app has left can still be waited for', async () => {
  expect(await readOpenPayment(book)).toBeNull();
  await keyValueStore.set('open', JSON.stringify({ amount: 5, since: 3 }));
  expect(await readOpenPayment(book)).toEqual({ amount: 5, since: 3, sentAt: expect.any(Number) });
  await keyValueStore.set('open', JSON.stringify({ amount: 5, since: 3, sentAt: 7 }));
  expect(await readOpenPayment(book)).toEqual({ amount: 5, since: 3, sentAt: 7 });
});
