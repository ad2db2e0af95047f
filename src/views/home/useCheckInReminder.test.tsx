import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { realmUpsert } from '@/database/realmStore';
import { DAY_MS, HOUR_MS } from '@/rules/dates';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { useCheckInReminder } from './useCheckInReminder';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/platform/systemVersion', () => ({ releaseNumber: () => 14 }));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('each day in UTC brings one reminder, also while the page is open', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-04T20:00:00Z') });
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}));
  store.dispatch(accountActions.updateAccount({ userId: 'anna1', isNonKycUser: false }));
  const data = { '2026-03-04': { selectedColor: '#3CE0B4' } };
  const attendance = { success: true, data, enabled: false };
  await realmUpsert('ATTENDANCE_SCHEMA', { id: 1, data: JSON.stringify(attendance) });
  const open = () =>
    renderHook(useCheckInReminder, {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });

  const first = open();
  await pass(4 * HOUR_MS);
  expect(first.result.current).toBeUndefined();
  // Around midnight nobody can check in.
  await pass(3 * 60_000);
  expect(first.result.current).toBe('2026-03-05');
  first.unmount();

  const next = open();
  await pass(HOUR_MS);
  expect(next.result.current).toBeUndefined();
  await pass(DAY_MS);
  expect(next.result.current).toBe('2026-03-06');
});
