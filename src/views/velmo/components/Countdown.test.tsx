/*
 * Checks the text of the remaining time, and what a countdown does to the store at its end. Fake
 * timers also replace `Date`, so each test moves the clock itself. `count` starts a ten-minute
 * countdown while the player is at `ACTIVITY_ID`, and the tests then vary the item, the tab and
 * the passing of time.
 */
import { act, screen } from '@testing-library/react-native';
import { ACTIVITY_ID } from '@/config/game/gameIds';
import { player } from '@/store/game/testPlayer';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import { ACTIVITY_COUNTDOWN, Countdown, SHIELD_COUNTDOWN } from './Countdown';
import { remainingText } from './useTimeLeft';

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const MINUTE = 60_000;

// At most the two largest units are shown, and the rest is cut off, not rounded: 90,061 s are 1 d
// 1 h 1 m 1 s, and 427.9 s give 7 m 07 s.
test.each([
  [90_061, '1 d 1 h'],
  [3_661, '1 h 1 m'],
  [3_599, '59 m 59 s'],
  [427.9, '7 m 07 s'],
  [7, '07 s'],
  [0, '00 s'],
])('%s seconds are %s', (seconds, text) => {
  expect(remainingText(seconds).join(' ')).toBe(text);
});

async function count(id: number) {
  const startTime = Date.now();
  const activity = { ...player.activity, id: ACTIVITY_ID, startTime };
  const game = await showGameScreen(
    <Countdown startTime={startTime} item={{ id, time: 10 * MINUTE }} name={ACTIVITY_COUNTDOWN} />,
    { user: { activity } },
  );
  return { ...game, isReady: () => game.state().statusVelmoReducer.showReward };
}

test('an activity counts by the clock, also after the app was away, and then offers the reward', async () => {
  const { isReady } = await count(ACTIVITY_ID);
  expect(screen.getByText('10 m 00 s')).toBeOnTheScreen();
  // While the phone sleeps, no second is counted.
  jest.setSystemTime(Date.now() + 5 * MINUTE);
  // One tick is enough to catch up: 5 minutes and 1 second have passed, which leaves 4 m 59 s.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('4 m 59 s')).toBeOnTheScreen();
  expect(isReady()).toBe(false);
  act(() => jest.advanceTimersByTime(5 * MINUTE));
  expect(isReady()).toBe(true);
});

test('on another tab an activity is not counted, but its end is told in time', async () => {
  const { isReady, leave, comeBack } = await count(ACTIVITY_ID);
  // On another tab the text is hidden from normal queries, so hidden elements are included.
  const shown = () => screen.getByText(/ m /, { includeHiddenElements: true }).children.join('');
  await leave();
  act(() => jest.advanceTimersByTime(4 * MINUTE));
  expect(shown()).toBe('10 m 00 s');
  await comeBack();
  expect(shown()).toBe('6 m 00 s');

  await leave();
  // On leaving, 6 minutes are left, and a single timeout waits for them. It fires between this
  // step, at 5:59, and the next one, at 6:01.
  act(() => jest.advanceTimersByTime(6 * MINUTE - 1000));
  expect(isReady()).toBe(false);
  act(() => jest.advanceTimersByTime(2000));
  expect(isReady()).toBe(true);
});

test('an activity that the player is not at offers nothing', async () => {
  // This id differs from that of the player's activity, so the countdown never runs and has no end
  // to tell.
  const { isReady } = await count(ACTIVITY_ID + 1);
  act(() => jest.advanceTimersByTime(11 * MINUTE));
  expect(isReady()).toBe(false);
});

test('the countdown of a shield ends at the time that is given', async () => {
  // With a `time` of 0, the start is also the end. Of the 39 m 30 s left, a shield shows only the
  // first unit.
  const end = Date.now() + 39.5 * MINUTE;
  const { state } = await showGameScreen(
    <Countdown startTime={end} item={{ time: 0 }} name={SHIELD_COUNTDOWN} />,
  );
  expect(screen.getByText('39 m')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(40 * MINUTE));
  expect(state().statusVelmoReducer.stateShowTime).toBe(false);
});
