/*
 * Drives EmailEntryScreen through the app's real store and a small navigator, and checks what the
 * user sees after each kind of answer to the request for a code. The helper send types the
 * address, presses the button and waits; the tests then look at the toast, at whether the button
 * is enabled and at the page that is left.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { sendEmailCode } from '@/api/emailApi';
import { RequestError } from '@/api/http';
import type { Routes } from '@/config/routes';
import { realmUpsert } from '@/database/realmStore';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import EmailEntryScreen from './EmailEntryScreen';

// With this module mocked, sendEmailCode never reaches fetch, so calls counted by ask come from
// other requests.
jest.mock('@/api/emailApi');
const request = jest.mocked(sendEmailCode);
const ask = jest.spyOn(globalThis, 'fetch');

const EMAIL = 'anna@velmora.example';
const Stack = createNativeStackNavigator<Routes>();

// The store is shared by all tests here, so an account from one would leak into the next. The void
// keeps the hook from returning the action, as Jest accepts only a promise or nothing.
beforeEach(() => void store.dispatch(accountActions.removeAccount()));

/** Types the address twice and presses Send. */
async function send(outcome: Promise<{ success: boolean }>, again = EMAIL) {
  // The reset also clears the earlier calls, so a test can claim that nothing was sent.
  request.mockReset().mockReturnValue(outcome);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="EmailEntry" component={EmailEntryScreen} />
          <Stack.Screen name="EmailCode">{() => null}</Stack.Screen>
          <Stack.Screen name="EmailDone">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.changeText(screen.getByTestId('email'), EMAIL);
  fireEvent.changeText(screen.getByTestId('emailAgain'), again);
  // The async act lets the outcome and the state changes that follow it settle before the test
  // goes on.
  await act(async () => fireEvent.press(sendButton()));
}

const sendButton = () => screen.getByRole('button', { name: 'Send' });
const toast = () => store.getState().messageToast.message;

const answered = (status: number, message: string) =>
  new RequestError(String(status), { status, data: { success: false, message } });

// None of these answers blames the address, so the button stays enabled. An empty message gives
// way to a general text.
it.each([
  ['a lost answer', new RequestError('No answer'), 'Please check time or network in your device'],
  ['an error of the service', answered(503, 'Out of order.'), 'Out of order.'],
  ['a refusal without a message', answered(200, ''), 'Errors, contact admin for support'],
])('after %s the same address can be sent again', async (_, error, message) => {
  await send(Promise.reject(error));
  expect(toast()).toBe(message);
  expect(sendButton()).toBeEnabled();
});

it('sends nothing to an address that was typed in two ways', async () => {
  await send(Promise.resolve({ success: true }), 'ana@velmora.example');
  expect(request).not.toHaveBeenCalled();
  expect(toast()).toBe('The Email does not match');
});

// The failing fetch stands for the screen's own look at the services after the refusal, which
// finds no address. The button then stays disabled until the field changes; typing the same
// address again is enough.
it('asks for another address after a refusal', async () => {
  ask.mockRejectedValue(new Error('No connection'));
  await send(Promise.reject(answered(400, 'invalidMail')));
  // The service's message is a key here, and the toast shows the text that belongs to it.
  expect(toast()).toBe('Invalid email address.');
  await waitFor(() => expect(ask).toHaveBeenCalled());
  expect(sendButton()).toBeDisabled();
  fireEvent.changeText(screen.getByTestId('email'), EMAIL);
  await waitFor(() => expect(sendButton()).toBeEnabled());
});

it('goes on to the last screen if the service has the address already', async () => {
  const anna = { userId: 'anna1', token: 'session-token' };
  // The row and the store must both hold anna1: updateUser changes the store only if the stored
  // row has the same userId.
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(anna) });
  store.dispatch(accountActions.updateAccount(anna));
  ask.mockResolvedValue(
    Response.json({ success: true, data: { profile: { email: EMAIL }, standing: {} } }),
  );
  await send(Promise.reject(answered(409, 'Updated_mail')));
  // The query returns null instead of throwing, so waitFor can tell when the entry page has gone.
  await waitFor(() => expect(screen.queryByTestId('email')).toBeNull());
  expect(store.getState().account.email).toBe(EMAIL);
});
