import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { Routes } from '@/config/routes';
import { replaceGameLists } from '@/database/gameRealmCache';
import { setServiceTime } from '@/helpers/time/serviceClock';
import { HOUR_MS } from '@/rules/dates';
import { gameActions } from '@/store/game/gameActions';
import GameRoot from './GameRoot';
import { enter } from './testEntrance';
import { nextGain } from './usePlayerRefresh';

jest.mock('@/database/gameRealmCache');
jest.mock('@/views/velmo/navigator/GameNavigator', () => ({
  __esModule: true,
  default: () => null,
}));

const Tab = createBottomTabNavigator<Routes>();
const Nothing = () => null;

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Opens the game. Its service gives the next spin in half an hour, and its clock is four minutes behind. */
async function play() {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const navigation = createNavigationContainerRef<Routes>();
  const game = enter(
    <NavigationContainer ref={navigation}>
      <Tab.Navigator tabBar={Nothing} screenOptions={{ headerShown: false }}>
        <Tab.Screen name="GameStart" component={GameRoot} />
        <Tab.Screen name="MainTabs" component={Nothing} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  const now = Date.now() - 4 * 60_000;
  setServiceTime(now);
  const next = { nextRefill: now + HOUR_MS / 2, nextDay: now + 20 * HOUR_MS };
  await pass(2000);
  game.answerUser(1, next);
  await pass(200);
  game.requests();
  return {
    ...game,
    answer: (hours: number) =>
      game.answerUser(1, { ...next, nextRefill: next.nextRefill + hours * HOUR_MS }),
    requests: () => game.requests().map(({ type }) => type),
    open: (name: 'GameStart' | 'MainTabs') => act(async () => navigation.navigate(name)),
    switchTo: (currentState: 'active' | 'background') =>
      act(async () => {
        Object.assign(AppState, { currentState });
        for (const [, tell] of listen.mock.calls) tell(currentState);
      }),
  };
}

const RECORD = ['GET_USER', 'GET_L2'];

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0.6);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  setServiceTime(Date.now());
  // A test may end with the app in the background.
  Object.assign(AppState, { currentState: 'active' });
});

test('whoever comes back from the wallet or another app sees what has changed', async () => {
  const { open, switchTo, requests, answer } = await play();
  for (const [leave, comeBack] of [
    [() => open('MainTabs'), () => open('GameStart')],
    [() => switchTo('background'), () => switchTo('active')],
  ] as const) {
    await leave();
    await pass(3 * HOUR_MS);
    expect(requests()).toEqual([]);
    await comeBack();
    await pass(200);
    expect(requests()).toEqual(RECORD);
    answer(8);
    await pass(200);
    expect(requests()).toEqual([]);
  }
  // The lists of the game are still the same, so the phone doesn't store them again.
  expect(replaceGameLists).toHaveBeenCalledTimes(1);
});

test('what the service gives by the hour arrives by its clock, and not in the middle of a fight', async () => {
  const { requests, answer, report } = await play();
  await pass(HOUR_MS / 2 - 3000);
  expect(requests()).toEqual([]);
  await pass(3000);
  expect(requests()).toEqual(RECORD);
  answer(1);

  report(gameActions.lockAction(true));
  await pass(HOUR_MS + 60_000);
  expect(requests()).toEqual([]);
  report(gameActions.lockAction(false));
  await pass(200);
  expect(requests()).toEqual(RECORD);
});

test('without a network it tries again, less and less often, and not while the app is hidden', async () => {
  const { requests, fail, switchTo } = await play();
  await switchTo('background');
  await switchTo('active');
  await pass(200);
  for (const seconds of [3, 6, 12, 15, 15]) {
    expect(requests()).toEqual(RECORD);
    fail();
    await pass(1000 * seconds - 100);
    expect(requests()).toEqual([]);
    await pass(200);
  }
  fail();
  requests();
  await switchTo('background');
  await pass(HOUR_MS);
  expect(requests()).toEqual([]);
});

test('the coin for land stays as it was known, and is asked for alone until there is an answer', async () => {
  const { requests, report, state } = await play();
  const coin = { balance: 7 };
  report({ type: 'SUCCESS_GET_L2', getL2Coin: { success: true, data: coin } });
  for (const seconds of [3, 6]) {
    report({ type: 'ERROR_GET_L2', err: undefined });
    await pass(1000 * seconds);
    expect(requests()).toEqual(['GET_L2']);
    expect(state().userVelmoReducer.L2CoinInfor).toEqual(coin);
  }
  report({ type: 'SUCCESS_GET_L2', getL2Coin: { success: true, data: coin } });
  await pass(60_000);
  expect(requests()).toEqual([]);
});

test.each([
  ['the next hour', { spin: 29, energy: 100 }, 5],
  ['the next hour', { spin: 30, energy: 99 }, 5],
  ['the next day, with nothing to refill', { spin: 31, energy: 100 }, 8],
  ['nothing before the service has answered', { nextRefill: undefined }, undefined],
])('the player next gets something with %s', (_, player, time) => {
  expect(nextGain({ nextRefill: 5, nextDay: 8, ...player }, 100)).toBe(time);
});
