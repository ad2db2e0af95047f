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

test.each([
  ['whose connection broke at once', 0, 5],
  ['that was sent 30 seconds before the connection came back', 30, 30],
  ['that was left from yesterday', 86_400, 5],
])('a payment %s counts as not made once it can’t arrive any more', async (_, away, seconds) => {
  jest.useFakeTimers();
  check.mockResolvedValue(false);
  const onSettled = jest.fn();
  const { result } = renderHook(() =>
    usePendingPayment(adapter, { onFound: jest.fn(), onSettled, onFailure: jest.fn() }),
  );
  const payment = { amount: 5, since: 0, sentAt: Date.now() - away * SECOND };
  act(() => result.current.watch(payment));
  await act(() => jest.advanceTimersByTimeAsync((seconds - 1) * SECOND));
  expect(onSettled).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(2 * SECOND));
  expect(onSettled).toHaveBeenCalledWith(false, payment);
});
