import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import type { InvitedEntry } from '@/api/contract/records';
import { emptyTables } from '@/database/userTables';
import { HOUR_MS } from '@/rules/dates';
import { notifyActionListeners } from '@/store/actionListeners';
import { rootReducer } from '@/store/rootReducer';
import { accountActions } from '@/store/slices/account';
import { viewTable } from '@/store/slices/view';
import { useInvitedList } from './useInvitedList';

const friend = { userId: 'ben', amount: 7, verified: true, stopped: false };

async function open() {
  const store = createStore(rootReducer, applyMiddleware(notifyActionListeners));
  store.dispatch(accountActions.updateAccount({ userId: 'ann', token: 'x', isNonKycUser: false }));
  const { result } = renderHook(useInvitedList, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {});
  const send = (action: Parameters<typeof store.dispatch>[0]) =>
    act(async () => {
      store.dispatch(action);
    });
  return {
    result,
    view: () => store.getState().view,
    toast: () => store.getState().messageToast.message,
    answer: (data: InvitedEntry[]) =>
      send(
        viewTable.successGetInvitedList({
          status: 200,
          data: { success: true, me: { start: 0 }, data },
        }),
      ),
    fail: (status?: number) =>
      send(
        viewTable.errorGetInvitedList({
          err: status ? { status, data: { success: false, message: 'Not now.' } } : undefined,
        }),
      ),
  };
}

test('asks for the first list, shows the amounts in it, and says when a refresh empties it', async () => {
  const page = await open();
  await waitFor(() => expect(page.view().fthDataInvited).toBe(true));
  // Not known yet is something else than none.
  expect(page.result.current.list).toBeUndefined();

  await page.answer([{ ...friend, start: Date.now() - 45 * HOUR_MS }]);
  await waitFor(() => expect(page.result.current.list?.[0]?.amount).toBe(7));

  act(() => void page.result.current.refresh());
  await act(async () => {});
  expect(page.result.current.cooldownSeconds).toBeGreaterThan(0);
  await page.answer([]);
  await waitFor(() => expect(page.result.current.list).toEqual([]));
  expect(page.toast()).toBe('No data found');

  // The next run of the app shows the stored list, and asks whether it still holds.
  const later = await open();
  await waitFor(() => expect(later.view().fthDataInvited).toBe(true));
  expect(later.result.current.list).toEqual([]);
  await later.answer([{ ...friend, start: Date.now() }]);
  await waitFor(() => expect(later.result.current.list).toHaveLength(1));
});

test('a failure is told, and only an unanswered one lets the user refresh again at once', async () => {
  await emptyTables();
  const page = await open();
  const refresh = () => act(async () => void page.result.current.refresh());
  await refresh();
  await page.fail(403);
  expect(page.toast()).toBe('Not now.');
  expect(page.result.current).toMatchObject({ list: undefined, failure: 'Not now.' });
  expect(page.result.current.cooldownSeconds).toBeGreaterThan(0);

  await refresh();
  await page.fail(503);
  expect(page.toast()).toMatch(/maintenance/);

  await refresh();
  await page.fail();
  expect(page.toast()).toMatch(/network/);
  expect(page.result.current.cooldownSeconds).toBe(0);
});
