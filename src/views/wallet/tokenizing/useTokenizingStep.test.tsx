/*
 * Runs the hook inside a Provider with the store, while spies stand for the status route and the
 * balances. A fake clock lets the tests step from poll to poll. Each test queues its first answer
 * before it shows the hook, since mounting already asks once.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { balanceFetchers } from '@/api/balanceApi';
import type { TokenizingStatusData } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { store } from '@/store/store';
import { useTokenizingStep } from './useTokenizingStep';

jest.spyOn(console, 'log').mockImplementation();
const fetchStatus = jest.spyOn(tokenizingApi, 'fetchTokenizingStatus');

const wallet = { address: '0x1', state: 'WAITING', confirmed: false, code: 'A1', date: 1 } as const;
const waiting: TokenizingStatusData = { status: 'REGISTED', wallet };
const confirmed: TokenizingStatusData = { ...waiting, wallet: { ...wallet, confirmed: true } };

const show = async () => {
  const { result } = renderHook(useTokenizingStep, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Lets the first answer settle, so that a test starts with a step already loaded.
  await act(async () => {});
  return result;
};
/**
 * The async form also runs the promises between the timers, so an answer is in the state before
 * the next expectation.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  fetchStatus.mockReset();
});

test('it asks every ten seconds until the address is confirmed', async () => {
  fetchStatus.mockResolvedValueOnce(waiting).mockRejectedValueOnce(new Error('offline'));
  fetchStatus.mockResolvedValue(confirmed);
  const result = await show();
  // At 10 s the request fails and the waiting address stays; at 20 s it is confirmed, so a further
  // minute adds nothing to the three requests.
  await pass(10_000);
  expect(result.current.answer).toEqual(waiting);
  await pass(10_000);
  expect(result.current.answer).toEqual(confirmed);
  await pass(60_000);
  expect(fetchStatus).toHaveBeenCalledTimes(3);
});

test('a late answer does not bring back an address that the user has given up', async () => {
  fetchStatus.mockResolvedValueOnce(waiting);
  const result = await show();
  // Will hold the resolver of the second request, so that the test can answer it after the user's
  // own change.
  let answer = (_: TokenizingStatusData) => {};
  fetchStatus.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await pass(10_000);
  act(() => result.current.set({ status: 'START' }));
  await act(async () => answer(confirmed));
  expect(result.current.answer).toEqual({ status: 'START' });
});

test('KOVA is taken from cKova, and DORVIK from Dorvik', async () => {
  jest.spyOn(balanceFetchers, 'cKova').mockResolvedValue(500);
  jest.spyOn(balanceFetchers, 'Dorvik').mockResolvedValue(200);
  const figures = { least: 100, unit: 100 };
  const all = { KOVA: figures, DORVIK: figures };
  fetchStatus.mockResolvedValueOnce({ status: 'TOKENIZING', wallet, figures: all });
  const result = await show();
  expect(result.current.answer).toMatchObject({ balances: { KOVA: 500, DORVIK: 200 } });
});
