/*
 * Tries requests right at and just beyond the game's limits. `playWith` starts a server whose
 * alice has the given fields, signs her in and returns short functions for her requests. There is
 * no `beforeEach` here, so a test must call `playWith` before it uses `game`, which `afterEach`
 * then closes. The table covers refusals, which must leave her record untouched; the tests after
 * it cover what is still just allowed.
 */
import { FIGHT_REWARD_DOL } from '@/config/game/gameConstants';
import { BUILDING_COUNT, FIRST_BUILDING, GENDERS, ITEM_SLOTS } from '@/config/game/gameIds';
import { CLOCK_TOLERANCE } from '@/config/serviceSettings';
import { DAY_MS } from '@/rules/dates';
import { activityCost, buildingPrice, fightCost, rankPointsOf } from '@/rules/gameRules';
import { pairValue } from '@/rules/oneTimeValue';
import type { Player } from '../state';
import { type Game, refused, startGame } from '../testing/testGame';
import { newItem } from './character';

const [SPINS, ENERGY] = [2, 3];
/**
 * The ids follow one another and the count includes the first building, hence the minus one.
 */
const LAST_BUILDING = FIRST_BUILDING + BUILDING_COUNT - 1;
const WORN_OUT = 0;
const WHOLE = 5;
const NO_SPINS = { extraSpin: 0, shieldTime: 0, lucky: 0 };

const clothes = (level: number, condition = WHOLE) =>
  ITEM_SLOTS.map((slot) => ({ ...newItem(slot, GENDERS.girl, level), fightValue: condition }));

let game: Game;
afterEach(() => game.server.close());

/** Signs alice in to a game in which she has what is given. */
async function playWith(given: Partial<Player>) {
  // Sets the shared variable, not a local one, so that `afterEach` closes this server and tests
  // can call `game.enter` again.
  game = await startGame(given);
  const { gameApi, enter } = game;
  const { me, user } = await enter('alice');
  return {
    user,
    start: async (actionId = 100) => (await gameApi.apiGetActivities({ ...me, actionId })).data,
    cancel: async () => (await gameApi.apiCancelActivities(me)).data,
    fight: async (matchId: string) => (await gameApi.apiMatch({ ...me, matchId })).data,
    buy: async (itemId: number, quantity: number) =>
      (await gameApi.apiBuyItem({ ...me, itemId, quantity })).data,
    move: async (buildingId: number) =>
      (await gameApi.apiUpgradeBuilding({ ...me, buildingId })).data,
    upgrade: async () =>
      (await gameApi.apiUpgradesItem({ ...me, itemClass: 'items', itemIndex: 0 })).data,
  };
}

/**
 * Derived from `playWith`, so the table's request functions stay in step with what it returns.
 */
type Playing = Awaited<ReturnType<typeof playWith>>;

const newcomer = { rank: { level: 1, points: 0 } };
const noMoreToday = { id: 100, startTime: 0, active: false, limit: 0 };

// A row gives only what leads to its refusal, and plenty of Dol where a price could otherwise be
// the reason: 1e9 is far above the 1,000,000 that a level of 100 cubed would come to.
test.each<[string, Partial<Player>, (alice: Playing) => Promise<unknown>, code: string]>([
  ['an unknown activity', {}, ({ start }) => start(101), 'NO_SUCH_ACTIVITY'],
  ['an eleventh activity', { activity: noMoreToday }, ({ start }) => start(), 'ACTIVITY_LIMIT'],
  ['a tired player', { ...newcomer, energy: 3 }, ({ start }) => start(), 'TOO_LITTLE_ENERGY'],
  [
    'a fight in worn-out clothes',
    { items: clothes(9, WORN_OUT) },
    ({ fight }) => fight('bruno'),
    'WORN_OUT',
  ],
  [
    'an upgrade beyond the highest level',
    { items: clothes(100), dol: 1e9 },
    ({ upgrade }) => upgrade(),
    'TOP_LEVEL',
  ],
  [
    'a building after the last',
    { buildings: [LAST_BUILDING], dol: 1e12 },
    ({ move }) => move(LAST_BUILDING + 1),
    'LAST_BUILDING',
  ],
  ['energy beyond the limit', { energy: 160 }, ({ buy }) => buy(ENERGY, 1), 'ENERGY_FULL'],
  ['more than a million spins', {}, ({ buy }) => buy(SPINS, 1_000_005), 'WRONG_QUANTITY'],
])('refuses %s, and takes nothing', async (_, given, request, code) => {
  const alice = await playWith(given);
  await expect(request(alice)).rejects.toMatchObject(refused(code));
  // Signing in again reads the record anew, so a price taken before the refusal would show up
  // here.
  expect((await game.enter('alice')).user).toEqual(alice.user);
});

test('players can spend all that they have', async () => {
  // Dol and energy are exactly the cost of what follows. A check that asked for more than the
  // price would refuse these requests.
  const { user, start, move, buy } = await playWith({
    dol: buildingPrice(LAST_BUILDING - 1),
    energy: 11,
    buildings: [LAST_BUILDING - 1],
  });
  expect(await start()).toMatchObject({ data: { energy: 0 } });
  expect(await move(LAST_BUILDING)).toMatchObject({ data: { dol: 0 } });
  // One Zibu buys five spins, so this quantity uses up all of it.
  expect(await buy(SPINS, 5 * user.zibu)).toMatchObject({ data: { zibu: 0 } });
});

test('energy can be bought up to the limit, and items upgraded to the highest level', async () => {
  // 150 and 10 make exactly 160, the limit, and 99 cubed is the price of the step from level 99 to
  // 100.
  const { buy, upgrade } = await playWith({ energy: 150, items: clothes(99), dol: 99 ** 3 });
  expect(await buy(ENERGY, 10)).toMatchObject({ data: { energy: 160 } });
  expect(await upgrade()).toMatchObject({ data: { dol: 0, upgrade: { item: { level: 100 } } } });
});

test('who rises by a fight still pays and earns by the old rank, for a cancelled activity too', async () => {
  // One point short of the next rank, so a single win lifts alice from 7 to 8.
  const { user, start, fight, cancel } = await playWith({
    rank: { level: 7, points: rankPointsOf(7) - 1 },
  });
  // Must come before the fight, so that the activity is paid for at rank 7 and cancelled at rank
  // 8.
  await start();
  expect(await fight('bruno')).toMatchObject({
    data: { user: { rank: { level: 8 } }, result: { reward: 7 * FIGHT_REWARD_DOL } },
  });
  // If both ranks paid the same for an activity, the next check couldn't tell which cost was given
  // back.
  expect(activityCost(8)).toBeGreaterThan(activityCost(7));
  expect(await cancel()).toMatchObject({ data: { energy: user.energy - fightCost(7) } });
});

test('a rival can be fought by name without spins, but none can be looked for', async () => {
  // Extra spins are cleared too, since they would pay for the search once the free ones are gone.
  const { fight } = await playWith({ spin: 0, spinItem: NO_SPINS });
  expect(await fight('bruno')).toMatchObject({ success: true });
  await expect(fight('any')).rejects.toMatchObject(refused('TOO_FEW_SPINS'));
});

test('a lost fight damages an item that is not worn out yet', async () => {
  // The first item can't lose any more, so the damage has to pass it over and hit the second,
  // which goes from 5 to 4.
  const items = clothes(1).map((item, at) => (at === 0 ? { ...item, fightValue: WORN_OUT } : item));
  const points = { power: 0, agility: 0, intelligence: 0 };
  const { fight } = await playWith({ items, points, spinItem: NO_SPINS });
  const damagedItem = { type: 'pant', fightValue: WHOLE - 1 };
  expect(await fight('bruno')).toMatchObject({ data: { result: { damagedItem } } });
});

test('just after midnight steps can be claimed by a phone whose clock is a little off', async () => {
  await playWith({});
  const { me } = await game.enter('alice');
  await game.wait(DAY_MS / 2);
  const claim = (clockError: number) => {
    const { userId, token } = me;
    // The one-time value is made from the same shifted time, so the pair fits together and only
    // the clock error can be the reason for a refusal.
    const key = game.now() + clockError;
    const walkArr = Array.from({ length: 24 }, (_, at) => (at === 0 ? 500 : 0));
    const body = { userId, token, otpKey: pairValue(userId, key), key, walkArr };
    return game.gameApi.apiRewardWalk(game.gameEnvelope(body));
  };
  // One key is half a day behind, the other twice the tolerance ahead.
  for (const clockError of [-DAY_MS / 2, 2 * CLOCK_TOLERANCE]) {
    await expect(claim(clockError)).rejects.toMatchObject(refused('WRONG_KEY'));
  }
  // Half the tolerance behind is still accepted, although at this hour such a key can belong to
  // the day before.
  expect((await claim(-CLOCK_TOLERANCE / 2)).data.data).toMatchObject({ dailyRewardCount: 1 });
});
