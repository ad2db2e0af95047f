import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Routes } from '@/config/routes';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import ProfileScreen from './ProfileScreen';

const Stack = createNativeStackNavigator<Routes>();

test.each([
  ['a new user without an address', { isNonKycUser: true }, true],
  ['a verified user without an address', { isNonKycUser: false }, false],
  ['a verified user', { isNonKycUser: false, email: 'anna@velmora.example' }, true],
])('whether the password can be changed: %s', async (_, user, isOpen) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No connection'));
  store.dispatch(accountActions.removeAccount());
  store.dispatch(accountActions.updateAccount({ userId: 'anna1', token: 'pass', ...user }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Profile" component={ProfileScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  const button = expect(screen.getByRole('button', { name: 'Password' }));
  if (isOpen) button.toBeEnabled();
  else button.toBeDisabled();
});
