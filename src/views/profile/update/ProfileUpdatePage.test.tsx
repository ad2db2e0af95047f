import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { RequestError } from '@/api/http';
import { sendProfileUpdate } from '@/api/profileApi';
import type { Routes } from '@/config/routes';
import { realmGetAll, realmUpsert } from '@/database';
import { showBlockingAlert } from '@/platform/alert';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import ProfileUpdatePage from './ProfileUpdatePage';

jest.mock('@/api/profileApi');
jest.mock('@/platform/alert');
const request = jest.mocked(sendProfileUpdate);
const alert = jest.mocked(showBlockingAlert);
const Stack = createNativeStackNavigator<Routes>();

const PROFILE = {
  witness: 'alice',
  nationality: 'JP',
  gender: 1,
  name: 'Haru Sato',
  birthName: '佐藤__春',
  birthday: '1990-02-03',
};
const USER = { userId: 'haru1', token: 't', isNonKycUser: false };

const confirm = () =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' })));

test('the user reviews the profile and sends it, again after a failure', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  store.dispatch(accountActions.updateAccount(USER));
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(USER) });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="ProfileUpdate"
            component={ProfileUpdatePage}
            initialParams={{ ...PROFILE, countryName: 'Japan', showsName: true }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.getByText('佐藤 春')).toBeOnTheScreen();

  const data = { success: false, message: '' } as const;
  request.mockRejectedValueOnce(new RequestError('Down', { status: 503, data }));
  await confirm();
  expect(alert.mock.lastCall?.[0].message).toMatch('maintenance');
  expect(store.getState().account.profileUpdated).toBeUndefined();

  request.mockResolvedValueOnce({ success: true });
  await confirm();
  expect(request).toHaveBeenLastCalledWith({ token: 't', userId: 'haru1', ...PROFILE });
  expect(alert.mock.lastCall?.[0].message).toMatch('Updated successfully');
  expect(store.getState().account.profileUpdated).toBe(1);
  const [stored] = (await realmGetAll('USER_SCHEMA')) ?? [];
  expect(JSON.parse(stored?.data ?? '')).toEqual({ ...USER, profileUpdated: 1 });
});
