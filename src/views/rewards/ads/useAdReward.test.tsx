import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { claimAdReward, fetchAdCount } from '@/api/adRewardApi';
import { rootReducer } from '@/store/rootReducer';
import { useAdReward } from './useAdReward';

jest.mock('@/api/adRewardApi');

test('a double press claims one reward, although there are enough advertisements for two', async () => {
  jest.mocked(fetchAdCount).mockResolvedValue(24);
  jest.mocked(claimAdReward).mockResolvedValue({ count: 12, reward: 5 });
  const store = createStore(rootReducer);
  const { result } = renderHook(useAdReward, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.watched).toBe(24));

  await act(async () => {
    result.current.claim();
    result.current.claim();
  });
  await waitFor(() => expect(result.current.showsResult).toBe(true));
  expect(claimAdReward).toHaveBeenCalledTimes(1);
  expect(result.current.watched).toBe(12);
});
