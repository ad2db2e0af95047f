import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { RequestError } from '@/api/http';
import { store } from '@/store/store';
import { CodeForm } from './CodeForm';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const refused = new RequestError('403', {
  status: 403,
  data: { success: false, message: 'registers_code_not_match' },
});

function show(props: Partial<ComponentProps<typeof CodeForm>> = {}) {
  const accept = jest.fn(async () => true);
  const openNext = jest.fn();
  const noFrame = {
    frame: { x: 0, y: 0, width: 0, height: 0 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  render(
    <SafeAreaProvider initialMetrics={noFrame}>
      <Provider store={store}>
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
      </Provider>
    </SafeAreaProvider>,
  );
  return { accept, openNext };
}

const type = (code: string) => fireEvent.changeText(screen.getByTestId('formInput'), code);
const confirm = () => screen.getByRole('button', { name: 'Confirm' });
const pressConfirm = () => act(async () => fireEvent.press(confirm()));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const toast = () => store.getState().messageToast.message;

it('moves on three seconds after success, and takes no second code', async () => {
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

it('calls the move off when the user leaves first', async () => {
  const { openNext } = show();
  type('123456');
  await pressConfirm();
  screen.unmount();
  pass(5000);
  expect(openNext).not.toHaveBeenCalled();
});

it.each([
  ['refused', refused, '', 'Incorrect verification code'],
  [
    'unanswered',
    new RequestError('No answer'),
    '123456',
    'Please check time or network in your device',
  ],
])(
  'a %s code is told, and can be sent again only once it has changed',
  async (_, error, left, told) => {
    show({ accept: () => Promise.reject(error) });
    type('123456');
    await pressConfirm();
    expect(toast()).toBe(told);
    expect(screen.getByTestId('formInput')).toHaveDisplayValue(left);
    expect(confirm()).toBeDisabled();
    type('12345');
    type('123456');
    expect(confirm()).toBeEnabled();
  },
);

it.each([
  [false, 'can no longer be sent'],
  [true, 'can be typed anew where the form allows it'],
])('a code whose time is over (%s) %s', (triesExpired) => {
  show({ triesExpired });
  type('123456');
  pass(600_000);
  expect(screen.getByText('Verification code has expired')).toBeVisible();
  expect(confirm()).toBeDisabled();
  type('12345');
  type('123456');
  expect(confirm().props.accessibilityState.disabled).toBe(!triesExpired);
});
