/*
 * Checks which balance useBalance keeps when a request and a transfer cross, and whether it then
 * counts as current.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { transferApi } from '@/api/transferApi';
import { store } from '@/store/store';
import { transferKinds } from '@/views/wallet/transfer/transferKinds';
import { useBalance } from './useBalance';

const wallet = {
  kind: transferKinds.cKova,
  session: { userId: 'alice', token: 'token' },
  schemas: [],
};

test('an answer from before a transfer does not replace the balance after it, and a failure makes that old', async () => {
  const { result } = renderHook(() => useBalance(wallet), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  jest.spyOn(transferApi.cKova, 'balance').mockResolvedValue(100);
  await act(async () => {
    // The refresh is under way when 89 is set, so its answer of 100 comes late and has to be
    // dropped.
    const late = result.current.refresh();
    result.current.set(89);
    await late;
  });
  expect(result.current).toMatchObject({ balance: 89, isCurrent: true });
  // The route would still answer 100, so 89 shows that the known balance is used.
  expect(await result.current.current()).toBe(89);

  jest.spyOn(transferApi.cKova, 'balance').mockRejectedValue(new Error('offline'));
  await act(() => result.current.refresh().catch(() => undefined));
  expect(result.current).toMatchObject({ balance: 89, isCurrent: false });
});
