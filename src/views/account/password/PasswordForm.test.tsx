import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { changePassword } from '@/api/passwordResetApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { accountActions, toastActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { PasswordForm } from './PasswordForm';

jest.mock('@/api/passwordResetApi');
const request = jest.mocked(changePassword);
const Stack = createNativeStackNavigator();
const Page = () => <PasswordForm isUpdate={false} openNext={jest.fn()} />;
const UpdatePage = () => <PasswordForm isUpdate openNext={jest.fn()} />;

beforeEach(() => void store.dispatch(toastActions.updateToast({ message: '' })));

async function show(marked: boolean) {
  await keyValueStore.set(STORAGE_KEYS.PASSWORD_SET_FLAG, String(marked));
  request.mockReset().mockResolvedValue({ success: true });
  await open();
}

async function open(page = Page) {
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="form" component={page} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
}

/** The field keeps the focus, as it does until the user presses something. */
const fill = (testID: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(testID), text);
const leave = (testID: string) => fireEvent(screen.getByTestId(testID), 'endEditing');

const submit = () =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' })));

it('asks for the old password if the account has one, and sends both without blanks', async () => {
  await show(true);
  fill('newPassword', 'new 2026 one');
  fill('newPasswordAgain', 'new2026one');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  fill('oldPassword', ' old 2026 one');
  await submit();
  expect(request.mock.calls).toEqual([['', '', 'new2026one', 'old2026one']]);
});

it.each([
  [null, 0],
  ['ann@velmora.example', 1],
])(
  'advises a user with the address %s to reset the password by email: %i',
  async (email, times) => {
    store.dispatch(accountActions.updateAccount({ email }));
    await open(UpdatePage);
    expect(screen.queryAllByText(/by email/)).toHaveLength(times);
  },
);

it('reports the new password even if the phone can’t note that there is one', async () => {
  await show(false);
  expect(screen.queryByTestId('oldPassword')).toBeNull();
  jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('full'));
  fill('newPassword', 'new2026one');
  fill('newPasswordAgain', 'new2026one');
  await submit();
  expect(request.mock.calls).toEqual([['', '', 'new2026one', '']]);
  expect(store.getState().messageToast.message).toBe('Set password successfully!');
});

it('shows the error of the new password itself before that of a difference', async () => {
  await show(false);
  fill('newPassword', 'new2026one');
  leave('newPassword');
  fill('newPasswordAgain', 'new2026two');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  leave('newPasswordAgain');
  expect(screen.getByText('Password does not match')).toBeVisible();
  fill('newPassword', 'short');
  leave('newPassword');
  expect(screen.queryByText('Password does not match')).toBeNull();
  expect(screen.getByText(/between 8 and 30 characters/)).toBeVisible();
});

it('waits for the change of an earlier visit, and then asks for the password that it has set', async () => {
  await show(false);
  let answer = (_: { success: true }) => {};
  request.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const send = (password: string) => {
    fill('newPassword', password);
    fill('newPasswordAgain', password);
    return submit();
  };
  await send('new2026one');
  screen.unmount();

  await open();
  await send('new2026two');
  expect(request).toHaveBeenCalledTimes(1);
  await act(async () => answer({ success: true }));
  fill('oldPassword', 'new2026one');
  await submit();
  expect(request).toHaveBeenLastCalledWith('', '', 'new2026two', 'new2026one');
});
