import { keyValueStore } from '@/helpers/keyValueStore';
import { readPendingPayment } from './payOnce';

const adapter = {
  session: { userId: 'anna1', token: 'pass' },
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
  });
  await keyValueStore.set('open', JSON.stringify({ amount: 5, since: 3, sentAt: 7 }));
  expect(await readPendingPayment(adapter)).toEqual({ amount: 5, since: 3, sentAt: 7 });
});
