/*
 * Plays the spin screen against a store, with answers sent in by hand and time moved by fake
 * timers. Each test mounts the screen through show, presses buttons by their spoken names, and
 * lets the phases pass: a second of launch, LANDING_MS of landing and a second of showing the
 * result. What counts as a spin is a GET_SPIN request, and the store's lock tells whether a series
 * is still running. The order of press, wait and answer matters, because an answer is meant for
 * the request before it.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { GameUser } from '@/api/contract/gameRecords';
import { JACKPOT_TEXT } from '@/config/game/gameIds';
import { setReducedMotion } from '@/platform/testReducedMotion';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import { player } from '@/store/game/testPlayer';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import SpinScreen from './SpinScreen';
import { LANDING_MS } from './spinReducer';

// The fake timers must be in place before a screen mounts and sets its own.
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const spinItem = { ...player.spinItem, extraSpin: 1 };

/**
 * Builds a successful answer. The figures are the player's own unless changes replaces them, so a
 * plain answer neither costs nor wins anything. The prize number stays 4; the tests tell results
 * apart by their text.
 */
function answer(text: string, changes: Partial<GameUser> = {}): AppAction {
  const { spin, dol, exp, energy } = player;
  const data = { spin, spinItem, dol, exp, energy, ...changes, result: { number: 4, text } };
  return { type: 'SUCCESS_GET_SPIN', getApiSpin: { status: 200, data: { success: true, data } } };
}
const refusal: AppAction = {
  type: 'SUCCESS_GET_SPIN',
  getApiSpin: { status: 409, data: { success: false, message: 'The reel is being oiled.' } },
};
/**
 * The request ended without any response, as opposed to a refusal, which has a status and a
 * message.
 */
const noAnswer: AppAction = { type: 'SUCCESS_GET_SPIN', getApiSpin: undefined };

/**
 * Mounts the screen and returns what the tests do to it and read from it. The user's fields
 * override the default stock of one extra spin. The spy has to be set before the mounting, or the
 * listeners added then would be missed.
 */
async function show(user: Partial<GameUser> = {}) {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const game = await showGameScreen(<SpinScreen />, { user: { spinItem, ...user } });
  return {
    ...game,
    press: (name: string) => userEvent.press(screen.getByRole('button', { name })),
    // The async act also lets promises and renders settle, so wait(0) is useful for work that is
    // due at once.
    wait: (ms: number) => act(async () => jest.advanceTimersByTime(ms)),
    openOtherApp: () =>
      act(async () => {
        // Calls the recorded listeners by hand, since no real app switch happens in a test.
        for (const [event, tell] of listen.mock.calls) if (event === 'change') tell('background');
      }),
    spins: () => game.sent('GET_SPIN').length,
    isLocked: () => game.state().statusVelmoReducer.stateLockAction,
  };
}

const button = (name: string) => screen.getByRole('button', { name });
const result = () => screen.getByTestId('spinResult');
const extraSpins = () => screen.getByTestId('extraSpins');

test('the request leaves after a second, and nothing gives the result away before the reel stops', async () => {
  const { press, wait, send, sent, isLocked } = await show();
  await userEvent.press(screen.getByRole('radio', { name: 'x2' }));
  await press('SPIN');
  expect(button('STOP')).toBeEnabled();
  expect(screen.getByRole('radio', { name: 'x5' })).toBeDisabled();
  expect(isLocked()).toBe(true);
  // At 900 ms nothing is sent and at 1000 ms the request is there, which pins the length of the
  // launch from both sides.
  await wait(900);
  expect(sent('GET_SPIN')).toEqual([]);
  await wait(100);
  expect(sent('GET_SPIN')).toMatchObject([
    { data: { userId: 'ann', gameToken: 'game', qtySpin: 2 } },
  ]);

  // The answer takes free spins down to 2 and extra ones up to 101. During the landing the loss
  // may show, but the extra spins must stay at 1 and the ribbon must keep its greeting.
  const won = { dol: 900, spin: 2, spinItem: { ...spinItem, extraSpin: 101 } };
  await send(answer(JACKPOT_TEXT, won));
  await wait(LANDING_MS - 100);
  expect(result()).toHaveTextContent('Good luck!');
  expect(extraSpins()).toHaveTextContent('1');
  expect(screen.getByText('2/30')).toBeOnTheScreen();
  expect(screen.getByText('100')).toBeOnTheScreen();

  await wait(100);
  expect(result()).toHaveTextContent(JACKPOT_TEXT);
  expect(extraSpins()).toHaveTextContent('101');
  // A jackpot ends the series, so after the second of showing the lock is gone and SPIN is back
  // instead of a new launch.
  await wait(1000);
  expect(screen.getByText('900')).toBeOnTheScreen();
  expect(isLocked()).toBe(false);
  expect(button('SPIN')).toBeEnabled();
});

test('without motion the result comes with the answer, and the next spin no sooner than usual', async () => {
  await setReducedMotion(true);
  const { press, wait, send, spins } = await show();
  await press('SPIN');
  // There is no launch to wait for, so the request leaves with the timers that are due at once.
  await wait(0);
  expect(spins()).toBe(1);
  await send(answer('Dol +10'));
  await wait(0);
  expect(result()).toHaveTextContent('Dol +10');
  // The pause is as long as the launch, landing and showing of a moving reel together. One
  // millisecond before its end there is still one request, and the last millisecond brings the
  // second.
  await wait(1000 + LANDING_MS + 1000 - 1);
  expect(spins()).toBe(1);
  await wait(1);
  await wait(0);
  expect(spins()).toBe(2);
  // The setting is shared beyond this test, so it is put back for the next ones.
  await setReducedMotion(false);
});

test('spins repeat until there are none left', async () => {
  const { press, wait, send, spins, isLocked } = await show();
  await press('SPIN');
  await wait(1000);
  await send(answer('Dol +10'));
  await wait(LANDING_MS);
  // The showing is over and the second launch has begun. The lock must hold between two spins of a
  // series.
  await wait(1000);
  expect(isLocked()).toBe(true);
  await wait(1000);
  expect(spins()).toBe(2);

  // Both stocks are now empty, so the series ends by itself and SPIN stays disabled.
  await send(answer('Dol +10', { spin: 0, spinItem: { ...spinItem, extraSpin: 0 } }));
  await wait(LANDING_MS);
  await wait(1000);
  expect(button('SPIN')).toBeDisabled();
  expect(isLocked()).toBe(false);
  await wait(5000);
  expect(spins()).toBe(2);
});

// The last column is the number of requests. A stop during the launch still lets the spin it
// belongs to be played, so 1; leaving the screen or the app at that moment calls it off, so 0.
test.each<[string, (game: Awaited<ReturnType<typeof show>>) => Promise<unknown>, played: number]>([
  ['presses stop', ({ press }) => press('STOP'), 1],
  // The first one is not asked for yet.
  ['opens another tab', ({ leave }) => leave(), 0],
  ['opens another app', ({ openOtherApp }) => openOtherApp(), 0],
])('no spin follows once the player %s', async (_, end, played) => {
  const game = await show();
  const { press, wait, send, spins, isLocked } = game;
  await press('SPIN');
  await end(game);
  await wait(1000);
  // This answer is sent in the other cases too, where nothing was asked, and it must not set off a
  // spin there.
  await send(answer('Dol +10'));
  await wait(LANDING_MS);
  await wait(1000);
  expect(isLocked()).toBe(false);
  await wait(5000);
  expect(spins()).toBe(played);
});

test('a double press on STOP doesn’t start the reel again when it has just come to rest', async () => {
  const { press, wait, send, spins } = await show();
  await press('SPIN');
  await wait(1000);
  await send(answer('Dol +10'));
  await wait(LANDING_MS);
  // 800 ms into the second of showing, STOP is pressed. 200 ms later SPIN has taken its place, and
  // the second press of a hasty thumb would hit it.
  await wait(800);
  await press('STOP');
  await wait(200);
  await press('SPIN');
  await wait(5000);
  expect(spins()).toBe(1);

  // Once some time has passed, the same button works again.
  await press('SPIN');
  await wait(1000);
  expect(spins()).toBe(2);
});

test('nothing of a spin outlives the screen', async () => {
  const { press, unmount, wait, spins, isLocked } = await show();
  await press('SPIN');
  // The screen goes during the launch. The lock lives in the store and not in the screen, so it
  // would stay on if the screen didn't release it while leaving.
  unmount();
  expect(isLocked()).toBe(false);
  await wait(5000);
  expect(spins()).toBe(0);
});

test.each([
  ['refused', refusal, /being oiled/],
  ['not answered', noAnswer, undefined],
  ['not answered because the session ends', gameActions.setExpiredToken(true), undefined],
])('the reel stops for good when a spin is %s', async (_, end, told) => {
  const { press, wait, send, spins, isLocked } = await show();
  await press('SPIN');
  await wait(1000);
  await send(end);
  // Just the refusal carries a message to look for.
  if (told) expect(screen.getByText(told)).toBeOnTheScreen();
  await wait(LANDING_MS);
  await wait(1000);
  expect(isLocked()).toBe(false);
  // Without a prize there is no text, so the ribbon returns to its greeting, and no further spin
  // is asked for.
  expect(result()).toHaveTextContent('Good luck!');
  await wait(5000);
  expect(spins()).toBe(1);
});

// Each row gives the free spins, the extra spins, the quantity and whether SPIN is enabled. Three
// free spins are enough for x2 but not for x5, and five extra ones pay for x5 with no free ones
// left.
test.each([
  [3, 0, 'x2', true],
  [3, 0, 'x5', false],
  [0, 5, 'x5', true],
  [0, 0, 'x1', false],
])('%d free and %d extra spins: %s can be played: %s', async (spin, extraSpin, name, isEnabled) => {
  await show({ spin, spinItem: { ...spinItem, extraSpin } });
  // A quantity the player can't afford can still be chosen; it is SPIN that is disabled.
  await userEvent.press(screen.getByRole('radio', { name }));
  expect(screen.getByRole('radio', { checked: true })).toBe(screen.getByRole('radio', { name }));
  expect(button('SPIN').props.accessibilityState.disabled).toBe(!isEnabled);
});

test('buying spins is told here, other purchases are not', async () => {
  const bought: AppAction = {
    type: 'SUCCESS_BUY_ITEM',
    getApiBuyItem: {
      status: 200,
      data: {
        success: true,
        data: { spinItem: { ...spinItem, extraSpin: 6 }, energy: 0, zibu: 9 },
      },
    },
  };
  const { send } = await show();
  // The same answer stays in the store for both checks. Under another popup's kind it is ignored,
  // and once the kind is BUY_SPIN it is told.
  await send(gameActions.statusModalBox({ type: 'BEAUTY_BOX' }), bought);
  expect(screen.queryByText('SUCCESS')).toBeNull();
  await send(gameActions.statusModalBox({ type: 'BUY_SPIN' }));
  expect(screen.getByText('SUCCESS')).toBeOnTheScreen();
  expect(extraSpins()).toHaveTextContent('6');
});

test('a late answer changes the Dol also while the reel rests', async () => {
  const { send, wait } = await show();
  // This answer comes from loading the user and not from a spin, so there is no result to keep
  // secret and the new figure may show.
  await send({
    type: 'SUCCESS_GET_USER',
    getApiGetUser: {
      success: true,
      data: {
        user: { ...player, dol: 700 },
        lists: { otherItems: [], buildings: [], activities: [], ranks: [] },
      },
    },
    getApiWalk: undefined,
  });
  await wait(1000);
  expect(screen.getByText('700')).toBeOnTheScreen();
});
