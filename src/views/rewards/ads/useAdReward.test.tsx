/*
 * Tests the claims of useAdReward against a real reducer and a mocked service. They cover a double
 * press and the reuse of the idempotency key.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { claimAdReward, fetchAdCount } from '@/api/adRewardApi';
import { RequestError } from '@/api/http';
import { rootReducer } from '@/store/rootReducer';
import { useAdReward } from './useAdReward';

// Without a factory, Jest replaces the module's functions with mocks, so each test sets the
// answers it needs.
jest.mock('@/api/adRewardApi');

async function open() {
  jest.mocked(fetchAdCount).mockResolvedValue(24);
  const store = createStore(rootReducer);
  const { result } = renderHook(useAdReward, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Waits for the first fetch, so that its count cannot overwrite that of a later claim.
  await waitFor(() => expect(result.current.watched).toBe(24));
  return result;
}

test('a double press claims one reward, although there are enough advertisements for two', async () => {
  jest.mocked(claimAdReward).mockResolvedValue({ count: 12, reward: 5 });
  const result = await open();
  // Both presses fall into one act, so the second comes before the first has been answered.
  await act(async () => {
    result.current.claim();
    result.current.claim();
  });
  await waitFor(() => expect(result.current.showsResult).toBe(true));
  expect(claimAdReward).toHaveBeenCalledTimes(1);
  expect(result.current.watched).toBe(12);
});

test('after a lost answer the next press claims the same reward, and after a refusal another one', async () => {
  jest.useFakeTimers();
  const data = { success: false, message: 'Not now.' } as const;
  jest
    .mocked(claimAdReward)
    .mockRejectedValueOnce(new RequestError('No answer'))
    .mockRejectedValue(new RequestError('Refused', { status: 409, data }));
  const result = await open();
  for (let press = 0; press < 3; press += 1) {
    act(() => result.current.claim());
    // 2000 ms outlast the waits of 1200 and 100 ms after a failure, so the next press is not
    // ignored as a double one.
    await act(() => jest.advanceTimersByTimeAsync(2000));
  }
  // The key is the third argument of each call.
  const [lost, refused, last] = jest.mocked(claimAdReward).mock.calls.map(([, , key]) => key);
  expect(refused).toBe(lost);
  expect(last).not.toBe(lost);
});
