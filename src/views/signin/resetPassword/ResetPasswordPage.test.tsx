import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { requestResetCode } from '@/api/passwordResetApi';
import type { Routes } from '@/config/routes';
import { toastActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import ResetPasswordPage from './ResetPasswordPage';

jest.mock('@/api/passwordResetApi');
const request = jest.mocked(requestResetCode);

const Stack = createNativeStackNavigator<Routes>();
const Nothing = () => null;

/** Opens the page from the one before it, and asks for a code. The answer comes with the function returned. */
async function askForCode() {
  let settle = (_: 'answer' | 'failure') => {};
  request.mockReturnValueOnce(
    new Promise((resolve, reject) => {
      settle = (how) =>
        how === 'answer'
          ? resolve({ success: true, email: 'alice@velmora.example' })
          : reject(new Error('No connection'));
    }),
  );
  const navigation = createNavigationContainerRef<Routes>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="FindPasswordPage" component={Nothing} />
          <Stack.Screen name="ResetPasswordPage" component={ResetPasswordPage} />
          <Stack.Screen name="ResetCodePage" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const account = { userId: 'alice', userEmail: 'alice@velmora.example' };
  act(() => navigation.navigate('ResetPasswordPage', account));
  // A password manager fills both fields at once.
  act(() => {
    for (const testID of ['resetNewPassword', 'resetNewPasswordAgain']) {
      fireEvent.changeText(screen.getByTestId(testID), 'better2026');
      fireEvent(screen.getByTestId(testID), 'endEditing');
    }
  });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' })));
  return { navigation, come: (how: 'answer' | 'failure') => act(async () => settle(how)) };
}

const toast = () => store.getState().messageToast.message;
beforeEach(() => void store.dispatch(toastActions.updateToast({ message: '' })));

it.each([
  ['answer', 'ResetCodePage', ''],
  ['failure', 'ResetPasswordPage', 'Please check time or network in your device'],
] as const)(
  'users who have left the page notice nothing of a late %s',
  async (how, page, message) => {
    const left = await askForCode();
    act(() => left.navigation.goBack());
    await left.come(how);
    expect([left.navigation.getCurrentRoute()?.name, toast()]).toEqual(['FindPasswordPage', '']);
    screen.unmount();

    const stayed = await askForCode();
    await stayed.come(how);
    expect([stayed.navigation.getCurrentRoute()?.name, toast()]).toEqual([page, message]);
  },
);
