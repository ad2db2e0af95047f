import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetPassword } from '@/api/passwordResetApi';
import type { Routes } from '@/config/routes';
import { store } from '@/store/store';
import ResetCodePage from './ResetCodePage';

jest.mock('@/api/passwordResetApi');
const Stack = createNativeStackNavigator<Routes>();
const params = { userId: 'alice', email: 'alice@velmora.example', password: 'better2026' };

test.each([
  [0, 'Errors, contact admin for support'],
  [1, 'Reset password success'],
])('after the result %i the user reads "%s"', async (result, message) => {
  jest.mocked(resetPassword).mockResolvedValue({ success: true, result });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="ResetCodePage" component={ResetCodePage} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.changeText(screen.getByTestId('resetCodeInput'), '123456');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' })));
  expect(resetPassword).toHaveBeenCalledWith('alice', params.email, '123456', 'better2026');
  expect(store.getState().messageToast.message).toBe(message);
});
