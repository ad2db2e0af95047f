import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Routes } from '@/config/routes';
import { store } from '@/store/store';
import { isIdTaken } from './isIdTaken';
import RegistrationForm from './RegistrationForm';

jest.mock('./isIdTaken');

const Stack = createNativeStackNavigator<Routes>();

/** The end of a text and the end of typing reach the form together, as on a busy phone. */
const typeAndLeave = (testID: string, text: string) =>
  act(() => {
    fireEvent.changeText(screen.getByTestId(testID), text);
    fireEvent(screen.getByTestId(testID), 'endEditing');
  });

test('what was typed stays when a field is left at once, and a mended password lets the user go on', async () => {
  jest.mocked(isIdTaken).mockResolvedValue(false);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="RegistrationForm" component={RegistrationForm} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  typeAndLeave('registerId', 'newbie7');
  await act(async () => fireEvent.press(screen.getByTestId('registerCheckId')));
  expect(isIdTaken).toHaveBeenCalledWith('newbie7');

  typeAndLeave('registerPassword', 'sunny2026');
  typeAndLeave('registerPasswordAgain', 'rainy2026');
  typeAndLeave('registerPassword', 'windy2026');
  expect(screen.queryByTestId('register')).toBeNull();
  // The last field keeps the focus.
  fireEvent.changeText(screen.getByTestId('registerPasswordAgain'), 'windy2026');
  expect(screen.getByTestId('register')).toBeEnabled();
});
