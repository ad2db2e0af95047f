import { NavigationContainer, useRoute } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { MainDrawer } from './MainDrawer';

function MockPage() {
  return <Text>{`${useRoute().name} ${useSafeAreaInsets().bottom}`}</Text>;
}
jest.mock('./screens', () => new Proxy({}, { get: () => MockPage }));

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 24, bottom: 48, left: 0, right: 0 },
};

test("the drawer's pages leave the room for the phone's own buttons to the tab bar below them", () => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <NavigationContainer initialState={{ routes: [{ name: 'DrawerSettings' }] }}>
          <MainDrawer navigation={jest.fn() as never} />
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>,
  );
  expect(screen.getByText('DrawerSettings 0')).toBeVisible();
  // The windows of the home page lie above the tab bar.
  expect(screen.getByText('DrawerHome 48', { includeHiddenElements: true })).toBeTruthy();
});
