import { act, screen, userEvent } from '@testing-library/react-native';
import type { GameItem, GameUser } from '@/api/contract/gameRecords';
import { serviceNow, setServiceTime } from '@/helpers/time/serviceClock';
import type { ActionOf, AppAction } from '@/store/actionTypes';
import { hat, player } from '@/store/game/testPlayer';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import InventoryScreen from './InventoryScreen';

const glove: GameItem = { ...hat, id: 500, type: 'glove' };
const items = [{ ...hat, id: 100, type: 'shirt' } as const, hat, glove];

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = (role: string, name: string | RegExp) => user.press(screen.getByRole(role, { name }));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function show(more: Partial<GameUser> = {}, before: AppAction[] = []) {
  const game = await showGameScreen(<InventoryScreen />, { user: { items, ...more }, before });
  // A new screen ignores the second press of a double press.
  await pass(300);
  return game;
}

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 1, 12) });
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  setServiceTime(Date.now());
});

type HideAnswer = ActionOf<'SUCCESS_HIDE_ITEM'>['getApiHideItem'];
const hideAnswer = (getApiHideItem: HideAnswer): AppAction => ({
  type: 'SUCCESS_HIDE_ITEM',
  getApiHideItem,
});
const refused = hideAnswer({ status: 409, data: { success: false, message: 'Not now' } });
const isOn = (name: string) => screen.queryByRole('switch', { name, checked: true }) !== null;
const shown = () => [isOn('Show hat'), isOn('Show glove')];

describe('the switch for the hat', () => {
  test('moves with the press, and stays when the hat is hidden', async () => {
    const { sent, send, state } = await show();
    await press('switch', 'Show hat');
    expect(shown()).toEqual([false, true]);
    await press('switch', 'Show hat');
    expect(sent('HIDE_ITEM').map(({ data }) => data)).toEqual([
      { userId: 'ann', userToken: 'pass', gameToken: 'game', itemType: 'hat' },
    ]);

    const hidden = [{ ...hat, hide: true }, glove];
    const data = { success: true, message: '', data: { items: hidden } } as const;
    await send(hideAnswer({ status: 200, data }));
    expect(shown()).toEqual([false, true]);
    expect(state().statusVelmoReducer.statusLoading).toBe(false);
    expect(screen.queryByText('NOTIFICATION')).toBeNull();
  });

  test.each([
    ['a refusal', refused, 1],
    ['no answer', hideAnswer(undefined), 0],
  ])('goes back after %s, and works again', async (_, failure, notices) => {
    const { sent, send, state } = await show();
    await press('switch', 'Show hat');
    await send(failure);
    expect(shown()).toEqual([true, true]);
    expect(state().statusVelmoReducer.statusLoading).toBe(false);
    expect(screen.queryAllByText('Not now')).toHaveLength(notices);
    if (notices) await press('button', 'CONFIRM');

    await press('switch', 'Show hat');
    expect(sent('HIDE_ITEM')).toHaveLength(2);
  });

  test('does not bring up an old refusal when the screen opens', async () => {
    await show({}, [refused]);
    expect(screen.queryByText('NOTIFICATION')).toBeNull();
  });
});

const better = { ...hat, level: 2 };
const upgraded: AppAction = {
  type: 'SUCCESS_UPGRADE_ITEM',
  data: {
    success: true,
    message: '',
    data: {
      dol: 99,
      ability: player.ability,
      items: [better, glove],
      upgrade: { item: better, result: 'success' },
    },
  },
};

test('the result of an upgrade follows its animation, also if the screen was closed meanwhile', async () => {
  const first = await show();
  await first.send(upgraded);
  const overlays = (game: typeof first) => {
    const { upgrading, showNotiUpgrade } = game.state().statusVelmoReducer;
    return { upgrading, showNotiUpgrade };
  };
  expect(overlays(first)).toEqual({ upgrading: true, showNotiUpgrade: false });
  // The hat has risen to level 2, but the player is still to see it.
  expect(screen.getByRole('button', { name: 'hat, level 1' })).toBeOnTheScreen();
  await pass(2400);
  first.unmount();
  await pass(2500);
  expect(overlays(first)).toEqual({ upgrading: false, showNotiUpgrade: false });

  const second = await show({}, [upgraded]);
  await pass(2500);
  expect(overlays(second)).toEqual({ upgrading: false, showNotiUpgrade: true });
  expect(screen.getByRole('button', { name: 'hat, level 2', hidden: true })).toBeOnTheScreen();
});

test('a double press on the beauty box opens its window, and doesn’t close it again', async () => {
  const { state } = await show();
  const box = screen.getByRole('button', { name: 'Beauty box' });
  await user.press(box);
  await user.press(box);
  expect(state().statusVelmoReducer.statusModalBox).toBe(true);
});

test('the look from a beauty box is named', async () => {
  const { send } = await show();
  const data = { beauty: player.beauty, zibu: 0, itemId: 201 };
  await send({
    type: 'SUCCESS_BUY_BEAUTY',
    getApiBuyBeauty: { status: 200, data: { success: true, message: '', data } },
  });
  expect(screen.getByText(/Gold/)).toBeOnTheScreen();
});

test('the shield’s time shows while it runs by the service’s clock, and a dash after that', async () => {
  // The phone's clock is an hour fast.
  setServiceTime(Date.now() - 60 * 60_000);
  const spinItem = { extraSpin: 0, lucky: 12, shieldTime: serviceNow() + 20 * 60_000 };
  const { leave, comeBack } = await show({ spinItem });
  expect(screen.getByText('12')).toBeOnTheScreen();
  expect(screen.getByText('20 m')).toBeOnTheScreen();

  await leave();
  await pass(25 * 60_000);
  await comeBack();
  expect(screen.getByText('–')).toBeOnTheScreen();
});
