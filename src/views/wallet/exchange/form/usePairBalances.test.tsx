import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { balanceFetchers } from '@/api/balanceApi';
import { store } from '@/store/store';
import { usePairBalances } from './usePairBalances';

test('both balances are asked for at once, and the one that stays is not asked for again', async () => {
  const unanswered = () => new Promise<number>(() => {});
  const [sKova, lKova, aKova] = (['sKova', 'lKova', 'aKova'] as const).map((kind) =>
    jest.spyOn(balanceFetchers, kind).mockImplementation(unanswered),
  );
  const { rerender } = renderHook(
    ({ to }: { to: 'lKova' | 'aKova' }) => usePairBalances({ from: 'sKova', to }),
    {
      initialProps: { to: 'lKova' },
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    },
  );
  await act(async () => {});
  expect([sKova, lKova, aKova].map((asked) => asked?.mock.calls.length)).toEqual([1, 1, 0]);
  await act(async () => rerender({ to: 'aKova' }));
  expect([sKova, lKova, aKova].map((asked) => asked?.mock.calls.length)).toEqual([1, 1, 1]);
});
