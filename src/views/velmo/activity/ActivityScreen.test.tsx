import { act, screen, userEvent } from '@testing-library/react-native';
import type { GameActivity, GameUser } from '@/api/contract/gameRecords';
import { ACTIVITY_ID } from '@/config/game/gameIds';
import { replaceGameLists } from '@/database/gameRealmCache';
import { setServiceTime } from '@/helpers/time/serviceClock';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import ActivityScreen from './ActivityScreen';

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const button = (name: string | RegExp) => screen.getByRole('button', { name });

const idle: GameActivity = { id: ACTIVITY_ID, startTime: 0, active: false, limit: 9 };

async function open(player: Partial<GameUser> = {}) {
  const activities = [{ id: ACTIVITY_ID, class: 'activities', type: 'workout' }];
  await replaceGameLists({ otherItems: [], buildings: [], activities, ranks: [] });
  const game = await showGameScreen(<ActivityScreen />, { user: { activity: idle, ...player } });
  await screen.findByLabelText('Full workout');
  // A screen that has just opened ignores presses.
  await pass(300);
  return game;
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  setServiceTime(Date.now());
});

// At rank 1 an activity costs 1, but 4 must be there. At rank 8 it costs 11.
test.each([
  [1, 4, 1, undefined],
  [1, 3, 1, 'You need 4 energy for a workout. Ready in 40 m 00 s.'],
  [8, 11, 1, undefined],
  [8, 10, 1, 'You need 11 energy for a workout. Ready in 40 m 00 s.'],
  // Two come back each hour.
  [8, 6, 1, 'You need 11 energy for a workout. Ready in 2 h 40 m.'],
  [8, 11, 0, 'No workouts are left for today. Ready in 3 h 20 m.'],
])(
  'at rank %d, with %d energy and %d activities left, START works unless the screen says: %s',
  async (level, energy, limit, obstacle) => {
    // The phone's clock is four minutes fast.
    setServiceTime(Date.now() - 4 * 60_000);
    const nextRefill = Date.now() + 36 * 60_000;
    const { sent } = await open({
      rank: { level, points: 0 },
      energy,
      activity: { ...idle, limit },
      nextRefill,
      nextDay: nextRefill + 160 * 60_000,
    });
    const told: string | undefined = screen.queryByText(/^(You need|No workouts)/)?.props.children;
    expect(told?.replaceAll('\u00A0', ' ')).toBe(obstacle);
    await user.press(button('START'));
    expect(sent('STATUS_POPUP')).toHaveLength(obstacle ? 0 : 1);
  },
);

test('a phone whose clock is four minutes fast offers no reward too early', async () => {
  const now = Date.now() - 4 * 60_000;
  setServiceTime(now);
  await open({ activity: { ...idle, active: true, startTime: now - 7 * 60_000 } });
  expect(button(/CANCEL/)).toBeOnTheScreen();
  await pass(2 * 60_000);
  expect(button(/CANCEL/)).toBeOnTheScreen();
  await pass(60_000);
  expect(button('RECEIVE')).toBeOnTheScreen();
});

test('a running activity turns into its reward, which stays when its claim is refused', async () => {
  const { send, sent, state } = await open({
    activity: { ...idle, active: true, startTime: Date.now() - 9 * 60_000 },
  });
  expect(button(/CANCEL/)).toBeOnTheScreen();
  await pass(61_000);
  await user.press(button('RECEIVE'));
  expect(sent('GET_REWARD')).toHaveLength(1);
  expect(state().statusVelmoReducer.statusLoading).toBe(true);

  const refusal = { success: false, message: 'Not now.' } as const;
  await send({ type: 'SUCCESS_GET_REWARD', getApiGetReward: { status: 400, data: refusal } });
  expect(screen.getByText('Not now.')).toBeOnTheScreen();
  expect(state().statusVelmoReducer.statusLoading).toBe(false);
  await user.press(button('CONFIRM'));
  expect(button('RECEIVE')).toBeOnTheScreen();
});
