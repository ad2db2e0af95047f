import { act, screen, userEvent } from '@testing-library/react-native';
import { Fragment } from 'react';
import type { GameUser } from '@/api/contract/gameRecords';
import { ITEM_CLASS, SHOP_TYPES } from '@/config/game/gameIds';
import { POPUP_KINDS } from '@/config/game/popups';
import { replaceGameLists } from '@/database/gameRealmCache';
import { buildingPrice } from '@/rules/gameRules';
import { gameActions } from '@/store/game/gameActions';
import type { GamePopup } from '@/store/game/overlays';
import { hat } from '@/store/game/testPlayer';
import { showGameScreen } from '@/views/velmo/testGameScreen';

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = (name: string) => user.press(screen.getByRole('button', { name }));

async function ask(popup: GamePopup, player: Partial<GameUser> = {}) {
  const game = await showGameScreen(<Fragment />, { user: player });
  await game.send(gameActions.statusPopupNoti(popup));
  return {
    ...game,
    /** Lets the window fade away, and the request leave after it. */
    fade: () => act(() => jest.advanceTimersByTimeAsync(250)),
  };
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const match: GamePopup = { type: POPUP_KINDS.match, param: 'bob' };

test('the request leaves once, and only after the window has gone', async () => {
  const { sent, state, fade } = await ask(match);
  await press('CONFIRM');
  await press('CONFIRM');
  expect(sent('GET_MATCH')).toEqual([]);

  await fade();
  expect(screen.queryByText('NOTIFICATION')).toBeNull();
  expect(sent('GET_MATCH').map(({ data }) => data)).toEqual([
    { userId: 'ann', token: 'pass', gameToken: 'game', matchId: 'bob' },
  ]);
  const { statusPopup, statusLoading, stateLockAction } = state().statusVelmoReducer;
  expect([statusPopup, statusLoading, stateLockAction]).toEqual([false, true, true]);
});

test('a cancelled question sends nothing, and can be asked again', async () => {
  const { sent, send, state, fade } = await ask(match);
  await press('CANCEL');
  await fade();
  expect(sent('GET_MATCH')).toEqual([]);
  expect(state().statusVelmoReducer.statusLoading).toBe(false);

  await send(gameActions.statusPopupNoti(match));
  await press('CONFIRM');
  await fade();
  expect(sent('GET_MATCH')).toHaveLength(1);
});

test.each([
  [0, true],
  [-1, false],
])('with the price of a building and %d Dol, moving is possible: %s', async (more, isPossible) => {
  const price = buildingPrice(101);
  const { sent, fade } = await ask(
    { type: POPUP_KINDS.upgradeBuilding, param: 102 },
    { buildings: [101, 100], dol: price + more },
  );
  expect(screen.getByText('20,000')).toBeOnTheScreen();
  await press('CONFIRM');
  await fade();
  expect(sent('UPGRADE_BUILDING')).toHaveLength(isPossible ? 1 : 0);
});

test.each<[GamePopup, string, coin: string]>([
  [{ type: POPUP_KINDS.upgradeItem, param: { ...hat, level: 12, indexItem: 0 } }, '1,728', 'Dol'],
  [{ type: POPUP_KINDS.repairItem, param: { ...hat, level: 12, fightValue: 2 } }, '0.6', 'Zibu'],
])('%j costs %s %s', async (popup, price, coin) => {
  await ask(popup);
  expect(screen.getByText(price)).toBeOnTheScreen();
  expect(screen.getByLabelText(coin)).toBeOnTheScreen();
});

test('a purchase takes its id from the lists of the shop, and is refused without them', async () => {
  const popup: GamePopup = { type: POPUP_KINDS.buyEnergy, quantity: 7 };
  const lists = { buildings: [], activities: [], ranks: [] };
  const product = { class: ITEM_CLASS, zibu: 1, quantity: 1 };
  await replaceGameLists({ ...lists, otherItems: [{ ...product, id: 1, type: SHOP_TYPES.spin }] });
  const { sent, send, state, fade } = await ask(popup);
  await press('CONFIRM');
  await fade();
  expect(screen.getByText(/contact admin/)).toBeOnTheScreen();
  expect(sent('BUY_ITEM')).toEqual([]);
  expect(state().statusVelmoReducer.statusLoading).toBe(false);
  await press('CONFIRM');

  await replaceGameLists({
    ...lists,
    otherItems: [{ ...product, id: 3, type: SHOP_TYPES.energy }],
  });
  await send(gameActions.statusPopupNoti(popup));
  await press('CONFIRM');
  await fade();
  expect(sent('BUY_ITEM')).toMatchObject([{ data: { itemId: 3, quantity: 7 } }]);
});
