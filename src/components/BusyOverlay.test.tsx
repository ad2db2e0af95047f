import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { BusyOverlay } from './BusyOverlay';

const Tab = createBottomTabNavigator<{ Busy: undefined; Other: undefined }>();

test('it leaves the screens alone that the user opens meanwhile', async () => {
  jest.useFakeTimers();
  const navigation = createNavigationContainerRef<{ Busy: undefined; Other: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator tabBar={() => null}>
        <Tab.Screen name="Busy">{() => <BusyOverlay isBusy />}</Tab.Screen>
        <Tab.Screen name="Other">{() => null}</Tab.Screen>
      </Tab.Navigator>
    </NavigationContainer>,
  );
  const isShown = async () => {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    // A phone draws it above all screens, also when its own is hidden.
    return screen.queryByRole('progressbar', { includeHiddenElements: true }) !== null;
  };
  expect(await isShown()).toBe(true);
  act(() => navigation.navigate('Other'));
  expect(await isShown()).toBe(false);
  act(() => navigation.navigate('Busy'));
  expect(await isShown()).toBe(true);
});
