import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { rootReducer } from '@/store/rootReducer';
import { accountActions } from '@/store/slices/account';
import { viewTable } from '@/store/slices/view';
import { ScreenHeader } from './ScreenHeader';

const mockUpsert = jest.fn();
const mockCoinData = jest.fn();
const mockDrawer = jest.fn();

jest.mock('@/database', () => ({
  ...jest.requireActual('@/database/useSchemaNames'),
  realmUpsert: (...args: unknown[]) => mockUpsert(...args),
}));
jest.mock('@/helpers/kovaCoinData', () => ({
  getKovaCoinData: (...args: unknown[]) => mockCoinData(...args),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ dispatch: mockDrawer }),
}));

type Shown = Omit<ComponentProps<typeof ScreenHeader>, 'props'>;

function show(header: Shown, isNonKycUser?: boolean) {
  const store = createStore(rootReducer);
  if (isNonKycUser !== undefined)
    store.dispatch(accountActions.updateAccount({ userId: 'ann', token: 'pass', isNonKycUser }));

  const listeners = new Set<() => void>();
  const navigation = {
    goBack: jest.fn(),
    addListener(_: 'focus', listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const { unmount } = render(
    <Provider store={store}>
      <ScreenHeader props={{ navigation }} {...header} />
    </Provider>,
  );
  return { store, navigation, listeners, unmount };
}

beforeEach(() => jest.clearAllMocks());

it('leads back and shows its title in the language of the app', async () => {
  const { navigation } = show({ nonekova: 'FAQ' }, false);
  expect(screen.getByRole('header')).toHaveTextContent('FAQ');
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

it('opens the drawer where it has one, whatever else is asked', async () => {
  show({ menu: true, none: true }, false);
  await userEvent.press(screen.getByRole('button'));
  expect(mockDrawer).toHaveBeenCalledWith({ type: 'OPEN_DRAWER' });
  expect(screen.queryByRole('header')).toBeNull();
});

it('has no button on a first screen, and is not there for users without verification', () => {
  const { unmount } = show({ none: true, nonekova: ' ' }, false);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByRole('header')).toBeOnTheScreen();
  unmount();
  show({ nonekova: 'FAQ' }, true);
  expect(screen.toJSON()).toBeNull();
});

it('stores the coin data of each new invited list', () => {
  const { store } = show({}, false);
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
  expect(JSON.parse(row.data)).toEqual({ success: true, data: { me, witness: [] } });
});

it('asks for the coin data whenever its screen comes into view, for a known user only', () => {
  const nobody = show({});
  expect(nobody.listeners.size).toBe(0);
  nobody.unmount();

  const { listeners, unmount } = show({}, false);
  for (const report of listeners) report();
  expect(mockCoinData).toHaveBeenCalledWith(
    'ann',
    'pass',
    expect.any(String),
    expect.stringMatching(/^KOVA_SCHEMA/),
  );
  unmount();
  expect(listeners.size).toBe(0);
});
