import { act, renderHook } from '@testing-library/react-native';
import * as orders from '@/api/cancelOrder';
import { RequestError } from '@/api/http';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { PaymentAdapter } from './payOnce';
import { usePendingPayment } from './usePendingPayment';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
const cancelOrder = jest.spyOn(orders, 'cancelOrder');
jest.spyOn(console, 'log').mockImplementation();

const adapter: PaymentAdapter<{ amount: number }> = {
  session: { userId: 'anna1', token: 'pass' },
  schemas: [],
  pendingKey: 'open',
  paidWith: () => 0,
};
const payment = { amount: 5, idempotencyKey: 'first' };

/** Second by second, since each step of the hook sets the timers of the next. */
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
}

/** Opens the page of a user whose payment has got no answer. */
async function open() {
  const onFound = jest.fn();
  const onSettled = jest.fn();
  const onFailure = jest.fn();
  const { result, unmount } = renderHook(() =>
    usePendingPayment(adapter, { onFound, onSettled, onFailure }),
  );
  await pass(1);
  return { onFound, onSettled, onFailure, result, leave: unmount };
}

/** An answer that comes when the test wants it. */
function slowAnswer() {
  let answer = (_: { isMade: boolean }) => {};
  cancelOrder.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  return (isMade: boolean) => answer({ isMade });
}

beforeEach(async () => {
  jest.useFakeTimers();
  cancelOrder.mockReset();
  await keyValueStore.set('open', JSON.stringify(payment));
});

test.each([true, false])(
  'whether the payment was made (%s) is told once the services can be asked',
  async (isMade) => {
    cancelOrder.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ isMade });
    const { onFound, onSettled, result } = await open();
    expect(onFound).toHaveBeenCalledWith(payment);
    expect(result.current.isPending).toBe(true);
    expect(onSettled).not.toHaveBeenCalled();
    await pass(6);
    expect(onSettled).toHaveBeenCalledWith(isMade, payment);
    expect(cancelOrder).toHaveBeenLastCalledWith(adapter.session, 'first');
    expect(result.current.isPending).toBe(false);
    expect(await keyValueStore.get('open')).toBeNull();
  },
);

test('the end of the session is told once, since the page can’t find out more', async () => {
  const said = { status: 401, data: { success: false as const, message: 'Ended' } };
  const ended = new RequestError('Ended', said);
  cancelOrder.mockRejectedValueOnce(new Error('offline')).mockRejectedValue(ended);
  const { onFailure } = await open();
  expect(onFailure).not.toHaveBeenCalled();
  await pass(20);
  expect(onFailure.mock.calls).toEqual([[ended]]);
});

test('a slow check is the only one, so that the payment is settled once', async () => {
  const answer = slowAnswer();
  const { onSettled } = await open();
  await pass(20);
  answer(true);
  await pass(20);
  expect(cancelOrder).toHaveBeenCalledTimes(1);
  expect(onSettled).toHaveBeenCalledTimes(1);
});

test('a user who has left the page is told when it opens again', async () => {
  const answer = slowAnswer();
  const first = await open();
  first.leave();
  answer(true);
  await pass(1);
  expect(first.onSettled).not.toHaveBeenCalled();

  cancelOrder.mockResolvedValueOnce({ isMade: true });
  expect((await open()).onSettled).toHaveBeenCalledWith(true, payment);
});

test('a payment that an early version of the app has left, without a key, locks nothing', async () => {
  await keyValueStore.set('open', JSON.stringify({ amount: 5, since: 3 }));
  const { onFound, result } = await open();
  expect(onFound).not.toHaveBeenCalled();
  expect(result.current.isPending).toBe(false);
});
