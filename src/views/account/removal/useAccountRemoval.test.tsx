import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { realmGetAll, realmUpsert } from '@/database/realmStore';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { accountActions } from '@/store/actionCreators';
import { rootReducer } from '@/store/rootReducer';
import { useAccountRemoval } from './useAccountRemoval';

const request = jest.spyOn(globalThis, 'fetch');

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 1, 12), doNotFake: ['setTimeout', 'setInterval'] });
  jest.spyOn(console, 'log').mockImplementation();
  request.mockReset().mockRejectedValue(new TypeError('Network request failed'));
});

/** Anna answers the question, and types her password. */
async function removeAccount() {
  const anna = { userId: 'anna', token: 'x' };
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(anna) });
  const store = createStore(rootReducer);
  store.dispatch(accountActions.updateAccount(anna));
  const { result } = renderHook(useAccountRemoval, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => result.current.ask());
  act(() => store.getState().popup.buttons?.confirm.onPress?.());
  act(() => result.current.dialog.setKeyInput('secret123'));
  await act(async () => result.current.dialog.buttons.confirm.onPress?.());
  await waitFor(() => expect(result.current.busy).toBe(false));
  return store.getState();
}

test('whoever has removed the account is signed out, even if the phone can’t delete its data', async () => {
  request.mockResolvedValue(Response.json({ success: true }));
  jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(new Error('The disk is full'));
  const { account, splash } = await removeAccount();
  expect(request.mock.lastCall?.[1]?.body).toMatch('"password":"secret123"');
  expect(splash.isAuth).toBe(true);
  expect(account.userId).toBeUndefined();
});

const no = (message?: string) => Response.json({ success: false, message });

test.each([
  ['a removal', true, [Response.json({ success: true })]],
  ['a removal whose answer was lost', true, [undefined, no()]],
  ['a refusal', false, [no('incorest_pass')]],
  ['a lost answer, while the account exists', false, [undefined, Response.json({ success: true })]],
  ['a lost answer, if the service fails to look', false, [undefined, no('Out of order')]],
])('after %s, the phone has forgotten the user: %s', async (_, isGone, answers) => {
  for (const answer of answers) {
    if (answer) request.mockResolvedValueOnce(answer);
    else request.mockRejectedValueOnce(new TypeError('Network request failed'));
  }
  const { account, messageToast } = await removeAccount();
  expect(account.userId).toBe(isGone ? undefined : 'anna');
  expect(messageToast.visible).toBe(!isGone);
  // With the record, the next start would sign the user in.
  expect(await realmGetAll('USER_SCHEMA')).toHaveLength(isGone ? 0 : 1);
});
