/*
 * Checks the cache of balances with faked zibu requests: when an answer is reused, dropped or
 * asked for again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { balanceFetchers } from '@/api/balanceApi';
import { useBalances } from './useBalances';

const fetching = jest.spyOn(balanceFetchers, 'zibu');

const store = jest.fn();
const render = () => renderHook(() => useBalances({ userId: 'alice', token: 't' }, store)).result;

test('an answer from before a payment does not replace the balance after it', async () => {
  const result = render();
  fetching.mockResolvedValueOnce(100);
  await act(async () => {
    // This request is still open when `set` replaces it in the cache. Its 100 reaches the caller,
    // but neither `shown` nor `store`.
    const late = result.current.current('zibu');
    result.current.set('zibu', 90);
    await late;
  });
  expect(result.current.shown).toEqual({ zibu: 90 });
  expect(store.mock.calls).toEqual([['zibu', 90]]);
});

test('a balance is requested once, and again after a failure or when it is stale', async () => {
  const result = render();
  const ask = () => act(() => result.current.current('zibu'));
  fetching.mockRejectedValueOnce(new Error('No answer'));
  await expect(ask()).rejects.toThrow('No answer');
  fetching.mockResolvedValueOnce(5).mockResolvedValueOnce(6);
  // The second call shares the first one's answer. A new request would have returned 6.
  expect([await ask(), await ask()]).toEqual([5, 5]);
  // This empties the cache, so the next call has to send a request.
  result.current.expire();
  expect(await ask()).toBe(6);
  expect(result.current.shown).toEqual({ zibu: 6 });
});
