/*
 * Renders the header inside a real store and a real stack navigator, with only the database write
 * and the coin data request mocked. Each test opens the page through `show`, then checks what the
 * header displays, which navigation action it sends, or what its coin data hook passes to the two
 * mocks.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import type { Routes } from '@/config/routes';
import { rootReducer } from '@/store/rootReducer';
import { accountActions } from '@/store/slices/account';
import { viewTable } from '@/store/slices/view';
import { lazyScreen } from '../lazyScreen';
import { ScreenHeader } from './ScreenHeader';

const mockUpsert = jest.fn();
const mockCoinData = jest.fn();

// The schema names stay real, so that the hook gets a true `KOVA_SCHEMA` to write to.
jest.mock('@/database', () => ({
  ...jest.requireActual('@/database/useSchemaNames'),
  // The wrapper reads `mockUpsert` only when called, since Jest lifts `jest.mock` above the
  // constants.
  realmUpsert: (...args: unknown[]) => mockUpsert(...args),
}));
jest.mock('@/api/kovaCoinData', () => ({
  getKovaCoinData: (...args: unknown[]) => mockCoinData(...args),
}));

const Stack = createNativeStackNavigator<Routes>();
const Home = () => <Text>home</Text>;

/** Opens a page with the header above a home page. The code of the page loads late. */
async function show(
  header: Omit<ComponentProps<typeof ScreenHeader>, 'props'>,
  isNonKycUser?: boolean,
) {
  const store = createStore(rootReducer);
  // Without `isNonKycUser` nobody is signed in: the account keeps its initial state.
  if (isNonKycUser !== undefined)
    store.dispatch(accountActions.updateAccount({ userId: 'ann', token: 'pass', isNonKycUser }));

  const Page = lazyScreen(async () => ({
    default: (props: { navigation: { goBack(): void } }) => (
      <ScreenHeader props={props} {...header} />
    ),
  }));
  // Collects the types of actions that no navigator handles. There is no drawer here, so
  // `OPEN_DRAWER` ends up in it.
  const asked = jest.fn();
  const navigation = createNavigationContainerRef<Routes>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation} onUnhandledAction={({ type }) => asked(type)}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="DrawerFaq" component={Page} />
          <Stack.Screen name="Land" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // With `pop`, going to a page that is already in the stack returns to it instead of adding a
  // second copy. The async `act` also lets the lazy page load.
  const go = (route: 'DrawerFaq' | 'Land') =>
    act(async () => navigation.navigate(route, undefined, { pop: true }));
  await go('DrawerFaq');
  return { store, asked, go };
}

it('shows its title, and a button that leads back', async () => {
  await show({ nonekova: 'FAQ' }, false);
  expect(screen.getByRole('header')).toHaveTextContent('FAQ');
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.getByText('home')).toBeVisible();
});

it('opens the drawer with `menu`, even if `none` is set too', async () => {
  const { asked } = await show({ menu: true, none: true }, false);
  await userEvent.press(screen.getByRole('button'));
  expect(asked).toHaveBeenCalledWith('OPEN_DRAWER');
  expect(screen.queryByRole('header')).toBeNull();
});

it('has no button with `none`, and shows nothing to users without verification', async () => {
  // A blank counts as a title, because only an empty or unset one leaves the header out.
  await show({ none: true, nonekova: ' ' }, false);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByRole('header')).toBeOnTheScreen();
  screen.unmount();
  await show({ nonekova: 'FAQ' }, true);
  expect(screen.queryByRole('header')).toBeNull();
});

it('stores the coin data of each new invited list', async () => {
  const { store } = await show({}, false);
  // The initial state holds no successful list, so opening the page writes nothing.
  expect(mockUpsert).not.toHaveBeenCalled();

  const me = { start: 1 };
  const list = { success: true, me, data: [] };
  act(() => {
    store.dispatch(viewTable.successGetInvitedList({ status: 200, data: list }));
  });
  expect(mockUpsert).toHaveBeenCalledTimes(1);
  const [schema, row] = mockUpsert.mock.calls[0];
  expect(schema).toMatch(/^KOVA_SCHEMA/);
  expect(row.id).toBe(1);
  // The list's `data` is stored under the name `witness`, beside `me`.
  expect(JSON.parse(row.data)).toEqual({ success: true, data: { me, witness: [] } });
});

it('fetches the coin data at each visit, also the first, if a user is signed in', async () => {
  await show({});
  // Needs mocks that are cleared between tests, since the earlier ones sign `ann` in and so make
  // this call.
  expect(mockCoinData).not.toHaveBeenCalled();
  screen.unmount();

  const { go } = await show({}, false);
  const schema = expect.stringMatching(/^KOVA_SCHEMA/);
  expect(mockCoinData.mock.calls).toEqual([['ann', 'pass', expect.any(String), schema]]);
  await go('Land');
  expect(mockCoinData).toHaveBeenCalledTimes(1);
  // The page stayed mounted below `Land`, so this second call comes from its new focus and not
  // from a new mount.
  await go('DrawerFaq');
  expect(mockCoinData).toHaveBeenCalledTimes(2);
});
