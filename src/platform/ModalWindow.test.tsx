/*
 * Renders windows under fake timers and checks who gets the back key, when a busy overlay shows
 * and reports that it is hidden, which touches a new window takes away, and in which order unasked
 * windows open. Presses and time go through `act`, so React has settled before each check. The
 * clock is never set back between tests, and limits are tested one millisecond before and exactly
 * when they are reached.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, Text, View } from 'react-native';
import { noteTouch } from './doublePress';
import { ModalWindow } from './ModalWindow';
import { useTurn } from './openWindows';
import { useBackKey } from './useBackKey';

const heard = jest.fn(() => true);
function Page() {
  useBackKey(heard);
  return null;
}

const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

let exit: jest.SpyInstance;
// One clock for all tests, as on a phone: by the next test, a touch is long past.
beforeAll(() => jest.useFakeTimers());
beforeEach(() => {
  pass(1000);
  // A back press that no handler takes ends in `exitApp`, so this spy tells whether one got
  // through.
  exit = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('the back key belongs to a window for as long as the window is open', () => {
  const close = jest.fn();
  const { rerender } = render(<ModalWindow visible onRequestClose={close} />);
  pressBack();
  expect(close).toHaveBeenCalledTimes(1);

  // The page below changes while the window is open.
  rerender(
    <>
      <ModalWindow visible onRequestClose={close} />
      <Page />
    </>,
  );
  // The page subscribed last, and `BackHandler` asks the latest handler first. The window must
  // still get this press.
  pressBack();
  expect([close.mock.calls.length, heard.mock.calls.length]).toEqual([2, 0]);

  rerender(
    <>
      <ModalWindow visible={false} onRequestClose={close} />
      <Page />
    </>,
  );
  pressBack();
  expect([close.mock.calls.length, heard.mock.calls.length]).toEqual([2, 1]);
  expect(exit).not.toHaveBeenCalled();
});

test('a busy overlay takes the back key at once, but shows only when the wait gets long', () => {
  const hidden = jest.fn();
  const overlay = (visible: boolean) => (
    <ModalWindow isBusyOverlay visible={visible} onHidden={hidden}>
      <Text>busy</Text>
    </ModalWindow>
  );
  const { rerender } = render(overlay(true));
  // Nothing is on the screen yet, but the overlay must already take the key.
  pressBack();
  expect(exit).not.toHaveBeenCalled();
  pass(199);
  expect(screen.queryByText('busy')).toBeNull();
  // Closed after 199 ms, the overlay was never seen, so `onHidden` comes without a further wait.
  rerender(overlay(false));
  pass(0);
  expect(hidden).toHaveBeenCalledTimes(1);

  rerender(overlay(true));
  pass(200);
  expect(screen.getByText('busy')).toBeOnTheScreen();
  // Once shown, it reports `onHidden` only 200 ms after closing: not at 199, but one millisecond
  // later.
  rerender(overlay(false));
  pass(199);
  expect(hidden).toHaveBeenCalledTimes(1);
  pass(1);
  expect(hidden).toHaveBeenCalledTimes(2);
});

const touchAt = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });

/** Whether a view around the text takes a touch at this place away from it. */
function isTouchTaken(text: string, x = 100, y = 100): boolean {
  // Goes from the text outwards and stops at the first view that claims the touch. An outer
  // handler, such as `noteTouch`, is asked only if the window lets the touch through.
  for (let view = screen.getByText(text).parent; view; view = view.parent) {
    if (view.props.onStartShouldSetResponderCapture?.(touchAt(x, y))) return true;
  }
  return false;
}

const Question = ({ visible }: { visible: boolean }) => (
  <ModalWindow visible={visible}>
    <Text onPress={pay}>pay</Text>
  </ModalWindow>
);
const pay = jest.fn();

test('each time it opens, a window ignores touches for as long as a slow double press takes', () => {
  const { rerender } = render(<Question visible />);
  // The second round proves that the 500 ms count anew: opened again 1100 ms after the first time,
  // the window must still take touches 499 ms later.
  for (let time = 0; time < 2; time += 1) {
    pass(499);
    expect(isTouchTaken('pay')).toBe(true);
    pass(1);
    expect(isTouchTaken('pay')).toBe(false);
    rerender(<Question visible={false} />);
    pass(600);
    rerender(<Question visible />);
  }
  // This is how a screen reader presses.
  fireEvent.press(screen.getByText('pay'));
  // The window has just opened again and would take a touch, yet this press counts, since it calls
  // `onPress` without asking the capture handlers.
  expect(pay).toHaveBeenCalledTimes(1);
});

test.each([
  ['whoever has opened a window by a touch can press at once in another place', 100, false],
  ['a window that comes later ignores all touches at first', 400, true],
])('%s', (_, ms, isTakenElsewhere) => {
  const app = (isAsked: boolean) => (
    <View testID="app" onStartShouldSetResponderCapture={noteTouch}>
      <Question visible={isAsked} />
    </View>
  );
  const { rerender } = render(app(false));
  fireEvent(screen.getByTestId('app'), 'startShouldSetResponderCapture', touchAt(200, 500));
  pass(ms);
  rerender(app(true));
  // This place is 10 to the right of the noted touch and 20 above it, so it counts as the same
  // place and is taken after either wait. The next one is 100 to the left and is free after 100
  // ms, but not after 400.
  expect(isTouchTaken('pay', 210, 480)).toBe(true);
  expect(isTouchTaken('pay', 100, 480)).toBe(isTakenElsewhere);
});

const Unasked = ({ name, isDue }: { name: string; isDue: boolean }) => (
  <ModalWindow visible={useTurn(isDue)}>
    <Text>{name}</Text>
  </ModalWindow>
);

test('windows that nobody has asked for wait for all others, and open one after the other', () => {
  const app = (...open: string[]) => (
    <>
      <Unasked name="reminder" isDue={open.includes('reminder')} />
      <Unasked name="news" isDue={open.includes('news')} />
      <Question visible={open.includes('pay')} />
    </>
  );
  const shown = () => {
    pass(1000);
    return ['pay', 'news', 'reminder'].filter((text) => screen.queryByText(text));
  };
  // News becomes due before the reminder, though the reminder comes first in the tree. The order
  // of becoming due decides, so news opens once the question closes.
  const { rerender } = render(app('pay', 'news'));
  rerender(app('pay', 'news', 'reminder'));
  expect(shown()).toEqual(['pay']);
  rerender(app('news', 'reminder'));
  expect(shown()).toEqual(['news']);
  rerender(app('reminder'));
  expect(shown()).toEqual(['reminder']);
});
