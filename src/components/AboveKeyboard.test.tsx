import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, Text, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

/** A form below a header of 130 and above a tab bar of 68, on a screen of 800. */
let place = { top: 130, height: 602 };
// React Native follows the keyboard from the first use of this. In the app that is the toast's, at the start.
beforeAll(() => void Keyboard.isVisible());
beforeEach(() => {
  place = { top: 130, height: 602 };
  // Its own place in the parent is 0, as under every header.
  jest
    .mocked(View.prototype.measure)
    .mockImplementation((tell) => tell(0, 0, 360, place.height, 0, place.top));
});
afterEach(() => hideKeyboard());

const showKeyboard = (screenY: number) =>
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY } }));
const hideKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));

const form = (
  <AboveKeyboard testID="form" style={{ paddingBottom: 48 }}>
    <Text>Send</Text>
  </AboveKeyboard>
);
const expectRoom = (paddingBottom: number) =>
  expect(screen.getByTestId('form')).toHaveStyle({ paddingBottom });

test('leaves free what the keyboard covers of it, and no more', () => {
  render(form);
  expectRoom(48);
  showKeyboard(500);
  expectRoom(130 + 602 - 500);
  showKeyboard(460);
  expectRoom(130 + 602 - 460);
  hideKeyboard();
  expectRoom(48);
  showKeyboard(780);
  expectRoom(48);
});

test('counts anew when it opens or moves while the keyboard is open', () => {
  showKeyboard(500);
  render(form);
  expectRoom(232);
  place = { top: 100, height: 500 };
  act(() => screen.getByTestId('form').props.onLayout());
  expectRoom(100);
});
