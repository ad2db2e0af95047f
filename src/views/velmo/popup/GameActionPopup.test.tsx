import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { POPUP_KINDS } from '@/config/game/popups';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import type { GamePopup } from '@/store/game/overlays';
import { type RootState, rootReducer } from '@/store/rootReducer';
import { GameOverlays } from '@/views/velmo/navigator/GameOverlays';
import { useSessionNotice } from '@/views/velmo/navigator/useSessionNotice';

const { success, failure } = POPUP_KINDS;
const refused: GamePopup = { type: failure, item: { message: 'Not enough Dol' } };

function Above() {
  useSessionNotice();
  return <GameOverlays />;
}

function show() {
  const store = createStore<RootState, AppAction>(rootReducer);
  render(
    <Provider store={store}>
      <Above />
    </Provider>,
  );
  const send = (...actions: AppAction[]) =>
    act(async () => {
      for (const action of actions) store.dispatch(action);
    });
  const user = userEvent.setup();
  return {
    send,
    confirm: () => user.press(screen.getByText('CONFIRM')),
    status: () => store.getState().statusVelmoReducer,
    game: () => store.getState().userVelmoReducer,
    splash: () => store.getState().splash,
  };
}

const windows = () => screen.queryAllByText('NOTIFICATION').length;
const sessionText = () => screen.queryByText(/Please login again/);

test.each<[string, AppAction[]]>([
  ['nothing else', []],
  ['another popup', [gameActions.statusPopupNoti({ type: success })]],
  ['an outcome', [gameActions.showModalStatus(refused)]],
])('the popup for an ended session replaces %s, and opens the sign-in', async (_, before) => {
  const { send, confirm, splash, game } = show();
  await send(...before);
  await send(gameActions.setExpiredToken(true));
  expect(sessionText()).toBeOnTheScreen();
  expect(windows()).toBe(1);

  // A screen reports a failure of its own, by an action that closes an open popup.
  await send(gameActions.statusPopupNoti(refused));
  expect(sessionText()).toBeOnTheScreen();
  expect(windows()).toBe(1);

  await confirm();
  expect(splash().isAuth).toBe(true);
  expect(game().expiredToken).toBeFalsy();
  expect(windows()).toBe(0);
});

test('outcomes are shown one after the other, and then removed', async () => {
  const { send, confirm, game } = show();
  await send(
    {
      type: 'SUCCESS_GET_MATCH',
      getApiMatch: { status: 400, data: { success: false, message: '' } },
    },
    gameActions.showModalStatus(refused),
    gameActions.statusPopupNoti({ type: success }),
  );
  expect(screen.getByText('SUCCESS')).toBeOnTheScreen();
  expect(windows()).toBe(1);
  expect(game().successMatch).toBeDefined();

  await confirm();
  expect(game().successMatch).toBeUndefined();
  expect(screen.getByText('Not enough Dol')).toBeOnTheScreen();
  await confirm();
  expect(windows()).toBe(0);
});

test('a failure without a message has a general text, and only that of a fight removes the lock', async () => {
  const { send, confirm, status } = show();
  await send(
    gameActions.lockAction(true),
    gameActions.statusPopupNoti({ type: failure, item: {} }),
  );
  expect(screen.getByText(/contact admin/)).toBeOnTheScreen();
  await confirm();
  expect(status().stateLockAction).toBe(true);

  await send(gameActions.statusPopupNoti({ ...refused, nameType: 'fight' }));
  await confirm();
  expect(status().stateLockAction).toBe(false);
});
