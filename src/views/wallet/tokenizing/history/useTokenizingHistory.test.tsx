import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { TokenizingHistoryRow } from '@/api/contract/tokenizingRoutes';
import { RequestError } from '@/api/http';
import { tokenizingApi } from '@/api/tokenizingApi';
import { store } from '@/store/store';
import { useTokenizingHistory } from './useTokenizingHistory';

jest.spyOn(console, 'log').mockImplementation();
const fetchHistory = jest
  .spyOn(tokenizingApi, 'fetchTokenizingHistory')
  .mockRejectedValue(new RequestError('No answer'));

const row = (amount: number): TokenizingHistoryRow => ({
  rowDate: amount,
  address: '0x1',
  amount,
  feeAmount: 3,
  closingAmount: amount - 3,
  status: 'SENT',
  txId: '0x2',
});

const open = async () => {
  const { result } = renderHook(useTokenizingHistory, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {});
  return result;
};

test('each coin keeps its last list, also when the service refuses and on the next visit', async () => {
  const first = await open();
  expect(first.current.knowledge).toEqual({
    isKnown: false,
    failure: expect.stringMatching(/network/),
  });
  fetchHistory.mockResolvedValueOnce([row(100)]);
  await act(async () => first.current.showNew('DORVIK'));
  expect(first.current).toMatchObject({ coin: 'DORVIK', rows: [row(100)], cooldownSeconds: 0 });

  const data = { success: false, message: 'Not now.' } as const;
  fetchHistory.mockRejectedValueOnce(new RequestError('Refused', { status: 403, data }));
  await act(async () => first.current.refresh());
  expect(first.current.rows).toEqual([row(100)]);
  expect(store.getState().messageToast.message).toBe('Not now.');

  const next = await open();
  expect(next.current).toMatchObject({ coin: 'KOVA', rows: undefined });
  act(() => next.current.choose('DORVIK'));
  expect(next.current.rows).toEqual([row(100)]);
  expect(next.current.cooldownSeconds).toBeGreaterThan(0);

  fetchHistory.mockImplementation(async (coin) => [row(coin === 'DORVIK' ? 200 : 300)]);
  const later = await open();
  expect(later.current.rows).toEqual([row(300)]);
});

test('a list from before a new request isn’t told as empty when the next one fails', async () => {
  fetchHistory.mockResolvedValueOnce([]).mockResolvedValueOnce([]);
  const history = await open();
  expect(history.current.knowledge.isKnown).toBe(true);
  fetchHistory.mockRejectedValueOnce(new RequestError('No answer'));
  await act(async () => history.current.showNew('KOVA'));
  expect(history.current.knowledge).toEqual({
    isKnown: false,
    failure: expect.stringMatching(/network/),
  });
});
