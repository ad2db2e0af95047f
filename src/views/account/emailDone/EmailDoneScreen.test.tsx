/*
 * Checks where the Confirm button of EmailDoneScreen leads, using a real navigator whose other
 * pages are plain texts. The stack is set up directly as the e-mail steps would leave it, and the
 * visible text tells which page is on top afterwards.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Routes } from '@/config/routes';
import { store } from '@/store/store';
import EmailDoneScreen from './EmailDoneScreen';

const Stack = createNativeStackNavigator<Routes>();
const email = 'anna@velmora.example';

test.each([
  ['the profile above the home page', ['Home', 'Profile'], 'profile'],
  ['the first page of the game', ['GameHomeScreen'], 'game'],
] as const)('the end of the e-mail steps leads back to %s', async (_, below, text) => {
  const navigation = createNavigationContainerRef<Routes>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => <Text>home</Text>}</Stack.Screen>
          <Stack.Screen name="Profile">{() => <Text>profile</Text>}</Stack.Screen>
          <Stack.Screen name="GameHomeScreen">{() => <Text>game</Text>}</Stack.Screen>
          <Stack.Screen name="EmailCode">{() => null}</Stack.Screen>
          <Stack.Screen name="EmailDone" component={EmailDoneScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // EmailDone gets no params, so autoEmailDetection is unset and the button navigates instead of
  // changing the splash state.
  const open = [...below.map((name) => ({ name })), { name: 'EmailCode', params: { email } }];
  // The index has to point at EmailDone, the last route. For Home and Profile, open has three
  // entries with EmailCode, so the index is 3.
  await act(async () =>
    navigation.reset({ index: open.length, routes: [...open, { name: 'EmailDone' }] }),
  );
  // In the first case, popToTop would end at Home; the page finds Profile among the routes and
  // pops to that. Without a Profile, the top is GameHomeScreen.
  await userEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(screen.getByText(text)).toBeVisible();
});
