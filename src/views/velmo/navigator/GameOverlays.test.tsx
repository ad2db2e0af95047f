import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import { POPUP_KINDS } from '@/config/game/popups';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import { hat } from '@/store/game/testPlayer';
import { type RootState, rootReducer } from '@/store/rootReducer';
import { GameOverlays } from './GameOverlays';

jest.mock('./gameScreens', () => {
  const Broken = () => {
    throw new Error('cannot be drawn');
  };
  const GameBuyModal = ({ status }: { status: boolean }) => (status ? Broken() : null);
  return new Proxy({}, { get: (_, name) => (name === 'GameBuyModal' ? GameBuyModal : Broken) });
});

const success = { type: POPUP_KINDS.success };

test.each<[string, AppAction]>([
  ['the details of an item', gameActions.showDetailItem(hat)],
  ['the popup', gameActions.statusPopupNoti(success)],
  ['an outcome', gameActions.showModalStatus(success)],
  ['the welcome', gameActions.showWelcome(true)],
  ['a purchase', gameActions.statusModalBox({ type: POPUP_KINDS.buyEnergy })],
  ['an upgraded star', gameActions.showNotiUpgrade(true)],
  ['a running upgrade', gameActions.showUpgrading(true)],
  ['the odds of a gift', gameActions.showRandomBoxPopup(true)],
  ['a gift', gameActions.showRewardRandomBoxPopup(true)],
  ['the phone number', gameActions.showScreen(PHONE_VERIFY_OVERLAY)],
  ['the code from the phone', gameActions.showScreen(PHONE_CODE_OVERLAY)],
])('when %s fails, a dialog says so and closes it', (_, opening) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore<RootState, AppAction>(rootReducer);
  render(
    <Provider store={store}>
      <GameOverlays />
    </Provider>,
  );
  // It can be opened again afterwards.
  for (let time = 0; time < 2; time += 1) {
    act(() => void store.dispatch(opening));
    expect(screen.getByText(/contact admin/)).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Ok' }));
    expect(screen.queryByText(/contact admin/)).toBeNull();
  }
});

test('a player who has left the game before the welcome showed is greeted on coming back', () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore<RootState, AppAction>(rootReducer);
  const overlays = (isGameFocused: boolean) => (
    <Provider store={store}>
      <GameOverlays isGameFocused={isGameFocused} />
    </Provider>
  );
  store.dispatch(gameActions.showWelcome(true));
  const { rerender } = render(overlays(false));
  expect(screen.queryByText(/contact admin/)).toBeNull();
  rerender(overlays(true));
  expect(screen.getByText(/contact admin/)).toBeOnTheScreen();
});
