import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { balanceFetchers } from '@/api/balanceApi';
import type { ExchangeKind, Pair } from '@/rules/exchangePairs';
import { store } from '@/store/store';
import { usePairBalances } from './usePairBalances';

const listen = jest.spyOn(AppState, 'addEventListener');

test('both balances are asked for at once, and a known one only after a refusal or in another visit', async () => {
  const asked: ExchangeKind[] = [];
  let balance = 5;
  for (const kind of ['sKova', 'lKova', 'aKova'] as const) {
    jest.spyOn(balanceFetchers, kind).mockImplementation(async () => {
      asked.push(kind);
      return balance;
    });
  }
  const { result, rerender } = renderHook((pair: Pair<ExchangeKind>) => usePairBalances(pair), {
    initialProps: { from: 'sKova', to: 'lKova' },
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const choose = async (from: ExchangeKind, to: ExchangeKind) => {
    await act(async () => rerender({ from, to }));
    return asked.splice(0);
  };
  expect(await choose('sKova', 'lKova')).toEqual(['sKova', 'lKova']);
  expect(await choose('aKova', 'sKova')).toEqual(['aKova']);
  act(() => result.current.set({ from: 2, to: 8 }));
  expect(await choose('sKova', 'lKova')).toEqual([]);
  expect(result.current).toMatchObject({ from: { balance: 8 }, to: { balance: 5 } });

  balance = 1;
  await act(async () => result.current.reload());
  expect(await choose('aKova', 'sKova')).toEqual(['sKova', 'lKova', 'aKova']);
  expect(result.current).toMatchObject({ from: { balance: 1 }, to: { balance: 1 } });

  const switchTo = (currentState: 'active' | 'background') =>
    act(async () => {
      Object.assign(AppState, { currentState });
      for (const [, tell] of listen.mock.calls) tell(currentState);
    });
  await switchTo('background');
  // An exchange ends while the user is in another app.
  await act(async () => result.current.set({ from: 2, to: 8 }));
  asked.length = 0;
  await switchTo('active');
  expect(asked).toEqual(['aKova', 'sKova']);
});
