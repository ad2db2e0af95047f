import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { LAND_GRADES, LAND_PAYMENTS } from '@/api/contract/landRecords';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { DAY_MS, HOUR_MS } from '@/rules/dates';
import { demoState } from '../demo/state';
import type { ServiceState } from '../state';
import { newFolder } from '../testing/newFolder';
import { moveClock, type Started, startWithApi } from '../testing/testApi';
import { refusal } from '../testing/testPhone';

jest.mock('@/config/serviceSettings', () => ({
  ...jest.requireActual('@/config/serviceSettings'),
  LAND_SALE_END: Date.UTC(2026, 5, 2),
}));

const NOON = Date.UTC(2026, 5, 1, 12);
const PASSWORD = 'alice2026';

let dataFile: string;
let started: Started;
let now: number;
beforeEach(async () => {
  dataFile = join(await newFolder(), 'data.json');
  now = NOON;
  started = await startWithApi({ now, dataFile });
});
afterEach(() => started.server.close());

/** Everything that alice can pay for, on a phone that has just signed in. */
async function openPhone() {
  const [{ transferApi }, { exchangeApi }, { tokenizingApi }, { balanceFetchers }] =
    await Promise.all([
      import('@/api/transferApi'),
      import('@/api/exchangeApi'),
      import('@/api/tokenizingApi'),
      import('@/api/balanceApi'),
    ]);
  const { landApi, sessionOf } = started;
  const session = await sessionOf('alice');
  const member = { mainnetId: 'alice', token: session.token };

  const transfer = (kind: keyof typeof transferApi) => ({
    balance: () => balanceFetchers[kind](session),
    order: (key: string) => {
      const payment = { receiver: 'bruno', amount: 10, memo: 'Rent', timestamp: 0 };
      return transferApi[kind].transfer(session, { ...payment, password: PASSWORD }, key);
    },
  });
  const land = (type: string, payment: string, balance: () => Promise<number | undefined>) => ({
    balance,
    order: (idempotencyKey: string) =>
      landApi.purchaseLand(
        { ...member, quadKey: '1321103023', quantity: 1, type, payment },
        idempotencyKey,
      ),
  });
  const landAccount = () => landApi.signInLand(member);
  return {
    'a transfer of sKova': transfer('sKova'),
    'a transfer of Dorvik': transfer('Dorvik'),
    'a transfer of cKova': transfer('cKova'),
    'an exchange': {
      balance: () => balanceFetchers.gKova(session),
      order: (key: string) =>
        exchangeApi.exchange({ from: 'gKova', to: 'zibu' }, { ...session, amount: 10 }, key),
    },
    'a request for tokens': {
      balance: () => balanceFetchers.cKova(session),
      order: (key: string) => tokenizingApi.requestTokenize('KOVA', session, PASSWORD, 100, key),
    },
    'land for coins': land(LAND_GRADES.standard, LAND_PAYMENTS.coin, () =>
      balanceFetchers.lKova(session),
    ),
    'land for a coupon': land(
      LAND_GRADES.standard,
      LAND_PAYMENTS.coupon,
      async () => (await landAccount()).purchaseRecord?.quantity,
    ),
    'land for lbKova': land(
      LAND_GRADES.premium,
      LAND_PAYMENTS.lbKova,
      async () => (await landAccount()).data?.lbKovaBalance,
    ),
  };
}

/** What the phone asks when the answer to an order was lost. */
async function cancel(idempotencyKey: string, userId = 'alice', token?: string) {
  const [{ ask }, { cancelOrderRoute }, { WALLET_API_URL }] = await Promise.all([
    import('@/api/ask'),
    import('@/api/contract/walletRoutes'),
    import('@/config/appConfig'),
  ]);
  const session = { userId, token: token ?? (await started.sessionOf(userId)).token };
  return (await ask(WALLET_API_URL, cancelOrderRoute, { ...session, idempotencyKey })).data;
}

async function restart(later = HOUR_MS) {
  await started.server.close();
  now += later;
  started = await startWithApi({ now, dataFile });
}

test('cancelling an order without a key stops no other requests', async () => {
  await cancel('');
  // The phone asks for the time without a key.
  expect((await fetch(`${started.server.origin}${SERVICE_PATHS.clock}`)).status).toBe(200);
});

/** Spins the reel, which stops somewhere else each time. */
async function spin(key: string, qtySpin = 1) {
  const { gameApi, sessionOf } = started;
  const { data } = await gameApi.apiGetUser({ ...(await sessionOf('alice')), getItemData: 1 });
  const { gameToken } = data.data.user;
  return (await gameApi.apiSpin({ userId: 'alice', gameToken, qtySpin }, key)).data;
}

test.each([
  ['at once', () => undefined],
  ['after a minute', () => moveClock(started.server, 60_000)],
  ['after a restart', () => restart()],
  ['after three days', () => restart(3 * DAY_MS)],
])('a spin that comes again %s has the same answer, and so has the question', async (_, wait) => {
  const first = await spin('first');
  await wait();
  expect(await spin('first')).toEqual(first);
  expect(await cancel('first')).toEqual({ isMade: true, answer: first });
});

test('an order is refused for ever once it was refused, or the phone was told that it isn’t made', async () => {
  const wrong = refusal('Choose 1, 2, 5, 10 spins.', 409);
  await expect(spin('refused', 3)).rejects.toMatchObject(wrong);
  expect(await cancel('late')).toEqual({ isMade: false });
  await restart(HOUR_MS / 2);
  await spin('another');
  // A copy that could be carried out.
  await expect(spin('refused', 1)).rejects.toMatchObject(wrong);
  expect(await cancel('refused')).toMatchObject({ isMade: false, refusal: wrong.response });
  await expect(spin('late')).rejects.toMatchObject({ response: { status: 409 } });
  expect(await cancel('late')).toEqual({ isMade: false });
});

test('what was refused leaves nothing behind, also if the user never orders again', async () => {
  await cancel('x'.repeat(1000));
  const keys = async () => {
    const { orders }: ServiceState = JSON.parse(await readFile(dataFile, 'utf8'));
    return orders.alice?.map(({ key }) => key.length);
  };
  expect(await keys()).toEqual([64]);
  await restart(2 * HOUR_MS);
  await cancel('other', 'bruno');
  expect(await keys()).toEqual([]);
});

test('another user learns nothing of an order by its key, and can’t stop it', async () => {
  expect(await cancel('first', 'bruno')).toEqual({ isMade: false });
  const { success } = await spin('first');
  expect(success).toBe(true);
  expect(await cancel('first', 'bruno')).toEqual({ isMade: false });
  expect(await cancel('first')).toMatchObject({ isMade: true });
});

/** Hides the hat, or shows it again. */
async function toggle(key: string, userToken?: string) {
  const { gameApi, sessionOf } = started;
  const { token } = await sessionOf('alice');
  const { data } = await gameApi.apiGetUser({ userId: 'alice', token, getItemData: 1 });
  const { gameToken } = data.data.user;
  const player = { userId: 'alice', userToken: userToken ?? token, gameToken };
  await gameApi.apiHideItem({ ...player, itemType: 'hat' }, key);
}

test('an ended session says nothing of the order, which can still be made', async () => {
  // The game reads the end of a session from the body.
  const ended = { response: { status: 401, data: { status: 401 } } };
  await expect(toggle('first', 'ended')).rejects.toMatchObject(ended);
  await expect(cancel('first', 'alice', 'ended')).rejects.toMatchObject(ended);
  await toggle('first');
  expect(await cancel('first')).toMatchObject({ isMade: true });
});

test('only the newest order keeps its answer, and the last fifty stay known', async () => {
  await spin('a spin');
  for (let at = 1; at <= 51; at += 1) await toggle(`${at}`);
  await expect(spin('refused', 3)).rejects.toThrow();
  await restart(3 * DAY_MS);
  await toggle('newest');
  const { orders }: ServiceState = JSON.parse(await readFile(dataFile, 'utf8'));
  const keys = orders.alice?.map(({ key }) => key);
  expect(keys).toEqual(['a spin', ...Array.from({ length: 49 }, (_, at) => `${at + 3}`), 'newest']);
  expect(orders.alice?.filter(({ answer }) => answer)).toMatchObject([
    { key: 'a spin' },
    { key: 'newest' },
  ]);
  expect(await cancel('51')).toEqual({ isMade: true });
  // Nobody knows what it has answered. It isn't carried out again, and it isn't refused.
  await expect(toggle('51')).rejects.toMatchObject({ response: { status: 503 } });
});

test('orders that stand in the books of older data count', async () => {
  const state = demoState(now);
  const sent = { type: 'transfer', amount: 5, from: 'alice', to: 'bruno', memo: '' } as const;
  const entry = { ...sent, hash: 'a', created: now - DAY_MS, idempotencyKey: 'old' };
  for (const owner of ['alice', 'bruno']) state.wallets[owner]?.cKova?.entries.push(entry);
  await started.server.close();
  await writeFile(dataFile, JSON.stringify(state));
  started = await startWithApi({ now, dataFile });
  expect(await cancel('old', 'bruno')).toEqual({ isMade: false });
  await restart();
  expect(await cancel('old')).toEqual({ isMade: true });
  const { order } = (await openPhone())['a transfer of cKova'];
  await expect(order('old')).rejects.toMatchObject({ response: { status: 503 } });
  expect(await readFile(dataFile, 'utf8')).not.toContain('idempotencyKey');
});

type Phone = Awaited<ReturnType<typeof openPhone>>;

describe.each<keyof Phone>([
  'a transfer of sKova',
  'a transfer of Dorvik',
  'a transfer of cKova',
  'an exchange',
  'a request for tokens',
  'land for coins',
  'land for a coupon',
  'land for lbKova',
])('%s', (what) => {
  /** Counts what was paid so far, in orders. */
  async function count() {
    const { balance, order } = (await openPhone())[what];
    const before = (await balance()) ?? 0;
    await order('first');
    const price = before - ((await balance()) ?? 0);
    expect(price).toBeGreaterThan(0);
    return async () => (before - ((await (await openPhone())[what].balance()) ?? 0)) / price;
  }

  test('is made once with the same key, and again with another', async () => {
    const paid = await count();
    const { order } = (await openPhone())[what];
    await Promise.all([order('second'), order('second')]);
    expect(await paid()).toBeCloseTo(2);
    // The services have forgotten what they have answered to it.
    await expect(order('first')).rejects.toMatchObject({ response: { status: 503 } });

    await restart();
    for (const key of ['second', 'third', 'third']) await (await openPhone())[what].order(key);
    expect(await paid()).toBeCloseTo(3);
  });

  test('is never made once the phone has been told that it is not', async () => {
    const paid = await count();
    expect(await cancel('first')).toMatchObject({ isMade: true, answer: { success: true } });
    expect(await cancel('late')).toEqual({ isMade: false });
    await restart(HOUR_MS / 2);
    const { order } = (await openPhone())[what];
    await expect(order('late')).rejects.toMatchObject({ response: { status: 409 } });
    expect(await cancel('late')).toEqual({ isMade: false });
    await order('next');
    expect(await paid()).toBeCloseTo(2);
  });

  test('is made once, whenever the connection breaks before the answer', async () => {
    const paid = await count();
    const { order } = (await openPhone())[what];
    const { fetch } = globalThis;
    const moments = [1, 3, 6, 10, 20, 40];
    for (const moment of moments) {
      const broken = jest
        .spyOn(globalThis, 'fetch')
        .mockImplementation((address, request) =>
          fetch(address, { ...request, signal: AbortSignal.timeout(moment) }),
        );
      await order(`cut after ${moment} ms`).catch(() => undefined);
      broken.mockRestore();
      await order(`cut after ${moment} ms`);
    }
    expect(await paid()).toBeCloseTo(1 + moments.length);
  });
});
