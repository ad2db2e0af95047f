/*
 * Tests the purchase window on a game screen with a store: which quantity it shows, when its
 * button works and which question follows. A helper fills the local lists, sets the player and
 * opens the window. The tests then press buttons by name, let the fade pass on fake timers and
 * read the actions sent. The quantity outlasts a closing, so the steps within a test build on each
 * other.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { Fragment } from 'react';
import type { GameUser } from '@/api/contract/gameRecords';
import { POPUP_KINDS, type PurchaseKind } from '@/config/game/popups';
import { replaceGameLists } from '@/database/gameRealmCache';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import { GameBuyModal } from '@/views/velmo/navigator/gameScreens';
import { showGameScreen } from '@/views/velmo/testGameScreen';

/**
 * The presses wait on timers in between, so with fake timers they would never finish unless they
 * advance these themselves.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = (name: string) => user.press(screen.getByRole('button', { name }));
/**
 * The question is sent only once the window has hidden, so time has to pass before a test looks
 * for it.
 */
const fade = () => act(() => jest.advanceTimersByTimeAsync(250));
const quantity = () => screen.getByTestId('buyQuantity').props.children;

const bought = (data: { energy: number; zibu: number }): AppAction => ({
  type: 'SUCCESS_BUY_ITEM',
  getApiBuyItem: {
    status: 200,
    data: { success: true, data: { ...data, spinItem: { extraSpin: 0, shieldTime: 0, lucky: 0 } } },
  },
});

async function offer(type: PurchaseKind, player: Partial<GameUser>) {
  await GameBuyModal.preload();
  const home = { id: 100, class: 'buildings', type: 'building', maxEnergy: 100 };
  await replaceGameLists({ otherItems: [], buildings: [home], activities: [], ranks: [] });
  const game = await showGameScreen(<Fragment />, { user: player });
  // The window sends the same action to close itself, so this may only be called while it is
  // closed.
  const open = () => game.send(gameActions.statusModalBox({ type }));
  await open();
  return { ...game, open, questions: () => game.sent('STATUS_POPUP').map(({ data }) => data) };
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('energy is sold up to the home’s limit, and the question comes once, in place of the window', async () => {
  const { questions, open, send } = await offer(POPUP_KINDS.buyEnergy, { energy: 97, zibu: 50 });
  await press('Less');
  // The limit of 100 leaves room for 3 more than 97. One less than the minimum of 1 wraps around
  // to that 3, at 10 Zibu each.
  expect(quantity()).toBe(3);
  expect(screen.getByText('-30')).toBeOnTheScreen();
  await press('BUY');
  expect(screen.queryByTestId('buyPrice')).toBeNull();
  await fade();
  expect(questions()).toEqual([{ type: POPUP_KINDS.buyEnergy, quantity: 3 }]);

  // Later there is room for less than the last purchase, but for some.
  await send(gameActions.statusPopupNoti(), bought({ energy: 98, zibu: 20 }));
  await open();
  // The 3 chosen before is still remembered, but 98 of 100 leaves room for only 2.
  expect(quantity()).toBe(2);
  await send(bought({ energy: 100, zibu: 20 }));
  // Without any room the quantity stays at its minimum of 1, and the button is disabled instead.
  expect(quantity()).toBe(1);
  expect(screen.getByRole('button', { name: 'BUY' })).toBeDisabled();
});

test('closing the window asks nothing and keeps the quantity, another one starts anew', async () => {
  const { questions, open, send } = await offer(POPUP_KINDS.buySpin, { zibu: 20 });
  await press('+100');
  // Spins start at 5, so the big step gives 105. These cost 21 Zibu, one more than the player has.
  expect(quantity()).toBe(105);
  expect(screen.getByText('1 Zibu to go')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'BUY' })).toBeDisabled();
  await press('Less');
  expect(screen.getByRole('button', { name: 'BUY' })).toBeEnabled();
  await press('Close');
  await fade();
  await open();
  expect(quantity()).toBe(100);
  await press('Close');
  await fade();

  await send(gameActions.statusModalBox({ type: POPUP_KINDS.buyEnergy }));
  // Another kind mounts a new window with its own minimum, so the 100 spins are not carried over.
  expect(quantity()).toBe(1);
  await press('Close');
  await fade();
  await open();
  // The spins start anew as well, because their state was dropped when energy took their place.
  expect(quantity()).toBe(5);
  expect(questions()).toEqual([]);
});
