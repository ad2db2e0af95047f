import { act, render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { switchLanguage } from '@/locales/switchLanguage';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import { type RootState, rootReducer } from '@/store/rootReducer';
import { GameMenu } from './GameMenu';

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 760 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

function show() {
  const store = createStore<RootState, AppAction>(rootReducer);
  const navigate = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <GameMenu navigation={{ navigate }} />
      </Provider>
    </SafeAreaProvider>,
  );
  const send = (action: AppAction) => act(() => void store.dispatch(action));
  return { store, navigate, send, user: userEvent.setup() };
}

const tab = (name: string) => screen.getByRole('tab', { name });
const marked = () => screen.getByRole('tab', { selected: true });
const entry = (name: string) => screen.queryByRole('menuitem', { name });

test('an entry opens its tab and is marked, or the group that contains it is', async () => {
  const { user, navigate } = show();
  expect(marked()).toBe(tab('Home'));

  await user.press(tab('Inventory'));
  expect(navigate).toHaveBeenLastCalledWith('InventoryScreen', { isUpdate: true });
  expect(tab('View more')).toBeCollapsed();
  // The others open nothing, so a screen reader must not call them collapsed.
  expect(tab('Inventory')).not.toBeCollapsed();
  await user.press(tab('View more'));
  expect(tab('View more')).toBeExpanded();
  expect(marked()).toBe(tab('Inventory'));

  await user.press(screen.getByRole('menuitem', { name: 'Activity' }));
  expect(navigate).toHaveBeenLastCalledWith('ActivityScreen');
  expect(marked()).toBe(tab('View more'));
  expect(entry('Activity')).toBeNull();
});

test('its labels follow the language of the app', async () => {
  const { user } = show();
  await act(() => switchLanguage('es'));
  const names = ['Inicio', 'Inventario', 'Spin', 'Fight', 'Ver más'];
  expect(screen.getAllByRole('tab').map(({ props }) => props.accessibilityLabel)).toEqual(names);
  await user.press(tab('Ver más'));
  expect(entry('Historial')).toBeVisible();
  expect(entry('Perfil')).toBeVisible();
  await act(() => switchLanguage('en'));
});

test('any press outside of the menu of a group closes it, and so does the lock', async () => {
  const { user, navigate, send } = show();
  const lock = () => send(gameActions.lockAction(true));
  const closings = [
    () => user.press(tab('View more')),
    () => user.press(screen.getByLabelText('Close')),
    () => user.press(tab('Home')),
    lock,
  ];
  for (const close of closings) {
    await user.press(tab('View more'));
    expect(entry('Ranking')).toBeVisible();
    await close();
    expect(entry('Ranking')).toBeNull();
  }

  navigate.mockClear();
  await user.press(tab('View more'));
  await user.press(tab('Spin'));
  expect(entry('Ranking')).toBeNull();
  expect(navigate).not.toHaveBeenCalled();

  send(gameActions.lockAction(false));
  expect(entry('Ranking')).toBeNull();
});

test('a reward that is ready shows as a dot on the group and on its entry, and is told', async () => {
  const { user, store, send } = show();
  const startTime = Date.now() - 600_001;
  const data = { activity: { id: 100, startTime, active: true, limit: 2 } };
  send({
    type: 'SUCCESS_GET_ACTIVITIES',
    getApiGetActivities: { status: 200, data: { success: true, message: '', data } },
  });
  expect(screen.queryByTestId('menuDot')).toBeNull();

  const kept = { class: 'activity', type: 'workout' };
  send(gameActions.setInforActivities([{ id: 100, ...kept }]));
  expect(store.getState().statusVelmoReducer.showReward).toBe(true);
  expect(screen.getAllByTestId('menuDot')).toHaveLength(1);
  await user.press(tab('View more, Activity, Completed'));
  expect(screen.getAllByTestId('childMenuDot')).toHaveLength(1);
  expect(entry('Activity, Completed')).toBeVisible();
});
