import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { HOUR_MS } from '@/rules/dates';
import { newFolder } from '../testing/newFolder';
import { type Game, startGame } from '../testing/testGame';
import { createRunOnce } from './duplicateRequests';

const POINTS = { abilityPower: 1, abilityAgility: 0, abilityIntelligence: 0 };

describe('a request that the phone sends three times by itself', () => {
  let dataFile: string;
  let game: Game;
  beforeEach(async () => {
    dataFile = join(await newFolder(), 'data.json');
    game = await startGame({}, dataFile);
  });
  afterEach(() => game.server.close());

  type Me = Awaited<ReturnType<Game['enter']>>['me'];

  /** What the phone sends for a press. */
  async function requestOf(press: () => Promise<unknown>) {
    const fetching = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('Not sent yet'));
    await press().catch(() => undefined);
    const [request] = fetching.mock.calls;
    fetching.mockRestore();
    if (!request) throw new Error('The press has sent nothing');
    return request;
  }

  test.each<[string, (game: Game, me: Me) => Promise<unknown>]>([
    ['a spin', ({ gameApi }, me) => gameApi.apiSpin({ ...me, qtySpin: 1 })],
    ['energy', ({ gameApi }, me) => gameApi.apiBuyItem({ ...me, itemId: 3, quantity: 3 })],
    ['a beauty box', ({ gameApi }, me) => gameApi.apiBuyBeauty({ ...me, gender: 2, itemId: 1 })],
    [
      'an upgraded item',
      ({ gameApi }, me) => gameApi.apiUpgradesItem({ ...me, itemClass: 'items', itemIndex: 0 }),
    ],
    ['an ability point', ({ gameApi }, me) => gameApi.apiUpgradesAbility({ ...me, ...POINTS })],
    [
      'a repair',
      ({ gameApi }, me) => gameApi.apiRepairItem({ ...me, itemClass: 'items', itemType: 'hat' }),
    ],
    ['a building', ({ gameApi }, me) => gameApi.apiUpgradeBuilding({ ...me, buildingId: 104 })],
    ['a fight', ({ gameApi }, me) => gameApi.apiMatch({ ...me, matchId: 'any' })],
    ['an activity', ({ gameApi }, me) => gameApi.apiGetActivities({ ...me, actionId: 100 })],
    ['a hidden hat', ({ gameApi }, me) => gameApi.apiHideItem({ ...me, itemType: 'hat' })],
    [
      'an exchange',
      async ({ api, envelopeWithAppName }, { userId, token }) =>
        api.exchangeByKindA('lKova', await envelopeWithAppName({ userId, token, amount: 10 })),
    ],
    [
      'a Trelping',
      async (_, { userId, token }) =>
        (await import('@/api/trelpingApi')).trelpingApi.request({ userId, token }),
    ],
  ])('%s is carried out once, and has the same answer each time', async (_, press) => {
    const { me } = await game.enter('alice');
    const request = await requestOf(() => press(game, me));
    const send = async () => (await fetch(...request)).text();
    const [answer, atOnce] = await Promise.all([send(), send()]);
    expect(JSON.parse(answer)).toMatchObject({ success: true });
    expect(atOnce).toBe(answer);

    await game.wait(HOUR_MS);
    const stored = await readFile(dataFile, 'utf8');
    expect(await send()).toBe(answer);
    expect(await readFile(dataFile, 'utf8')).toBe(stored);
  });
});

test('only the same request gets an earlier answer, and only for a short time', async () => {
  jest.useFakeTimers();
  let runs = 0;
  const runOnce = createRunOnce<{ hasChanged: boolean; run: number }>();
  const spin = { key: 'first', path: '/spin', body: { userId: 'alice', token: 'secret' } };
  const send = async (change: object = {}, hasChanged = true) => {
    const { run } = await runOnce({ ...spin, ...change }, async () => ({
      hasChanged,
      run: ++runs,
    }));
    return run;
  };
  expect([await send(), await send()]).toEqual([1, 1]);
  expect(await send({ key: 'second' })).toBe(2);
  expect(await send({ path: '/fight' })).toBe(3);
  expect(await send({ body: { userId: 'bruno', token: 'other' } })).toBe(4);

  const reading = { path: '/history' };
  expect([await send(reading, false), await send(reading, false)]).toEqual([5, 6]);
  const failing = () => runOnce({ ...spin, key: 'third' }, () => Promise.reject(new Error('Full')));
  await expect(failing()).rejects.toThrow('Full');
  expect(await send({ key: 'third' })).toBe(7);

  await jest.advanceTimersByTimeAsync(45_000);
  expect(await send()).toBe(1);
  await jest.advanceTimersByTimeAsync(45_000);
  expect(await send()).toBe(8);
  jest.useRealTimers();
});
