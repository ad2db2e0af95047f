import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Routes } from '@/config/routes';
import { showBlockingAlert } from '@/platform/alert';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { useAttendance } from './useAttendance';

jest.mock('@/platform/alert', () => ({ showBlockingAlert: jest.fn() }));

const Tab = createBottomTabNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();

function Page() {
  useAttendance();
  return null;
}

test('the alert that closes the app meets nobody who has left the page', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  /** Ends the wait for the time sources, none of which answers. */
  let giveUp = () => {};
  const deadLine = new Promise<never>((_, reject) => {
    giveUp = () => reject(new Error('No connection'));
  });
  const ask = jest.spyOn(globalThis, 'fetch').mockReturnValue(deadLine);
  store.dispatch(
    accountActions.updateAccount({ userId: 'anna', token: 'token', isNonKycUser: false }),
  );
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
  await act(async () => undefined);
  expect(ask).toHaveBeenCalled();

  await act(async () => navigation.navigate('HomeTab'));
  await act(async () => giveUp());
  expect(showBlockingAlert).not.toHaveBeenCalled();

  await act(async () => navigation.navigate('AttendanceTab'));
  expect(showBlockingAlert).toHaveBeenCalledTimes(1);
});
