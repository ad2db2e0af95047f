import {
  LAND_GRADES,
  LAND_PAYMENTS,
  LAND_TYPES,
  type LandType,
  REJECT_CODE,
} from '@/api/contract/landRecords';
import { newIdempotencyKey } from '@/api/idempotencyKey';
import { COUPON_LIMIT, DEFAULT_MAP_CENTER } from '@/config/landNumbers';
import { DAY_MS } from '@/rules/dates';
import { landPrices } from '@/rules/landPrices';
import { oneTimeValue } from '@/rules/oneTimeValue';
import { quadKeyOf, tileAt } from '@/rules/tiles';
import { moveClock, type Started, startWithApi } from '../testing/testApi';
import { refusal } from '../testing/testPhone';

jest.mock('@/config/serviceSettings', () => ({
  ...jest.requireActual('@/config/serviceSettings'),
  LAND_SALE_END: Date.UTC(2026, 5, 2),
}));

const NOON = Date.UTC(2026, 5, 1, 12);
const PRICE = landPrices(NOON).coin;

let started: Started;
beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'setTimeout'], now: NOON });
  started = await startWithApi({ now: NOON });
});
afterEach(() => started.server.close());

const start = tileAt(DEFAULT_MAP_CENTER);
const tileFromStart = (right: number, down: number) =>
  quadKeyOf({ x: start.x + right, y: start.y + down });
const FREE = tileFromStart(4, 4);
const SOLD_OUT = tileFromStart(1, 1);

/** The date line runs through this island. */
const TAVEUNI = { longitude: -179.98, latitude: -16.85 };

const COIN = { type: LAND_GRADES.standard, payment: LAND_PAYMENTS.coin };
const COUPON = { type: LAND_GRADES.standard, payment: LAND_PAYMENTS.coupon };
const LBKOVA = { type: LAND_GRADES.premium, payment: LAND_PAYMENTS.lbKova };

async function landUser(userId: string) {
  const { token } = await started.sessionOf(userId);
  const session = { mainnetId: userId, token };
  const { landApi } = started;
  return {
    session,
    user: async () => (await landApi.signInLand(session)).data,
    balances: async () => {
      const { data, purchaseRecord } = await landApi.signInLand(session);
      return {
        coins: data?.coinBalance ?? 0,
        lbKova: data?.lbKovaBalance ?? 0,
        coupons: purchaseRecord?.quantity ?? 0,
      };
    },
    lands: async () => (await landApi.fetchMyLands(session)).data ?? [],
    buy: (order: object, idempotencyKey = newIdempotencyKey()) =>
      landApi.purchaseLand(
        { ...session, quadKey: FREE, quantity: 1, ...COIN, ...order },
        idempotencyKey,
      ),
  };
}

test('land is paid with coins, the coupons they bring, or lbKova', async () => {
  const alice = await landUser('alice');
  const before = await alice.lands();
  const { coins, coupons } = await alice.balances();

  const bought = await alice.buy({ quantity: 2 });
  expect(bought).toMatchObject({
    success: true,
    data: [
      {
        quadKey: FREE,
        owners: [{ mainnetId: 'alice', standard: 2, standardCoupon: 0, lbLand: 0 }],
      },
    ],
    updatedUser: { coinBalance: coins - 2 * PRICE, lbKovaBalance: 100_000 },
    purchaseRecord: { quantity: coupons + 2, mainnetId: 'alice' },
  });
  // A new phone learns of the coupons when it signs in.
  expect(await started.landApi.signInLand(alice.session)).toMatchObject({
    purchaseRecord: { quantity: coupons + 2 },
  });
  expect(await alice.buy(COUPON)).toMatchObject({ purchaseRecord: { quantity: coupons + 1 } });
  expect(await alice.buy({ ...LBKOVA, quantity: 3 })).toMatchObject({
    data: [{ owners: [{ standard: 2, standardCoupon: 1, lbLand: 3 }] }],
    updatedUser: { coinBalance: coins - 2 * PRICE, lbKovaBalance: 76_000 },
  });
  expect(await alice.lands()).toHaveLength(before.length + 1);
});

test('a refused order costs nothing', async () => {
  const alice = await landUser('alice');
  const bruno = await landUser('bruno');
  const before = await alice.balances();
  const orders: [buyer: typeof alice, order: object, reason: RegExp][] = [
    [alice, { type: LAND_GRADES.premium }, /not paid that way/],
    [alice, { payment: 'gold' }, /not paid that way/],
    [bruno, LBKOVA, /premium/],
    [alice, { quadKey: '12' }, /no such tile/],
    [alice, { quadKey: SOLD_OUT }, /fewer free/],
    [alice, { quantity: 0.5 }, /whole shares/],
    [alice, { quantity: Math.floor(before.coins / PRICE) + 1 }, /balance/],
    [alice, { ...COUPON, quantity: before.coupons + 1 }, /balance/],
    [alice, { ...COUPON, quantity: COUPON_LIMIT + 1 }, /at most/],
  ];
  for (const [buyer, order, reason] of orders) {
    const data = { success: false, message: expect.stringMatching(reason) };
    await expect(buyer.buy(order)).rejects.toMatchObject({ response: { data } });
  }
  expect(await alice.balances()).toEqual(before);
});

test('a new land user has coupons for three shares', async () => {
  const julia = await landUser('julia');
  expect(await julia.balances()).toEqual({ coins: 0, lbKova: 0, coupons: 3 });
  expect(await julia.lands()).toEqual([]);
  expect(await julia.buy({ ...COUPON, quantity: 3 })).toMatchObject({
    data: [{ owners: [{ standardCoupon: 3 }] }],
    purchaseRecord: { quantity: 0 },
  });
});

test('map, game and wallet tell of one purse, which an exchange fills and land empties', async () => {
  const { api, gameApi, gameEnvelope, envelopeWithAppName } = started;
  const { balanceFetchers } = await import('@/api/balanceApi');
  const { fetchHistory } = await import('@/api/historyApi');
  const alice = await landUser('alice');
  const session = { userId: 'alice', token: alice.session.token };
  const everywhere = async () => [
    (await alice.balances()).coins,
    (await gameApi.apiGetL2Coin(gameEnvelope(session))).data.data.balance,
    await balanceFetchers.lKova(session),
  ];
  const { coins } = await alice.balances();
  await api.exchangeByKindA('lKova', await envelopeWithAppName({ ...session, amount: 101 }));
  expect(await everywhere()).toEqual(Array(3).fill(coins + 100));
  await alice.buy({ quantity: 2 });
  expect(await everywhere()).toEqual(Array(3).fill(coins + 100 - 2 * PRICE));
  expect(await fetchHistory('lKova', session, NOON - 1)).toMatchObject([
    { type: 'transfer', from: 'alice', amount: 2 * PRICE, memo: `Land ${FREE}` },
    { type: 'exchange', to: 'alice', amount: 100 },
  ]);
});

test('an ended session is told by its code alone', async () => {
  const { landApi } = started;
  expect(await landApi.signInLand({ mainnetId: 'alice', token: 'old' })).toEqual({
    success: false,
    error: { code: REJECT_CODE, message: expect.any(String) },
  });
});

test('a tile comes with the owned ones within eight columns and rows', async () => {
  const { session } = await landUser('bruno');
  const { mainnetId, token } = session;
  const near = async (quadKey: string) =>
    (await started.landApi.fetchTileInfo(quadKey, mainnetId, token)).data?.map((one) => one.tile);

  const free = tileFromStart(-8, 0);
  const around = (await near(free)) ?? [];
  expect(around[0]).toEqual({ x: start.x - 8, y: start.y });
  expect(around.slice(1).map(({ x }) => x - start.x)).toEqual([0, 0, -1, 0, 0, 0]);
  const beyondDateLine = (await near(quadKeyOf({ x: 1020, y: tileAt(TAVEUNI).y }))) ?? [];
  expect(new Set(beyondDateLine.map(({ x }) => x))).toEqual(new Set([1020, 1023, 0, 1, 2]));
  expect(await near(quadKeyOf(start))).toHaveLength(13);

  // The map ends in the north and in the south, where nobody owned land before.
  const corners = [
    { x: 0, y: 0 },
    { x: 0, y: 1023 },
  ];
  const alice = await landUser('alice');
  for (const corner of corners) await alice.buy({ quadKey: quadKeyOf(corner) });
  for (const corner of corners) expect(await near(quadKeyOf(corner))).toEqual([corner]);
});

test('the tiles of a removed account are named as free, for phones that know them', async () => {
  const bruno = await landUser('bruno');
  const julia = await landUser('julia');
  await julia.buy(COUPON);
  const { mainnetId, token } = julia.session;
  await started.api.deleteAccount(mainnetId, token, oneTimeValue(mainnetId, NOON), 'julia2026');
  const neighbour = tileFromStart(4, 5);
  const { data } = await started.landApi.fetchTileInfo(neighbour, 'bruno', bruno.session.token);
  expect(data?.find(({ quadKey }) => quadKey === FREE)?.owners).toEqual([]);
});

test('only bruno has to choose a type of land, and only until he has', async () => {
  const asked = async (userId: string) => {
    const { selectTypeEnabled, selectTypeDone } = (await (await landUser(userId)).user()) ?? {};
    return selectTypeEnabled && !selectTypeDone;
  };
  expect(await asked('alice')).toBe(false);
  expect(await asked('bruno')).toBe(true);
  const { session } = await landUser('bruno');
  const choice = { ...session, selectType: LAND_TYPES[1] };
  expect(await started.landApi.postSelectType(choice)).toEqual({ success: true });
  expect(await asked('bruno')).toBe(false);
});

test.each([
  ['USE_50_PERCENT_ORBISFELD', COUPON, 5, 'USE_BLKOVA'],
  ['USE_BLKOVA', LBKOVA, 1, 'USE_50_PERCENT_ORBISFELD'],
] as const)(
  'the choice of %s brings its land, once',
  async (selectType, order, quantity, other) => {
    const bruno = await landUser('bruno');
    const choose = (user: typeof bruno, type: LandType) =>
      started.landApi.postSelectType({ ...user.session, selectType: type });
    // The phone has missed the first answer.
    for (const _ of ['first', 'again']) {
      expect(await choose(bruno, selectType)).toEqual({ success: true });
    }
    expect(await choose(bruno, other)).toMatchObject({ success: false });
    const tooMuch = bruno.buy({ ...order, quantity: quantity + 1 });
    await expect(tooMuch).rejects.toMatchObject(refusal('Your balance is too low.', 409));
    expect(await bruno.buy({ ...order, quantity })).toMatchObject({ success: true });

    const julia = await landUser('julia');
    expect(await choose(julia, selectType)).toMatchObject({ success: false });
    expect(await julia.balances()).toEqual({ coins: 0, lbKova: 0, coupons: 3 });
  },
);

test('nothing is sold after the end of the sale, but an earlier order is still answered', async () => {
  const alice = await landUser('alice');
  await moveClock(started.server, DAY_MS / 2 - 1000);
  const bought = await alice.buy({}, 'earlier');
  await moveClock(started.server, 1000);
  expect(await alice.buy({}, 'earlier')).toEqual(bought);
  await expect(alice.buy({})).rejects.toMatchObject(refusal('Land is no longer sold.', 409));
});

test('land bought with lbKova is in that coin’s history and first in the game’s list', async () => {
  const alice = await landUser('alice');
  const session = { userId: 'alice', token: alice.session.token };
  const { fetchGameLands } = await import('@/api/game/gameLandApi');
  const { fetchLbKovaHistory } = await import('@/api/historyApi');
  const before = await fetchGameLands(session);
  await alice.buy({ ...LBKOVA, quantity: 2 });

  const after = await fetchGameLands(session);
  expect(after.landTotal).toBe(before.landTotal + 1);
  expect(after.landList[0]).toMatchObject({
    landCode: FREE,
    landLabel: 'Shares: 2',
    labelNote3: '2 premium',
    landDetail: expect.stringMatching(/^36\.\d{4}° N, 128\.\d{4}° E$/),
  });
  expect(await fetchLbKovaHistory(session, NOON - 1)).toMatchObject([
    { from: 'alice', amount: 16_000, memo: `Land ${FREE}` },
  ]);
});
