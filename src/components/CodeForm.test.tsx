import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo, DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';
import { RequestError } from '@/api/http';
import { toastActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { CodeForm } from './CodeForm';

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(toastActions.updateToast({ visible: false, message: '' }));
});
afterEach(() => jest.useRealTimers());

const answered = (status: number, message: string) =>
  new RequestError(String(status), { status, data: { success: false, message } });

const refused = answered(403, 'registers_code_not_match');

type Screens = { before: undefined; form: undefined };
const Stack = createNativeStackNavigator<Screens>();

/** Opens the form from another screen. */
function show(props: Partial<ComponentProps<typeof CodeForm>> = {}) {
  const accept = jest.fn(async () => true);
  const openNext = jest.fn();
  const form = (
    <CodeForm
      testID="form"
      title="Code"
      email="alice@velmora.example"
      leave={{ title: 'Back', onPress: jest.fn() }}
      accept={accept}
      success="Success"
      openNext={openNext}
      {...props}
    />
  );
  const navigation = createNavigationContainerRef<Screens>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="before">{() => null}</Stack.Screen>
          <Stack.Screen name="form">{() => form}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigation.navigate('form'));
  return { accept, openNext, navigation };
}

const type = (code: string) => fireEvent.changeText(screen.getByTestId('formInput'), code);
const confirm = () => screen.getByRole('button', { name: 'Confirm' });
const pressConfirm = () => act(async () => fireEvent.press(confirm()));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const toast = () => store.getState().messageToast.message;

it('opens the next screen three seconds after success, and accepts no second code', async () => {
  const { accept, openNext } = show();
  type('12345');
  expect(confirm()).toBeDisabled();
  type('123456');
  await pressConfirm();
  expect(toast()).toBe('Success');
  expect(confirm()).toBeDisabled();
  pass(2999);
  expect(openNext).not.toHaveBeenCalled();
  pass(1);
  expect(openNext).toHaveBeenCalledTimes(1);
  expect(accept.mock.calls).toEqual([['123456']]);
});

it('says so while the check of the code takes long', async () => {
  show({ accept: () => new Promise(() => {}) });
  type('123456');
  await pressConfirm();
  expect(confirm()).toBeDisabled();
  pass(200);
  expect(screen.getByRole('button', { name: 'Processing' })).toBeDisabled();
});

it('does not open the next screen once the user has left', async () => {
  const { openNext } = show();
  type('123456');
  await pressConfirm();
  screen.unmount();
  pass(5000);
  expect(openNext).not.toHaveBeenCalled();
});

it('opens the next screen when the user goes back after success', async () => {
  const { openNext } = show();
  type('123456');
  await pressConfirm();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Back' })));
  expect(openNext).toHaveBeenCalledTimes(1);
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(openNext).toHaveBeenCalledTimes(2);
});

it('hides its toast when the user leaves', async () => {
  const { navigation } = show({ accept: () => Promise.reject(refused) });
  type('123456');
  await pressConfirm();
  expect(store.getState().messageToast.visible).toBe(true);
  act(() => navigation.goBack());
  expect(store.getState().messageToast.visible).toBe(false);
});

it('empties the cells after a refusal', async () => {
  show({ accept: () => Promise.reject(refused) });
  type('123456');
  await pressConfirm();
  expect(toast()).toBe('Incorrect verification code');
  expect(screen.getByTestId('formInput')).toHaveDisplayValue('');
});

it.each([
  ['a lost answer', new RequestError('No answer'), 'Please check time or network in your device'],
  ['an error of the service', answered(503, 'Out of order.'), 'Out of order.'],
  ['a refusal without a message', answered(200, ''), 'Errors, contact admin for support'],
  ['an answer without success', undefined, 'Errors, contact admin for support'],
])('after %s the same code can be sent again', async (_, error, message) => {
  const accept = jest.fn(async () => {
    if (error) throw error;
    return false;
  });
  show({ accept });
  type('123456');
  await pressConfirm();
  expect(toast()).toBe(message);
  await pressConfirm();
  expect(accept).toHaveBeenCalledTimes(2);
});

it.each([
  [false, 'can no longer be sent'],
  [true, 'can still be typed and sent'],
])('with `allowsExpiredCode` %s an expired code %s', (allowsExpiredCode) => {
  show({ allowsExpiredCode });
  type('123456');
  pass(600_000);
  expect(screen.getByText('Verification code has expired')).toBeVisible();
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith(
    'Verification code has expired',
  );
  expect(confirm()).toBeDisabled();
  type('12345');
  type('123456');
  expect(confirm().props.accessibilityState.disabled).toBe(!allowsExpiredCode);
});
