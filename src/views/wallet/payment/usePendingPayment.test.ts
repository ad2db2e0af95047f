import { act, renderHook } from '@testing-library/react-native';
import { isPaymentMade, type PaymentAdapter } from './payOnce';
import { usePendingPayment } from './usePendingPayment';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('./payOnce', () => ({
  readPendingPayment: async () => null,
  clearPendingPayment: async () => undefined,
  isPaymentMade: jest.fn(),
}));
const check = jest.mocked(isPaymentMade);

const adapter: PaymentAdapter<{ amount: number }> = {
  session: { userId: 'anna1', token: 'pass' },
  schemas: [],
  pendingKey: 'open',
  paidWith: () => 0,
  isRowOf: () => true,
};

const SECOND = 1000;

function open() {
  jest.useFakeTimers();
  check.mockResolvedValue(false);
  const onSettled = jest.fn();
  const { result } = renderHook(() =>
    usePendingPayment(adapter, { onFound: jest.fn(), onSettled, onFailure: jest.fn() }),
  );
  return {
    onSettled,
    result,
    /** Sends a payment whose answer is lost. */
    async lose(away: number) {
      const sentAt = Date.now() - away * SECOND;
      const payment = { amount: 5, since: 0, sentAt, idempotencyKey: 'first' };
      await act(() => result.current.pay(async () => payment));
      return payment;
    },
    /** Second by second, since each step of the hook sets the timers of the next. */
    async pass(seconds: number) {
      for (let second = 0; second < seconds; second += 1) {
        await act(() => jest.advanceTimersByTimeAsync(SECOND));
      }
    },
  };
}

test.each([
  ['whose connection broke at once', 0, 5],
  ['that was sent 30 seconds before the connection came back', 30, 30],
  ['that was left from yesterday', 86_400, 5],
])('a payment %s counts as not made once it can’t arrive any more', async (_, away, seconds) => {
  const { onSettled, lose, pass } = open();
  const payment = await lose(away);
  await pass(seconds - 1);
  expect(onSettled).not.toHaveBeenCalled();
  await pass(2);
  expect(onSettled).toHaveBeenCalledWith(false, payment);
});

test('the next payment gets as much time to arrive as the first', async () => {
  const { onSettled, lose, pass } = open();
  await lose(0);
  await pass(60);
  expect(onSettled).toHaveBeenCalledTimes(1);
  const next = await lose(0);
  await pass(4);
  expect(onSettled).toHaveBeenCalledTimes(1);
  await pass(2);
  expect(onSettled).toHaveBeenLastCalledWith(false, next);
});

test('a slow check is the only one, so that the payment is settled once', async () => {
  const { onSettled, lose, pass } = open();
  let answer = (_: boolean) => {};
  const slow = new Promise<boolean>((resolve) => {
    answer = resolve;
  });
  check.mockReturnValueOnce(slow);
  await lose(0);
  await pass(20);
  expect(onSettled).not.toHaveBeenCalled();
  answer(true);
  await pass(20);
  expect(onSettled).toHaveBeenCalledTimes(1);
});

test('a payment that was not made keeps its key until it is', async () => {
  const { result, lose, pass } = open();
  const sent: unknown[] = [];
  const pay = (answer: null | Error) =>
    act(() =>
      result.current
        .pay(async (lastTry) => {
          sent.push(lastTry?.idempotencyKey);
          if (answer) throw answer;
          return answer;
        })
        .catch(() => undefined),
    );
  await lose(0);
  await pass(10);
  await pay(new Error('A wrong password'));
  await pay(null);
  await pay(null);

  // The history shows that this one was made.
  check.mockResolvedValue(true);
  await lose(0);
  await pass(1);
  await pay(null);
  expect(sent).toEqual(['first', 'first', undefined, undefined]);
});
