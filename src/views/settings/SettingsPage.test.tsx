import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UserRecord } from '@/api/contract/records';
import { sendSettings } from '@/api/profileApi';
import { realmGetAll, realmUpsert } from '@/database';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import SettingsPage from './SettingsPage';

jest.mock('@/api/profileApi');
jest.mock('@/platform/pushToken', () => ({ pushToken: async () => 'push-token' }));
const request = jest.mocked(sendSettings);
const Stack = createNativeStackNavigator();

const STORED = { id: 1, attendance: true, witness: false, dollar: true, decimalBool: 2, ant: 1 };

async function show(isNonKycUser: boolean, known: Partial<UserRecord> = {}) {
  const user = { userId: 'anna1', token: 't', isNonKycUser, ...known };
  store.dispatch(accountActions.removeAccount());
  store.dispatch(accountActions.updateAccount(user));
  await realmUpsert('SETTING_SCHEMA', STORED);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Settings" component={SettingsPage} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const notice = (name: string) => screen.getByRole('switch', { name });
const save = () => screen.getByRole('button', { name: 'Update' });

test('saving changes the notices alone, and can be tried again after a failure', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await show(false);
  await waitFor(() => expect(notice('Attendance')).toBeChecked());
  expect(save()).toBeDisabled();

  fireEvent.press(notice('New invited friends'));
  request.mockRejectedValueOnce(new Error('No answer'));
  await act(async () => fireEvent.press(save()));
  expect(await realmGetAll('SETTING_SCHEMA')).toMatchObject([STORED]);

  request.mockResolvedValueOnce({ success: true });
  await act(async () => fireEvent.press(save()));
  expect(request).toHaveBeenLastCalledWith({
    userId: 'anna1',
    token: 't',
    notiAttendance: true,
    fcmToken: 'push-token',
    notiWitness: true,
  });
  await waitFor(() => expect(save()).toBeDisabled());
  expect(notice('New invited friends')).toBeChecked();
  expect(await realmGetAll('SETTING_SCHEMA')).toMatchObject([{ ...STORED, witness: true }]);
});

test('a press counts that comes before the stored settings have been read', async () => {
  await show(false);
  // Until then the notices are off, as in the user's record.
  fireEvent.press(notice('New invited friends'));
  await waitFor(() => expect(notice('Attendance')).toBeChecked());
  expect(notice('New invited friends')).toBeChecked();
  expect(save()).toBeEnabled();
});

test('notices that another phone has turned off are not said to be on', async () => {
  await show(false, { attendanceNotices: false, witnessNotices: true });
  // Until the page has read what this phone has stored.
  await act(async () => void (await realmGetAll('SETTING_SCHEMA')));
  expect(notice('Attendance')).not.toBeChecked();
  expect(notice('New invited friends')).toBeChecked();
});

test('users without identity verification only choose the language', async () => {
  await show(true);
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.getByRole('button', { name: 'Language: English' })).toBeOnTheScreen();
});
