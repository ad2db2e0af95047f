import { NavigationContainer, type NavigationProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Routes } from '@/config/routes';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { AttendanceCoachMark } from './AttendanceCoachMark';
import { KycJewelWidget } from './KycJewelWidget';

const Stack = createNativeStackNavigator<Routes>();
const ask = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'log').mockImplementation();

const Verification = () => <Text>verification</Text>;
const Attendance = () => <Text>attendance</Text>;

interface HomeProps {
  navigation: NavigationProp<Routes>;
}

function Reminder({ navigation }: HomeProps) {
  const [isDue, setIsDue] = useState(true);
  return (
    <>
      <Text accessibilityRole="button" onPress={() => setIsDue(!isDue)}>
        turn
      </Text>
      <AttendanceCoachMark isVisible={isDue} navigation={navigation} message="Check in" />
    </>
  );
}

async function showAtHome(Home: (props: HomeProps) => ReactElement) {
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Kyc" component={Verification} />
          <Stack.Screen name="AttendanceTab" component={Attendance} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
}

async function showJewels(answer: () => Promise<Response>, fields = {}) {
  ask.mockReset().mockImplementationOnce(answer);
  store.dispatch(accountActions.removeAccount());
  store.dispatch(accountActions.updateAccount({ userId: 'anna1', token: 'pass', ...fields }));
  await showAtHome(KycJewelWidget);
  fireEvent.press(screen.getByTestId('jewels'));
  return store.getState().popup.buttons;
}

const counted = (kycAdCount: number) => async () => Response.json({ success: true, kycAdCount });

test.each([
  ['no jewels', counted(0), 0],
  ['four jewels', counted(4), 4],
  ['more jewels than there are', counted(8), 5],
  ['less than none', counted(-2), 0],
  ['three before it is known how many there are', () => Promise.reject(new TypeError()), 3],
  ['three after a refusal', async () => Response.json({ success: false, message: 'Not now.' }), 3],
])('the frame shows %s', async (_, answer, drawn) => {
  const { confirm } = await showJewels(answer);
  expect(screen.queryAllByTestId(/^jewel\d/)).toHaveLength(drawn);
  expect(confirm.disabled).toBe(drawn < 5);
});

test('with five jewels the popup leads to the verification, but not for a verified user', async () => {
  expect((await showJewels(counted(5), { class: 2 })).confirm.disabled).toBe(true);
  screen.unmount();

  const { confirm } = await showJewels(counted(5), { class: 0 });
  expect(confirm.disabled).toBe(false);
  await act(async () => confirm.onPress?.());
  expect(store.getState().popup.visible).toBe(false);
  expect(screen.getByText('verification')).toBeVisible();
});

test('the reminder to check in closes at a press, and comes back only if asked to', async () => {
  await showAtHome(Reminder);
  // The first thing that a screen reader finds there is the way to close it.
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith('Check in');
  jest.useFakeTimers();
  const press = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  await press('Close');
  expect(screen.queryByText('Check in')).toBeNull();
  await press('turn');
  expect(screen.queryByText('Check in')).toBeNull();
  await press('turn');
  expect(screen.getByText('Check in')).toBeOnTheScreen();
  await press('Attendance');
  expect(screen.getByText('attendance')).toBeVisible();
  expect(screen.queryByText('Check in')).toBeNull();
  jest.useRealTimers();
});
