import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { showBlockingAlert } from '@/platform/alert';
import { dateKey } from '@/rules/dates';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { AttendanceStamp } from './AttendanceStamp';
import { type Attendance, useAttendance } from './useAttendance';

jest.mock('@/platform/alert', () => ({ showBlockingAlert: jest.fn() }));

const Tab = createBottomTabNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();
let page: Attendance;

function Page() {
  page = useAttendance();
  return <AttendanceStamp state={page.stamp} onPress={page.checkIn} />;
}

const MINUTE = 60_000;
const MIDNIGHT = Date.parse('2026-03-05T00:00Z');
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const ask = jest.spyOn(globalThis, 'fetch');

/** The services' clock is this far behind the phone's. The user has checked in on each day until now. */
const answering = (behind: number) => async (address: RequestInfo | URL) => {
  const time = Date.now() - behind;
  if (!String(address).endsWith('/attendance')) return Response.json({ success: true, data: time });
  const days = [dateKey(MIDNIGHT - 1)].map((day) => [
    day,
    { selected: true, selectedColor: '#123' },
  ]);
  const enabled = time >= MIDNIGHT;
  return Response.json({ success: true, data: Object.fromEntries(days), enabled });
};
const noConnection = async () => {
  throw new TypeError('Network request failed');
};

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  await emptyTables();
  await keyValueStore.set(STORAGE_KEYS.LOCAL_DATA_OWNER, 'anna');
  const anna = { userId: 'anna', token: 'token', isNonKycUser: false, score: 100 };
  store.dispatch(accountActions.updateAccount(anna));
});
afterEach(() => jest.useRealTimers());

async function open(now: number) {
  jest.useFakeTimers({ now });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Tab.Navigator screenOptions={{ headerShown: false }}>
          <Tab.Screen name="AttendanceTab" component={Page} />
          <Tab.Screen name="HomeTab">{() => null}</Tab.Screen>
        </Tab.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await pass(0);
}

test('a wrong clock closes the app, but meets nobody who has left the page', async () => {
  let answer = () => {};
  const late = new Promise<void>((resolve) => {
    answer = resolve;
  });
  ask.mockImplementation((address) => late.then(() => answering(10 * MINUTE)(address)));
  await open(MIDNIGHT);
  expect(ask).toHaveBeenCalled();
  await act(async () => navigation.navigate('HomeTab'));
  answer();
  await pass(0);
  expect(showBlockingAlert).not.toHaveBeenCalled();

  await act(async () => navigation.navigate('AttendanceTab'));
  await pass(0);
  expect(showBlockingAlert).toHaveBeenCalledTimes(1);
});

test('without a connection nobody knows whether today is done, until the page has asked again by itself', async () => {
  ask.mockImplementation(noConnection);
  await open(MIDNIGHT - 60 * MINUTE);
  expect(page.stamp).toBe('unknown');
  expect(page.failure).toMatch(/network/);
  expect(showBlockingAlert).not.toHaveBeenCalled();

  ask.mockImplementation(answering(0));
  await pass(15_000);
  expect(page).toMatchObject({ stamp: 'done', failure: undefined });
});

test('a phone that is almost five minutes fast offers the stamp once the day has begun for the services', async () => {
  const behind = 4.5 * MINUTE;
  ask.mockImplementation(answering(behind));
  // By this phone the new day has begun, and the services have not told their time yet.
  await open(MIDNIGHT + 3 * MINUTE);
  expect(page.stamp).toBe('done');
  await pass(MINUTE);
  expect(page.stamp).toBe('done');
  await pass(behind);
  await pass(0);
  expect(page.stamp).toBe('open');
});

test.each([
  ['whose score has run out', { score: 0 }],
  ['that is disabled', { class: -1 }],
])('an account %s sees a barred stamp that says why, in place of the button', async (_, fields) => {
  ask.mockImplementation(answering(0));
  store.dispatch(accountActions.updateAccount(fields));
  await open(MIDNIGHT);
  expect(screen.getByLabelText(/score becomes 0/)).toBeOnTheScreen();
  expect(screen.queryByTestId('checkIn')).toBeNull();
});
