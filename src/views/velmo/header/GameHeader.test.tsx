/*
 * Tests the header through the store and the focus of its screen, since these two decide most of
 * what it does: how a balance changes, who sees the logo button, when a purchase is told and when
 * a reward is found. Leaving the screen and coming back stands for a change of the tab. The clock
 * is simulated, so both the short count of a figure and the long run of an activity pass at once.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import type { GameUser } from '@/api/contract/gameRecords';
import { ACTIVITY_DURATION_MS } from '@/config/game/gameConstants';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { POPUP_KINDS } from '@/config/game/popups';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import { accountActions } from '@/store/slices/account';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import { GameHeader } from './GameHeader';

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
/**
 * Wrapped in act, so that state set by a timer has reached the screen before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** An answer of the service that changes the player. */
const changed = (data: Partial<GameUser>): AppAction => ({
  type: 'SUCCESS_GET_REWARD',
  getApiGetReward: { status: 200, data: { success: true, data } },
});

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a balance counts up when it grows, and changes at once when it falls', async () => {
  const { send, leave, comeBack } = await showGameScreen(
    <GameHeader name={GAME_SCREEN_NAMES.leaderboard} />,
    { user: { dol: 100 } },
  );
  await send(changed({ dol: 900 }));
  // The old figure is still there right after the answer. After 300 ms the figure is somewhere
  // between the two, and after 700 ms it has arrived.
  expect(screen.getByText('100')).toBeOnTheScreen();
  await pass(300);
  expect(screen.queryByText('100')).toBeNull();
  expect(screen.queryByText('900')).toBeNull();
  await pass(400);
  expect(screen.getByText('900')).toBeOnTheScreen();

  await send(changed({ dol: 50 }));
  expect(screen.getByText('50')).toBeOnTheScreen();

  // The balance grows while the screen is out of sight, so the new figure stands there at once
  // instead of counting up.
  await leave();
  await send(changed({ dol: 700 }));
  await comeBack();
  expect(screen.getByText('700')).toBeOnTheScreen();
});

test('the home tells what steps have brought, and no balance that the service hasn’t told', async () => {
  const walk = { walkCount: 3, lastRewardTime: Date.now(), dailyRewardCount: 3 };
  await showGameScreen(<GameHeader name={GAME_SCREEN_NAMES.home} />, {
    before: [
      { type: 'SUCCESS_GET_REWARK_WALK', getRewardWalk: { success: true, data: walk } },
      { type: 'ERROR_GET_L2', err: { status: 503, data: { success: false, message: 'Later' } } },
    ],
  });
  // The walk figure comes from the answer about steps. The request for the other balance has
  // failed, so its value is still undefined and a dash is shown, not a zero.
  expect(screen.getByTestId('balanceWalk')).toHaveTextContent('1.5K');
  expect(screen.getByTestId('balanceKova')).toHaveTextContent('–');
});

test('only the shown screen tells how buying energy has ended', async () => {
  const { send, leave, comeBack } = await showGameScreen(
    <GameHeader name={GAME_SCREEN_NAMES.leaderboard} />,
    { before: [gameActions.statusModalBox({ type: POPUP_KINDS.buyEnergy })] },
  );
  await send(gameActions.statusModalBox({ type: POPUP_KINDS.buyEnergy }));
  await pass(250);
  await leave();
  // The answer arrives while the screen is hidden. It has to wait in the store and be told on
  // return, because dropping it would leave the player without a word.
  await send({ type: 'ERROR_BUY_ITEM', err: { success: false, message: 'Your energy is full.' } });
  expect(screen.queryByText('Your energy is full.')).toBeNull();
  await comeBack();
  expect(screen.getByText('Your energy is full.')).toBeOnTheScreen();
});

test('a reward that has become ready meanwhile is found when the player changes the tab', async () => {
  const { send, leave, comeBack, state } = await showGameScreen(
    <GameHeader name={GAME_SCREEN_NAMES.leaderboard} />,
    { user: { activity: { id: 100, startTime: Date.now(), active: true, limit: 3 } } },
  );
  // The row carries the same id as the player's activity, 100, which ties the two together.
  const row = { id: 100, class: 'activities', type: 'workout' };
  await send(gameActions.setInforActivities([row]));
  const isReady = () => state().statusVelmoReducer.showReward;
  // One millisecond past the full duration the activity is over, yet nothing has changed in the
  // store, as no timer watches it. Only the new focus starts the check.
  await pass(ACTIVITY_DURATION_MS + 1);
  expect(isReady()).toBe(false);
  await leave();
  await comeBack();
  expect(isReady()).toBe(true);
});

// After the description, the columns say whether the user lacks verification, whether the wallet
// is active, and whether the button is expected.
test.each([
  ['with a verified identity', false, false, true],
  ['without one', true, false, false],
  ['without one, but with an active wallet', true, true, true],
])('a user %s may leave the game: %s', async (_, isNonKycUser, isActiveWallet, mayLeave) => {
  await showGameScreen(<GameHeader name={GAME_SCREEN_NAMES.home} />, {
    before: [
      accountActions.updateAccount({ isNonKycUser }),
      { type: 'GET_COIN_AMOUNT_ACTIVE_WALLET', isActiveWallet },
    ],
  });
  expect(screen.queryAllByRole('button', { name: 'Open the main pages' })).toHaveLength(
    mayLeave ? 1 : 0,
  );
});

test('while the reel or a fight runs, the energy offer stays closed', async () => {
  const { send } = await showGameScreen(<GameHeader name={GAME_SCREEN_NAMES.leaderboard} />);
  const plus = screen.getByRole('button', { name: 'Get energy' });
  // The lock is the one that a fight sets while it is on. The same button works again after the
  // lock is lifted, and as the header toggles the offer, a first press that had got through would
  // make the second one close it.
  await send(gameActions.lockAction(true));
  await user.press(plus);
  expect(screen.queryByText('More energy')).toBeNull();
  await send(gameActions.lockAction(false));
  await user.press(plus);
  expect(screen.getByText('More energy')).toBeOnTheScreen();
});
