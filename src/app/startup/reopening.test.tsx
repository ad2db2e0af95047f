import type * as testingLibrary from '@testing-library/react-native/pure';
import type * as reactNative from 'react-native';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

let phone: typeof reactNative;
let library: typeof testingLibrary;
let answer: () => Response;

const answerWithTime = (time: number) => () =>
  Response.json({ success: true, data: [] }, { headers: { date: new Date(time).toUTCString() } });

const noConnection = () => {
  throw new TypeError('Network request failed');
};

function switchTo(state: reactNative.AppStateStatus) {
  const { calls } = jest.mocked(phone.AppState.addEventListener).mock;
  for (const [, listener] of calls) listener(state);
}

/** Loads the app's code and opens the app, as the phone does. */
async function openApp() {
  jest.resetModules();
  await import('expo');
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  phone = await import('react-native');
  jest.spyOn(phone.AppState, 'addEventListener');
  jest.spyOn(phone.Alert, 'alert').mockImplementation();
  // Android moves the app to the background and lets it run.
  jest.spyOn(phone.BackHandler, 'exitApp').mockImplementation(() => switchTo('background'));
  library = await import('@testing-library/react-native/pure');
  library.configure({ asyncUtilTimeout: 10_000 });
  // Here the app starts by itself. No test acts in its place.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const { App } = await import('@/app/App');
  library.render(<App />);
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => library.cleanup());

test.each([
  ['without a connection', noConnection, 'No connection'],
  ['with a wrong clock', answerWithTime(Date.now() - 3_600_000), 'Notice'],
])('after a start %s, who comes back finds the app starting anew', async (_, failing, title) => {
  const reload = jest.spyOn(globalThis.expo, 'reloadAppAsync').mockImplementation();
  answer = failing;
  await openApp();
  const alert = jest.mocked(phone.Alert.alert);
  await library.waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.lastCall?.[0]).toBe(title);

  answer = answerWithTime(Date.now());
  const [ok] = alert.mock.lastCall?.[2] ?? [];
  ok?.onPress?.();
  expect(reload).not.toHaveBeenCalled();

  switchTo('active');
  expect(reload).toHaveBeenCalledTimes(1);
  library.cleanup();
  await openApp();
  await library.screen.findByText('LOG IN');
});
