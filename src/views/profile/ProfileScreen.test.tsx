/*
 * Tests the profile screen with the real store and a real navigator, while fetch and the file
 * system are replaced. Unless a test says otherwise, each request fails as if there were no
 * connection. The first tests cover the password button, the refresh and the deletion of an
 * account. The group at the end covers the request for new keys, and each of its tests begins with
 * the password prompt already open.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UserRecord } from '@/api/contract/records';
import type { Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmUpsert } from '@/database/realmStore';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { switchLanguage } from '@/locales/switchLanguage';
import { accountActions, toastActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import ProfileScreen from './ProfileScreen';

jest.mock('@/platform/files');

/**
 * A verified user with an email address, for whom the password button is enabled.
 */
const VERIFIED = { isNonKycUser: false, email: 'anna@velmora.example' };
const Stack = createNativeStackNavigator<Routes>();
const ask = jest.spyOn(globalThis, 'fetch');

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  // The reset drops the calls and answers of the test before. A TypeError is what fetch itself
  // rejects with when the network fails.
  ask.mockReset().mockRejectedValue(new TypeError('No connection'));
  store.dispatch(accountActions.removeAccount());
  store.dispatch(toastActions.updateToast({ message: '' }));
});

async function visit(user: Partial<UserRecord>) {
  // The given fields come last, so a test can replace the default ID and token as well.
  store.dispatch(accountActions.updateAccount({ userId: 'anna1', token: 'pass', ...user }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Profile" component={ProfileScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
}

/**
 * Waits until the button is there, because some of them appear only after an earlier press has
 * been dealt with.
 */
const press = async (name: string) =>
  act(async () => fireEvent.press(await screen.findByRole('button', { name })));

// The missing address closes the button for a verified user only: a new user without one can still
// press it.
test.each([
  ['a new user without an address', { isNonKycUser: true }, true],
  ['a verified user without an address', { isNonKycUser: false }, false],
  ['a verified user', VERIFIED, true],
])('whether the password can be changed: %s', async (_, user, isOpen) => {
  await visit(user);
  const button = expect(screen.getByRole('button', { name: 'Password' }));
  if (isOpen) button.toBeEnabled();
  else button.toBeDisabled();
});

test('a refresh without a connection tells so, and can be repeated at once', async () => {
  await visit(VERIFIED);
  // The toast is emptied before each press, so the second message can't be the one left over from
  // the first. That it comes at all shows that the failed refresh doesn't block the next.
  for (const _ of ['first', 'again']) {
    store.dispatch(toastActions.updateToast({ message: '' }));
    await press('Update');
    await waitFor(() => expect(store.getState().messageToast.message).toMatch('network'));
  }
});

test('the last question before an account is deleted is in the language of the app', async () => {
  await switchLanguage('de');
  await visit(VERIFIED);
  await press('Konto löschen');
  // The popup isn't drawn by this tree, so its confirm button is called through the store.
  act(() => store.getState().popup.buttons?.confirm.onPress?.());
  expect(screen.getByRole('header', { name: 'Konto löschen' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Löschen' })).toBeOnTheScreen();
  // The language is shared by the whole file, and the tests below look for English names.
  await act(() => switchLanguage('en'));
});

describe('new keys', () => {
  // Other calls to fetch are left out, so that only the requests for new keys are counted.
  const requests = () =>
    ask.mock.calls.filter(([address]) => String(address).endsWith('/re-issue'));
  const openPrompt = async () => {
    await press('New key file');
    await press('Confirm');
    await screen.findByTestId('passwordPrompt');
  };
  // To print the whole field at each try would take longer than the window needs to fade.
  const seeNoPrompt = () =>
    waitFor(() => expect(Boolean(screen.queryByTestId('passwordPrompt'))).toBe(false));
  const submit = async (password: string) => {
    fireEvent.changeText(screen.getByTestId('passwordPrompt'), password);
    await press('Submit');
  };

  // Runs after the outer beforeEach, which has removed the account and cut the connection. The
  // flag and the database record must be in place before the visit, as the screen is drawn there.
  beforeEach(async () => {
    await keyValueStore.set(STORAGE_KEYS.PASSWORD_SET_FLAG, 'true');
    const user = { userId: 'anna1', ...VERIFIED };
    await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(user) });
    await visit(VERIFIED);
    await openPrompt();
  });

  // "secret123" has 9 characters and would pass the limits of 8 and 30. The message about the
  // length after reopening therefore proves that the cancelled entry is gone, and the empty list
  // that nothing was sent.
  test('need the password each time that they are asked for', async () => {
    fireEvent.changeText(screen.getByTestId('passwordPrompt'), 'secret123');
    await press('Cancel');
    // Otherwise the next press would meet the prompt that fades away.
    await seeNoPrompt();
    await openPrompt();
    await press('Submit');
    expect(await screen.findByText(/between 8 and 30 characters/)).toBeOnTheScreen();
    expect(requests()).toEqual([]);
  });

  // The first request fails without an answer, so the app can't know whether the server has taken
  // the new key. Giving up must then find out, instead of losing a pair that is already valid.
  test('are there when the user gives up after a lost answer', async () => {
    await submit('secret123');
    await screen.findByText(/Press “Submit” again/);
    // The key is read from the body of the request itself, so that the answer can name the very
    // pair that the app made.
    const { publicKey } = JSON.parse(String(requests()[0]?.[1]?.body));
    const data = { profile: { publicKey }, standing: {} };
    // Set before "Cancel" is pressed, because that press is what makes the app ask again.
    ask.mockResolvedValue(Response.json({ success: true, data }));
    await press('Cancel');
    await waitFor(() => expect(store.getState().account.publicKey).toBe(publicKey));
  });

  test('can’t be had once the session has ended, and the user is led to the sign-in', async () => {
    ask.mockResolvedValue(Response.json({ success: false, message: '' }, { status: 401 }));
    await submit('secret123');
    // The status 401 has to end in a notice and a closed prompt, since another password can't help
    // without a session.
    await waitFor(() => expect(store.getState().popup.title).toBe('Notice'));
    await seeNoPrompt();
  });
});
