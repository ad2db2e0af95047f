/*
 * Renders `WebPage` with only the native module behind it mocked, fires the phone's events at the
 * view by their names, and checks the outcome: the answers sent back to the phone, the links
 * handed on to it, and whether a new view has replaced the old one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Linking, Text } from 'react-native';
import { WebPage } from './WebPage';

const mockAnswer = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: {
    // Jest lifts the mock above the imports, so `mockAnswer` has no value yet when the module
    // loads. The arrow function reads it only when an answer is given.
    shouldStartLoadWithLockIdentifier: (...answer: unknown[]) => mockAnswer(...answer),
  },
}));

/** The phone's own view, which tells its events by these names. */
const view = () => screen.getByLabelText('Website');

const show = () =>
  render(
    <WebPage
      address="https://velmora.example"
      title="Website"
      failure={(retry) => <Text onPress={retry}>Try again</Text>}
    />,
  );

test('links to pages open in the page, and those to a mail or phone number outside of the app', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // Since Android 11, an app sees only the apps that its manifest names.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  show();
  const links = ['https://velmora.example/terms', 'mailto:help@velmora.example', 'intent://scan'];
  links.forEach((url, at) => {
    const nativeEvent = { url, lockIdentifier: at + 1 };
    fireEvent(view(), 'shouldStartLoadWithRequest', { nativeEvent });
  });
  // Each answer carries the identifier of its question, `at + 1`: the page's link is allowed as 1,
  // the other two are refused as 2 and 3.
  expect(mockAnswer.mock.calls).toEqual([
    [true, 1],
    [false, 2],
    [false, 3],
  ]);
  expect(openURL.mock.calls).toEqual([['mailto:help@velmora.example']]);
  expect(view().props.setSupportMultipleWindows).toBe(false);
});

test('a page whose process the phone has ended loads anew once the user is back', () => {
  show();
  const dead = view();
  // Set before the event, since the new load has to wait only while the app is in the background.
  AppState.currentState = 'background';
  fireEvent(dead, 'renderProcessGone', { nativeEvent: { didCrash: false }, persist() {} });
  expect(view()).toBe(dead);
  const [, switchTo] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  act(() => switchTo?.('active'));
  // A new `key` makes React mount another view, so identity tells a reload from a mere update.
  expect(view()).not.toBe(dead);
});

test('a page that does not load says so, and can be tried again', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  show();
  fireEvent(view(), 'loadingError', {
    nativeEvent: { code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' },
    persist() {},
    isDefaultPrevented: () => false,
  });
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Try again')).toBeNull();
});
