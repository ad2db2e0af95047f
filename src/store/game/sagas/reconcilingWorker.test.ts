import type { Action } from 'redux';
import { splashActions } from '@/store/actionCreators';
import { answering, noConnection, startWorkers } from '@/store/sagas/testWorkers';
import { accountActions } from '@/store/slices/account';
import { gameActions } from '../gameActions';
import { hat, player } from '../testPlayer';

const credentials = { userId: 'ann', userToken: 'pass', gameToken: 'game' };
const gameToken = { userId: 'ann', gameToken: 'game' };

const buyBox = gameActions.buyBeauty({ ...credentials, gender: 1, itemId: 1 });
const buySpins = gameActions.buyItem({ ...gameToken, itemId: 2, quantity: 5 });
const buyEnergy = gameActions.buyItem({ ...gameToken, itemId: 3, quantity: 7 });
const upgradeHat = gameActions.upgradesItem({ ...gameToken, itemClass: 'items', itemIndex: 0 });
const repairHat = gameActions.repairItem({ ...gameToken, itemClass: 'items', itemType: 'hat' });

const withBox = { zibu: 0, beauty: { ...player.beauty, hair: 203 } };

type Change = Partial<typeof player>;

/** Services whose answers to changes get lost. While they are online, they answer everything else. */
function play(start: Change = {}) {
  /** What the phone gets in place of the answer to a change. */
  const instead: () => Promise<Response> = noConnection;
  /** What a change that is still on its way will do, unless it is cancelled. */
  const onItsWay: Change = {};
  const record = { ...player, ...start };
  const service = {
    ...{ record, isOnline: true, offline: noConnection, changes: 0, instead, onItsWay },
    /** Whether the phone can ask what has become of a request. */
    canTell: true,
    /** Whether the last request was carried out. */
    isMade: false,
    carryOut(changes: Change) {
      service.isMade = true;
      service.record = { ...service.record, ...changes };
    },
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation((address) => {
    const path = `${address}`.replace(/.*\//, '');
    if (path !== 'get-user' && path !== 'cancel-order') {
      service.changes += 1;
      return service.instead();
    }
    if (!service.isOnline) return service.offline();
    if (path === 'cancel-order' && !service.canTell) return noConnection();
    if (path === 'cancel-order') {
      service.onItsWay = {};
      return answering(200, { success: true, data: { isMade: service.isMade } })();
    }
    const user = service.record;
    service.record = { ...user, ...service.onItsWay };
    return answering(200, { success: true, data: { user, lists: {} } })();
  });
  const { store, outcome } = startWorkers();
  store.dispatch(accountActions.updateAccount({ userId: 'ann', token: 'pass' }));
  const receiveRecord = () => {
    const getApiGetUser = { success: true, data: { user: service.record, lists: {} } };
    const record = { type: 'SUCCESS_GET_USER', getApiGetUser };
    return outcome(record);
  };
  receiveRecord();
  return {
    service,
    receiveRecord,
    user: () => store.getState().userVelmoReducer,
    /** Whether a toast shows. */
    isTold: () => store.getState().messageToast.visible,
    /** Gives the types of the actions that follow. */
    press: async (action: Action) => (await outcome(action)).map(({ type }) => type),
  };
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const activity = { id: 100, startTime: 1, active: true, limit: 2 };
const worn = { ...hat, fightValue: 2 };

/** What the service does to the record, and what the player is told. */
const CHANGES: [string, Action, after: Change, told: object, before?: Change][] = [
  ['a beauty box', buyBox, withBox, { successBuyBeauty: { data: { itemId: 203 } } }],
  [
    'spins',
    buySpins,
    { zibu: 9, spinItem: { ...player.spinItem, extraSpin: 6 } },
    { successBuyItem: { data: { zibu: 9 } } },
  ],
  [
    'energy',
    buyEnergy,
    { zibu: 58, energy: 27 },
    { successBuyItem: { data: { energy: 27 } } },
    { zibu: 128 },
  ],
  [
    'a building',
    gameActions.upgradeBuilding({ ...credentials, buildingId: 101 }),
    { dol: 0, buildings: [101, 100] },
    { successUpgradeBuilding: { success: true } },
  ],
  [
    'an upgrade',
    upgradeHat,
    { dol: 99, items: [{ ...hat, level: 2 }] },
    { successUpgradesItem: { data: { upgrade: { result: 'success' } } } },
  ],
  [
    'an upgrade that has failed',
    upgradeHat,
    { dol: 99 },
    { successUpgradesItem: { data: { upgrade: { result: 'fail' } } } },
  ],
  [
    'a repair',
    repairHat,
    { zibu: 9, items: [hat] },
    { successRepairItem: { success: true } },
    { items: [worn] },
  ],
  [
    'a hidden hat',
    gameActions.toggleHideItem({ ...credentials, itemType: 'hat' }),
    { items: [{ ...hat, hide: true }] },
    { getApiHideItem: { success: true } },
  ],
  [
    'ability points',
    gameActions.upgradesAbility({
      ...gameToken,
      abilityPower: 2,
      abilityAgility: 0,
      abilityIntelligence: 0,
    }),
    { exp: { ...player.exp, free: 1 } },
    { successUpgradesAbility: { success: true } },
    { exp: { ...player.exp, free: 3 } },
  ],
  [
    'a workout',
    gameActions.getActivities({ ...credentials, actionId: 100 }),
    { activity },
    { successGetActivities: { success: true } },
  ],
  [
    'the reward for a workout',
    gameActions.getActivityReward(credentials),
    { dol: 130, activity: player.activity },
    { successGetReward: { success: true } },
    { activity },
  ],
  [
    'a won fight',
    gameActions.getMatch({ userId: 'ann', token: 'pass', gameToken: 'game', matchId: 'any' }),
    { dol: 150, energy: 19, spin: 1, rank: { level: 2, points: 5 } },
    { successMatch: { message: expect.stringContaining('You won the fight and 50 Dol.') } },
    { rank: { level: 1, points: 95 } },
  ],
  [
    'a lost fight',
    gameActions.getMatch({ userId: 'ann', token: 'pass', gameToken: 'game', matchId: 'any' }),
    { energy: 19, spin: 1, items: [worn] },
    { successMatch: { message: expect.stringContaining('You lost the fight.') } },
  ],
];

test.each(CHANGES)(
  'the player is told of %s although the answer was lost',
  async (_, action, after, told, before = {}) => {
    const { press, service, user } = play(before);
    service.carryOut(after);
    await press(action);
    expect(user()).toMatchObject({ ...told, userPellgrove: after });
    expect(service.changes).toBe(1);
  },
);

test.each(CHANGES)(
  'the next press asks again for %s if the service has not carried it out',
  async (_, action, _after, _told, before = {}) => {
    const { press, service } = play(before);
    // Meanwhile some energy has come back by itself, and the player has won a spin.
    const spinItem = { ...player.spinItem, extraSpin: 2 };
    service.record = { ...service.record, energy: 36, spin: 4, spinItem };
    expect(await press(action)).toContain('UPDATE_TOAST');
    await press(action);
    expect(service.changes).toBe(2);
  },
);

test.each<[string, Action, bought: Change, since: Change, told: object]>([
  [
    'spins, and has used one',
    buySpins,
    { zibu: 9, spinItem: { ...player.spinItem, extraSpin: 6 } },
    { spinItem: { ...player.spinItem, extraSpin: 5 } },
    { successBuyItem: { data: { spinItem: { extraSpin: 5 } } } },
  ],
  [
    'energy, and has fought',
    buyEnergy,
    { zibu: 3, energy: 27 },
    { energy: 16, dol: 150 },
    { successBuyItem: { data: { energy: 16 } } },
  ],
  [
    'a failed upgrade, and has won Dol',
    upgradeHat,
    { dol: 99 },
    { dol: 149 },
    { successUpgradesItem: { data: { upgrade: { result: 'fail' } } } },
  ],
  [
    'a lost fight that has left no trace',
    gameActions.getMatch({ userId: 'ann', token: 'pass', gameToken: 'game', matchId: 'any' }),
    {},
    { energy: 20 },
    { successMatch: { message: expect.stringContaining('You lost the fight.') } },
  ],
])(
  'once the connection is back, the player hears of %s since',
  async (_, action, bought, since, told) => {
    const { press, service, user, receiveRecord } = play();
    service.isOnline = false;
    await press(action);
    service.carryOut(bought);
    service.carryOut(since);
    service.isOnline = true;
    await receiveRecord();
    expect(user()).toMatchObject(told);
    expect(service.changes).toBe(1);
  },
);

test('a worn-out item that a new day has mended a little is not repaired yet', async () => {
  const { press, service } = play({ items: [{ ...hat, fightValue: 0 }] });
  service.record = { ...service.record, items: [{ ...hat, fightValue: 1 }] };
  expect(await press(repairHat)).toContain('UPDATE_TOAST');
  await press(repairHat);
  expect(service.changes).toBe(2);
});

test('as long as nobody knows whether a box was sold, no other is bought', async () => {
  const { press, service, user } = play();
  service.isOnline = false;
  expect(await press(buyBox)).toContain('UPDATE_TOAST');
  expect(await press(buyBox)).toContain('UPDATE_TOAST');
  expect(service.changes).toBe(1);

  service.isOnline = true;
  service.carryOut(withBox);
  await press(buyBox);
  expect(service.changes).toBe(1);
  expect(user().successBuyBeauty).toMatchObject({ data: { itemId: 203 } });

  // From here on, a press buys one again.
  await press(buyBox);
  expect(service.changes).toBe(2);
});

test('spins are bought also if it turns out only then that the energy before them was sold', async () => {
  const { press, service, user } = play();
  service.isOnline = false;
  await press(buyEnergy);
  service.isOnline = true;
  service.carryOut({ zibu: 3, energy: 27 });
  const sold = { success: true, data: { zibu: 2, energy: 27, spinItem: player.spinItem } };
  service.instead = answering(200, sold);
  const reports = await press(buySpins);
  expect(reports.filter((type) => type === 'SUCCESS_BUY_ITEM')).toHaveLength(2);
  expect(user().successBuyItem).toEqual(sold);
  expect(service.changes).toBe(2);
});

test('on a line that has gone silent, the player hears of it after ten seconds', async () => {
  jest.useFakeTimers();
  const { press, service, isTold, receiveRecord } = play();
  service.isOnline = false;
  service.offline = () => new Promise(() => {});
  press(buyBox);
  await jest.advanceTimersByTimeAsync(9_900);
  expect(isTold()).toBe(false);
  await jest.advanceTimersByTimeAsync(200);
  expect(isTold()).toBe(true);
  jest.useRealTimers();
  // The worker outlives the test, so the test ends with the record that it waits for.
  service.isOnline = true;
  await receiveRecord();
});

test.each([500, 502, 504])(
  'a box may be sold although a gateway has answered %d',
  async (status) => {
    const { press, service, user } = play();
    service.instead = answering(status, {});
    service.isOnline = false;
    await press(buyBox);
    await press(buyBox);
    expect(service.changes).toBe(1);

    service.isOnline = true;
    service.carryOut(withBox);
    await press(buyBox);
    expect(service.changes).toBe(1);
    expect(user().successBuyBeauty).toMatchObject({ success: true, data: { itemId: 203 } });
  },
);

test('a refusal is told at once, and the next press asks again', async () => {
  const { press, service, user } = play();
  const refusal = { success: false, message: 'Not enough zibu' };
  service.instead = answering(409, refusal);
  service.isOnline = false;
  await press(buyBox);
  expect(user().successBuyBeauty).toEqual(refusal);
  await press(buyBox);
  expect(service.changes).toBe(2);
});

test('without a connection, the player is told of a box as soon as there is a new record', async () => {
  const { press, service, user, receiveRecord } = play();
  service.isOnline = false;
  await press(buyBox);
  expect(user().successBuyBeauty).toBeUndefined();
  service.carryOut(withBox);
  service.isOnline = true;
  await receiveRecord();
  expect(user().successBuyBeauty).toMatchObject({ data: { itemId: 203 } });

  // The next record doesn't tell it again, and the next press buys another box.
  await press(gameActions.deleteSuccess());
  await receiveRecord();
  expect(user().successBuyBeauty).toBeUndefined();
  await press(buyBox);
  expect(service.changes).toBe(2);
});

test('the player is told of a box also if the record comes before anybody can say that it was sold', async () => {
  jest.useFakeTimers();
  const { press, service, user, receiveRecord } = play();
  service.canTell = false;
  service.carryOut(withBox);
  press(buyBox);
  await jest.advanceTimersByTimeAsync(1000);
  receiveRecord();
  await jest.advanceTimersByTimeAsync(1000);
  expect(user().successBuyBeauty).toBeUndefined();
  service.canTell = true;
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(user().successBuyBeauty).toMatchObject({ data: { itemId: 203 } });
  expect(service.changes).toBe(1);
});

test('a box that is still on its way when the player is told of no connection is never sold', async () => {
  const { press, service, receiveRecord } = play();
  service.onItsWay = withBox;
  expect(await press(buyBox)).toContain('UPDATE_TOAST');
  await receiveRecord();
  expect(service.record.beauty).toEqual(player.beauty);
});

test('what one user has bought is not told to the next', async () => {
  const { press, service, user, receiveRecord } = play();
  service.isOnline = false;
  await press(buyBox);
  await press(splashActions.updateSplash({ isAuth: true }));
  service.carryOut({ ...withBox, id: 'bea' });
  service.isOnline = true;
  await receiveRecord();
  expect(user().successBuyBeauty).toBeUndefined();
});
