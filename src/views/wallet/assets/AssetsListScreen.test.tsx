/*
 * Runs the assets list in a real navigator with the app's real store and storage, and replaces
 * only fetch, the clock and console.log. Each test seeds the stored balances and chooses the
 * answers before it calls open, since opening the list may already send requests. After that it
 * presses buttons, lets fake time pass with settle, and checks amounts, colours, toasts, popups
 * and what was stored. The store outlives a single test, so messages that matter are cleared
 * before the step that should set them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { colors } from '@/config/theme';
import { realmGetAll, realmUpsert } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { accountActions, toastActions } from '@/store/actionCreators';
import { hidePopup } from '@/store/feedback';
import { store } from '@/store/store';
import AssetsListScreen from './AssetsListScreen';

const ask = jest.spyOn(globalThis, 'fetch');
const Stack = createNativeStackNavigator<Routes>();

/**
 * Carries the balance under both field names, so one helper can answer for the different kinds.
 * The success flag and the HTTP status vary separately because either can signal a failure.
 */
const answer = (balance: number, success = true, status = 200) =>
  Response.json(
    { success, message: 'Not now.', data: { balance, sKovaBalance: balance } },
    { status },
  );

/**
 * Signs a user in before rendering. The transfer page is a stub whose text goes back, which is
 * enough to leave the list and return to it.
 */
async function open(isNonKycUser = false) {
  store.dispatch(accountActions.updateAccount({ userId: 'anna', token: 'token', isNonKycUser }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="AssetsListScreen" component={AssetsListScreen} />
          <Stack.Screen name="TransferScreen">
            {({ navigation }) => <Text onPress={navigation.goBack}>Done</Text>}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
}

/** Until the request has been answered and the busy overlay has gone. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const row = (name: string) => within(screen.getByTestId(`asset${name}`));
const refreshButton = (name: string) => row(name).getByRole('button', { name: `Refresh ${name}` });
async function refresh(name: string) {
  fireEvent.press(refreshButton(name));
  await settle();
}

// Fake timers must be on before open, because settle advances them. The reset also drops one-time
// answers left over from an earlier test. The default builds a new response per call, as a
// response body can be read only once. The bKova balance is removed by itself because it lives in
// the key-value store, not in the tables.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  ask.mockReset().mockImplementation(async () => answer(0));
  await emptyTables();
  await keyValueStore.remove(STORAGE_KEYS.BKOVA_BALANCE);
});

test('a balance from last time is quiet until it is refreshed, and a failed refresh can be repeated', async () => {
  await realmUpsert('ALLCOIN_SCHEMA', { id: 1, aKova: '1,200', gKova: '70' });
  await open();
  const quiet = { color: colors.quiet };
  expect(row('aKova').getByText('1,200ϟ')).toHaveStyle(quiet);

  // First a refusal with status 200, then a success flag with status 503. The toast is emptied
  // each time so that the message of the first round can't satisfy the second.
  for (const failure of [answer(9, false), answer(9, true, 503)]) {
    store.dispatch(toastActions.updateToast({ message: '' }));
    ask.mockResolvedValueOnce(failure);
    await refresh('aKova');
    expect(store.getState().messageToast.message).toBe('Not now.');
    expect(row('aKova').getByText('1,200ϟ')).toHaveStyle(quiet);
  }

  // The fraction is cut off, not rounded: 1,200,000.999 becomes 1,200,000, where rounding would
  // give 1,200,001.
  ask.mockResolvedValueOnce(answer(1_200_000.999));
  await refresh('aKova');
  expect(row('aKova').getByText('1,200,000ϟ')).not.toHaveStyle(quiet);
  expect(refreshButton('aKova')).toBeDisabled();
  expect(refreshButton('gKova')).toBeEnabled();
  // Saving one kind must leave the others in the stored record as they were.
  expect(await realmGetAll('ALLCOIN_SCHEMA')).toMatchObject([{ aKova: '1,200,000', gKova: '70' }]);
});

test('a balance that the phone has never known is fetched, and not shown as 0 until then', async () => {
  await realmUpsert('ALLCOIN_SCHEMA', { id: 1, cKova: '500' });
  ask.mockRejectedValue(new Error('No connection'));
  await open();
  expect(row('gKova').getByText('-')).toBeOnTheScreen();
  expect(row('cKova').getByText('500ϟ')).toBeOnTheScreen();
  screen.unmount();

  // Now that requests succeed, the unknown gKova is fetched on opening, while the stored cKova of
  // 500 stays as it is and quiet.
  ask.mockImplementation(async () => answer(320.5));
  await open();
  expect(row('gKova').getByText('320ϟ')).toBeOnTheScreen();
  expect(row('cKova').getByText('500ϟ')).toHaveStyle({ color: colors.quiet });
});

test('after a look at another page the balances are still current, until the phone can’t ask for them', async () => {
  await open();
  // Waits on the other page but not after the return, so the caller can check what the list shows
  // before the new answer arrives.
  const lookAway = async () => {
    fireEvent.press(row('sKova').getByText('sKova'));
    await settle();
    fireEvent.press(screen.getByText('Done'));
  };
  const quiet = { color: colors.quiet };
  // Each round starts from the balance the last one ended with: 0 from opening, then 100, then 40.
  // Directly after the return the old figure must still have the normal colour.
  for (const [before, now] of [
    [0, 100],
    // The user has paid there.
    [100, 40],
  ] as const) {
    ask.mockImplementation(async () => answer(now));
    await lookAway();
    expect(row('sKova').getByText(`${before}ϟ`)).not.toHaveStyle(quiet);
    await settle();
    expect(row('sKova').getByText(`${now}ϟ`)).not.toHaveStyle(quiet);
  }

  // A failed request keeps the 40 but ends its freshness, which also enables the button again.
  ask.mockRejectedValue(new Error('No connection'));
  await lookAway();
  await settle();
  expect(row('sKova').getByText('40ϟ')).toHaveStyle(quiet);
  expect(refreshButton('sKova')).toBeEnabled();
});

test('land and lKova show one balance, whichever the user refreshes', async () => {
  await realmUpsert('ALLCOIN_SCHEMA', { id: 1, lKova: '9' });
  await open();
  const quiet = { color: colors.quiet };
  // Matches by the leading digit because lKova's amount ends with a sign and Land's doesn't.
  const shown = () => [row('Land').getByText(/^\d/), row('lKova').getByText(/^\d/)];
  for (const text of shown()) expect(text).toHaveStyle(quiet);

  for (const [name, balance] of [
    ['Land', 4],
    ['lKova', 3],
  ] as const) {
    // Reopening makes the balance stale again; otherwise lKova's button would still be disabled
    // after the round that refreshed Land.
    screen.unmount();
    await open();
    ask.mockResolvedValueOnce(answer(balance));
    await refresh(name);
    for (const text of shown()) {
      expect(text).toHaveTextContent(new RegExp(`^${balance}`));
      expect(text).not.toHaveStyle(quiet);
    }
  }
});

test.each(['lKova', 'Land'])(
  'a failed refresh of %s is told, and an ended session in a popup that leads to the sign-in',
  async (name) => {
    await realmUpsert('ALLCOIN_SCHEMA', { id: 1, lKova: '5' });
    await open();
    for (const failure of [answer(9, false), answer(9, true, 503)]) {
      store.dispatch(toastActions.updateToast({ message: '' }));
      ask.mockResolvedValueOnce(failure);
      await refresh(name);
      expect(store.getState().messageToast.message).toBe('Not now.');
      expect(row(name).getByText(/^5/)).toBeOnTheScreen();
    }

    // Closes any popup left in the shared store, so the one found below must come from the 401
    // answer.
    hidePopup(store.dispatch);
    ask.mockResolvedValueOnce(answer(0, false, 401));
    await refresh(name);
    expect(store.getState().popup).toMatchObject({ visible: true, title: 'Notice' });
  },
);

/**
 * The test IDs in the order drawn, which lets the tests compare the sequence as well as the
 * presence of rows.
 */
const rows = () => screen.getAllByTestId(/^asset/).map(({ props }) => props.testID);

test('bKova has a row only if there is some, which moves no row that can be opened', async () => {
  await open();
  const others = rows();
  expect(others).not.toContain('assetbKova');
  screen.unmount();

  ask.mockImplementation(async () => answer(1000));
  await open();
  // Land is last, so cutting it off and adding bKova before it proves that the rows above kept
  // their places.
  expect(rows()).toEqual([...others.slice(0, -1), 'assetbKova', 'assetLand']);
  expect(row('bKova').getByText('1,000ϟ')).toBeOnTheScreen();
  expect(await keyValueStore.get(STORAGE_KEYS.BKOVA_BALANCE)).toBe('1,000');
});

test('users without identity verification have a short list', async () => {
  ask.mockImplementation(async () => answer(7));
  await open(true);
  expect(rows()).toEqual(['assetgKova', 'assetcKova', 'assetzibu', 'assetLand']);
  // Land has its figure although lKova, whose balance it shows, isn't in this list.
  expect(row('Land').getByText('7')).toBeOnTheScreen();
});
