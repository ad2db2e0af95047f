import { act, fireEvent, screen } from '@testing-library/react-native';
import { GAME_PAYLOAD_PASSPHRASE } from '@/config/serviceSettings';
import { USER_OWNED_KEYS } from '@/config/storageKeys';
import { getWalkSections } from '@/helpers/steps/stepStore';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { connectStepModule, type StepModule } from '@/platform/stepCounter';
import { HOUR_MS } from '@/rules/dates';
import { decryptWithKey } from '@/rules/passphraseCipher';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import { formatSteps } from './formatSteps';
import { WalkPanel } from './WalkPanel';

const NOON = Date.UTC(2026, 4, 5, 12);

let walkTo = (_steps: number) => {};
let countsFrom = 0;

const module: StepModule = {
  queryPedometerDataBetweenDates: () => {},
  startPedometerUpdatesFromDate: (start) => {
    countsFrom = start;
  },
  stopPedometerUpdates: () => {},
  authorizationStatus: () => {},
  addListener: (_, listener) => {
    walkTo = (numberOfSteps) => listener({ numberOfSteps });
    return { remove: () => {} };
  },
};

beforeEach(async () => {
  await keyValueStore.removeMany(USER_OWNED_KEYS);
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers({ now: NOON });
  connectStepModule(module);
});
afterEach(() => {
  connectStepModule();
  jest.useRealTimers();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Sets the clock forward, and lets the next count take place. */
const later = (ms: number) => {
  jest.setSystemTime(Date.now() + ms);
  return pass(3000);
};

async function walk(steps: number) {
  await act(async () => walkTo(steps));
  await pass(3000);
}

const claimButton = () => screen.queryByRole('button', { name: 'Claim 500 Dol' });

async function show() {
  const game = await showGameScreen(<WalkPanel />);
  /** Presses the button, and gives what the request holds. */
  const claim = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Claim 500 Dol' }));
    await pass(100);
    const { data } = game.sent('GET_REWARK_WALK').at(-1)?.data ?? { data: '' };
    return JSON.parse(decryptWithKey(data ?? '', GAME_PAYLOAD_PASSPHRASE) ?? '');
  };
  const isBusy = () => game.state().statusVelmoReducer.statusLoading;
  return { ...game, claim, isBusy };
}

const paid = (dailyRewardCount: number) =>
  ({
    type: 'SUCCESS_GET_REWARK_WALK',
    getRewardWalk: {
      success: true,
      data: { walkCount: dailyRewardCount, lastRewardTime: Date.now(), dailyRewardCount },
    },
  }) as const;

test('500 steps are claimed, also after a lost answer, and then counted anew', async () => {
  const { claim, send, isBusy } = await show();
  await walk(1000);
  await walk(1499);
  expect(screen.getByText('499')).toBeOnTheScreen();
  expect(claimButton()).toBeNull();
  await walk(1750);

  const first = await claim();
  expect(Object.keys(first)).toEqual(['userId', 'token', 'otpKey', 'key', 'walkArr']);
  expect(first.walkArr).toEqual([500, ...Array(23).fill(0)]);
  expect(isBusy()).toBe(true);

  await send({ type: 'ERROR_GET_REWARK_WALK', err: undefined });
  expect(isBusy()).toBe(false);
  await later(HOUR_MS);
  expect(await claim()).toEqual(first);

  await send(paid(1));
  await pass(100);
  expect(isBusy()).toBe(false);
  expect(claimButton()).toBeNull();
  expect(screen.getByText(/^500 steps claimed today$/)).toBeOnTheScreen();
  await walk(1800);
  expect(screen.getByText('50')).toBeOnTheScreen();

  await walk(2250);
  const second = await claim();
  expect(second.walkArr.filter(Boolean)).toHaveLength(2);
  expect(second.key).toBeGreaterThan(first.key);
});

test('a claim that got no answer is the same one after the app has started again', async () => {
  const before = await show();
  await walk(0);
  await walk(500);
  const { key } = await before.claim();
  await before.send({ type: 'ERROR_GET_REWARK_WALK', err: undefined });
  before.unmount();
  await pass(3000);

  const { claim } = await show();
  await walk(500);
  expect((await claim()).key).toBe(key);
});

test('steps count from midnight on the phone, but are claimed for a day in UTC', async () => {
  jest.setSystemTime(NOON + 11 * HOUR_MS);
  const { claim, send } = await show();
  expect(new Date(countsFrom)).toEqual(new Date(2026, 4, 5));
  await walk(0);
  await walk(500);
  const { key } = await claim();
  await send({ type: 'ERROR_GET_REWARK_WALK', err: undefined });
  // The service would refuse the key of yesterday.
  await later(2 * HOUR_MS);
  expect((await claim()).key).toBeGreaterThan(key);
});

test('a refusal is shown, and the steps stay', async () => {
  const { claim, send, isBusy } = await show();
  await walk(0);
  await walk(500);
  const { key } = await claim();
  const data = { success: false, message: 'Too fast' } as const;
  await send({ type: 'ERROR_GET_REWARK_WALK', err: { status: 409, data } });
  expect(screen.getByText('Too fast')).toBeOnTheScreen();
  expect(isBusy()).toBe(false);
  fireEvent.press(screen.getByText('CONFIRM'));
  await pass(1000);
  expect((await claim()).key).toBeGreaterThan(key);
});

test('a full day has no more to claim, and the next one begins with empty sections', async () => {
  const { send } = await show();
  await send(paid(24));
  await walk(0);
  await walk(700);
  expect(screen.getByText('12K')).toBeOnTheScreen();
  expect(claimButton()).toBeNull();

  await later(13 * HOUR_MS);
  expect(await getWalkSections()).toEqual(Array(24).fill(0));
  expect(screen.getByText(/^0 steps claimed today$/)).toBeOnTheScreen();
});

test('without a step counter nothing is counted or offered', async () => {
  connectStepModule();
  await show();
  await pass(10_000);
  expect(claimButton()).toBeNull();
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test('steps are written in short', () => {
  expect([0, 500, 1000, 1500, 12_000].map(formatSteps)).toEqual(['0', '500', '1K', '1.5K', '12K']);
});
