import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { trelpingApi } from '@/api/trelpingApi';
import { realmUpsert } from '@/database/realmStore';
import { DAY_MS } from '@/rules/dates';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { useTrelpings } from './useTrelpings';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('the button opens while the page is open', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(trelpingApi, 'newest').mockResolvedValue(undefined);
  store.dispatch(accountActions.updateAccount({ userId: 'anna1', isNonKycUser: false }));
  const done = Date.now() - 7 * DAY_MS + 60_000;
  await realmUpsert('TRELPING_SCHEMA_NEW', { id: 1, trelpingTimestamp: done, endTimestamp: done });

  const { result } = renderHook(useTrelpings, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.button.isOpen).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current.button.isOpen).toBe(true);
});
