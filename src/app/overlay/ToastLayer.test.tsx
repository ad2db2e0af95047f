import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Animated, DeviceEventEmitter, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { announce } from '@/platform/announce';
import { findFocusedField } from '@/platform/focusedField';
import { ModalWindow } from '@/platform/ModalWindow';
import { splashActions } from '@/store/actionCreators';
import { hideToast, showToast, type ToastOptions } from '@/store/feedback';
import { rootReducer } from '@/store/rootReducer';
import { ToastLayer } from './ToastLayer';

jest.mock('@/platform/announce');
jest.mock('@/platform/focusedField');

let cutOff: (() => void) | undefined;

/**
 * A phone runs fades outside of the script. In their place, a timer ends each one after its
 * duration, unless the next one interrupts it.
 */
function runFades() {
  jest.spyOn(Animated, 'timing').mockImplementation((_, { duration }) => ({
    start(onEnd) {
      cutOff?.();
      const timer = setTimeout(() => {
        cutOff = undefined;
        onEnd?.({ finished: true });
      }, duration);
      cutOff = () => {
        clearTimeout(timer);
        onEnd?.({ finished: false });
      };
    },
    stop() {},
    reset() {},
  }));
}

/** The window's height that React Native tells is another one: up to Android 14 it leaves out the system bars. */
const METRICS = {
  frame: { x: 0, y: 0, width: 360, height: 760 },
  insets: { top: 24, bottom: 48, left: 0, right: 0 },
};

/** A window that a press opens above the toast. */
function Window() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>Open a window</Text>
      <ModalWindow visible={isOpen} />
    </>
  );
}

let store: ReturnType<typeof open>;
function open() {
  const opened = createStore(rootReducer);
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Provider store={opened}>
        <ToastLayer>
          <Window />
        </ToastLayer>
      </Provider>
    </SafeAreaProvider>,
  );
  return opened;
}

beforeEach(() => {
  jest.useFakeTimers();
  runFades();
  store = open();
});
afterEach(() => jest.useRealTimers());

const say = (message: string, options: ToastOptions = {}) =>
  act(() => showToast(store.dispatch, { message, ...options }));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const press = () => fireEvent.press(screen.getByTestId('toast'));
const shown = () => screen.queryByTestId('toast')?.findByType(Text).props.children;

/** Fading in, standing, and fading out. */
const WHOLE_TIME = 200 + 3500 + 200;

function expectWholeTime(message: string) {
  pass(WHOLE_TIME - 1);
  expect(shown()).toBe(message);
  pass(1);
  expect(shown()).toBeUndefined();
}

test('fades in, stays for its time and fades out', () => {
  say('one');
  pass(100);
  // A press during the fade-in does nothing, since nobody can have read the toast yet.
  press();
  pass(WHOLE_TIME - 101);
  expect(shown()).toBe('one');
  pass(1);
  expect(shown()).toBeUndefined();
  expect(store.getState().messageToast.visible).toBe(false);
});

test.each([
  ['while the last one is shown', () => pass(2000)],
  ['while the last one fades out', () => pass(WHOLE_TIME - 100)],
  [
    'while a pressed one fades out',
    () => {
      pass(1000);
      press();
      pass(100);
    },
  ],
])('a message that comes %s is shown for its whole time', (_, wait) => {
  say('one');
  wait();
  say('two');
  expectWholeTime('two');
});

test('a message that has to wait is not lost when the last one has faded out meanwhile', () => {
  say('one');
  pass(WHOLE_TIME - 100);
  say('two', { delay: 150 });
  pass(150);
  expectWholeTime('two');
});

test('`hideToast` removes it at once, and the next message is shown for its whole time', () => {
  say('one');
  pass(3000);
  act(() => hideToast(store.dispatch));
  expect(shown()).toBeUndefined();
  pass(100);
  say('two');
  pass(3899);
  expect(shown()).toBe('two');
  pass(1);
  expect(shown()).toBeUndefined();
});

test('a screen reader tells each message once, also when a window takes it over', () => {
  say('5ϟ sent');
  pass(100);
  fireEvent.press(screen.getByText('Open a window'));
  pass(300);
  expect(shown()).toBe('5ϟ sent');
  say('5ϟ sent');
  expectWholeTime('5ϟ sent');
  expect(jest.mocked(announce).mock.calls).toEqual([['5 Kova sent'], ['5 Kova sent']]);
});

test('without a duration it stays until it is pressed', () => {
  say('one', { duration: 0, animation: false });
  pass(60_000);
  expect(shown()).toBe('one');
  press();
  pass(0);
  expect(shown()).toBeUndefined();
});

test('a fade that is cut off, since a window opens, holds up neither this toast nor the next', () => {
  say('one');
  pass(100);
  act(() => cutOff?.());
  pass(3500 + 199);
  expect(shown()).toBe('one');
  act(() => cutOff?.());
  expect(shown()).toBeUndefined();
  say('two');
  expectWholeTime('two');
});

const KEYBOARD_TOP = 500;

interface Typing {
  field?: { top: number; height: number };
  hasKeyboard?: boolean;
  isSignedIn?: boolean;
}

test.each<[string, Typing, 'flex-start' | 'flex-end']>([
  ['at the bottom', {}, 'flex-end'],
  ['at the bottom below a field', { field: { top: 300, height: 48 } }, 'flex-end'],
  ['at the top above a low field', { field: { top: 1200, height: 48 } }, 'flex-start'],
  [
    'above the keyboard below a field',
    { field: { top: 100, height: 48 }, hasKeyboard: true },
    'flex-end',
  ],
  [
    'at the top above a field near the keyboard',
    { field: { top: 420, height: 48 }, hasKeyboard: true },
    'flex-start',
  ],
  ['at the top to signed-in users', { isSignedIn: true }, 'flex-start'],
  [
    'at the top to signed-in users who type below it',
    { isSignedIn: true, field: { top: 180, height: 48 }, hasKeyboard: true },
    'flex-start',
  ],
  [
    'above the keyboard to signed-in users who type at the top',
    { isSignedIn: true, field: { top: 120, height: 48 }, hasKeyboard: true },
    'flex-end',
  ],
])('it is shown %s', (_, { field, hasKeyboard = false, isSignedIn = false }, end) => {
  jest.mocked(findFocusedField).mockImplementation((tell) => tell(field));
  act(() => store.dispatch(splashActions.updateSplash({ isSplash: !isSignedIn })));
  say('one');
  if (hasKeyboard)
    act(() =>
      DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: KEYBOARD_TOP } }),
    );
  pass(300);
  const room = () => {
    const views = screen
      .UNSAFE_getAllByType(View)
      .map(({ props }) => StyleSheet.flatten(props.style));
    return views.find((style) => style?.justifyContent);
  };
  expect(room()).toMatchObject({
    justifyContent: end,
    bottom: hasKeyboard ? METRICS.frame.height - KEYBOARD_TOP : 0,
  });
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(room()?.bottom).toBe(0);
});
