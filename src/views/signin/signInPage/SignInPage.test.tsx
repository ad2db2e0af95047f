import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { saveKeyFile } from '@/helpers/keys/keyFile';
import { genKeyFunction } from '@/helpers/keys/keyPairs';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { delay } from '@/helpers/time/delay';
import { accountActions, splashActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import SignInNavigator from '../SignInNavigator';

jest.mock('@/platform/files');
jest.mock('@/platform/pushToken', () => ({ pushToken: async () => undefined }));

const keys = genKeyFunction();
if (!keys.success) throw new Error('No key pair could be made');
const { publicKey, privateKey } = keys;

const ask = jest.spyOn(globalThis, 'fetch');
const request = (at: number) => JSON.parse(String(ask.mock.calls[at]?.[1]?.body));
const isSigningIn = () => store.getState().splash.isAuth;

/** Answers the requests so far with a session. */
let answer = async () => {};

/** Dora's session has ended, and the page tries to sign her in with her key file. */
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await keyValueStore.remove(STORAGE_KEYS.LOCAL_DATA_OWNER);
  await saveKeyFile({ account: 'dora1', publicKey, privateKey });
  const user = { userId: 'dora1', publicKey, email: 'dora@velmora.example' };
  const signedIn = { success: true, user, token: 'session-token', isNonKycUser: true };
  const waiting: (() => void)[] = [];
  answer = () =>
    act(async () => {
      for (const come of waiting.splice(0)) come();
    });
  ask.mockReset().mockImplementation(
    () =>
      new Promise((resolve) => {
        waiting.push(() => resolve(Response.json(signedIn)));
      }),
  );
  store.dispatch(accountActions.removeAccount());
  store.dispatch(accountActions.updateAccount({ userId: 'dora1' }));
  store.dispatch(splashActions.updateSplash({ isSplash: false, isAuth: true }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <SignInNavigator />
      </NavigationContainer>
    </Provider>,
  );
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  expect(request(0)).toMatchObject({ userId: 'dora1', privateKey });
  // A screen ignores presses for a moment after it has opened.
  await act(() => delay(400));
});

const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));

test('the password is sent only after the sign-in with the key file, whose session would end the new one', async () => {
  fireEvent.changeText(screen.getByTestId('signInPassword'), 'secret123');
  await act(async () => fireEvent.press(screen.getByTestId('signIn')));
  expect(ask).toHaveBeenCalledTimes(1);
  await answer();
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
  expect(request(1)).toMatchObject({ userId: 'dora1', pass: 'secret123' });
  expect(isSigningIn()).toBe(true);
  await answer();
  await waitFor(() => expect(isSigningIn()).toBe(false));
});

test('a user who has gone on to another page stays there', async () => {
  await press('Find Password');
  expect(await screen.findByTestId('findPasswordId')).toHaveProp('value', 'dora1');
  await answer();
  await waitFor(() => expect(store.getState().account.token).toBe('session-token'));
  expect(isSigningIn()).toBe(true);
});

test('somebody else finds nothing of the last user', async () => {
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Change' })));
  expect(screen.getByTestId('signInId')).toHaveProp('value', '');
  await press('Find Password');
  expect(await screen.findByTestId('findPasswordId')).toHaveProp('value', '');
  await answer();
  expect(isSigningIn()).toBe(true);
  expect(store.getState().account).toEqual({});
});
