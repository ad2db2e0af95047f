import { join } from 'node:path';
import { LAND_GRADES, LAND_PAYMENTS } from '@/api/contract/landRecords';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { HOUR_MS } from '@/rules/dates';
import { newFolder } from '../testing/newFolder';
import { type Started, startWithApi } from '../testing/testApi';

jest.mock('@/config/serviceSettings', () => ({
  ...jest.requireActual('@/config/serviceSettings'),
  LAND_SALE_END: Date.UTC(2026, 5, 2),
}));

const NOON = Date.UTC(2026, 5, 1, 12);
const PASSWORD = 'alice2026';

let dataFile: string;
let started: Started;
beforeEach(async () => {
  dataFile = join(await newFolder(), 'data.json');
  started = await startWithApi({ now: NOON, dataFile });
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
    order: (idempotencyKey: string) =>
      transferApi[kind].transfer(session, {
        ...{ receiver: 'bruno', amount: 10, memo: 'Rent', timestamp: 0 },
        ...{ password: PASSWORD, idempotencyKey },
      }),
  });
  const land = (type: string, payment: string, balance: () => Promise<number | undefined>) => ({
    balance,
    async order(idempotencyKey: string) {
      const order = { ...member, quadKey: '1321103023', quantity: 1, type, payment };
      const reply = await landApi.purchaseLand({ ...order, idempotencyKey });
      if (!reply?.success) throw new Error('No land was sold');
    },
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

/** What the phone does when the answer to an order was lost. */
async function cancel(key: string) {
  const { cancelOrder } = await import('@/api/cancelOrder');
  return cancelOrder(await started.sessionOf('alice'), key);
}

async function restart() {
  await started.server.close();
  started = await startWithApi({ now: NOON + HOUR_MS, dataFile });
}

test('cancelling an order without a key stops no other requests', async () => {
  await cancel('');
  // The phone asks for the time without a key.
  expect((await fetch(`${started.server.origin}${SERVICE_PATHS.clock}`)).status).toBe(200);
});

/** Hides a piece of clothing, or shows it again. */
async function toggle(itemType: string, key: string) {
  const { gameApi, sessionOf } = started;
  const session = await sessionOf('alice');
  const { data } = await gameApi.apiGetUser({ ...session, getItemData: 1 });
  const { gameToken } = data.data.user;
  return gameApi.apiHideItem(
    { userId: 'alice', userToken: session.token, gameToken, itemType },
    key,
  );
}

test('the phone learns whether the game has carried out a request, and else it never will', async () => {
  await toggle('hat', 'first');
  await expect(toggle('shoes', 'refused')).rejects.toThrow();
  expect(await cancel('first')).toEqual({ isMade: true });
  expect(await cancel('refused')).toEqual({ isMade: false });
  expect(await cancel('late')).toEqual({ isMade: false });
  await expect(toggle('hat', 'late')).rejects.toThrow();
});

test('the game carries out a request once, also if its duplicate comes after a restart', async () => {
  await toggle('hat', 'first');
  await restart();
  await expect(toggle('hat', 'first')).rejects.toMatchObject({ response: { status: 503 } });
  expect(await cancel('first')).toEqual({ isMade: true });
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
    await Promise.all([order('second'), order('second'), order('first')]);
    expect(await paid()).toBeCloseTo(2);

    await restart();
    for (const key of ['first', 'second', 'third', 'third']) {
      await (await openPhone())[what].order(key);
    }
    expect(await paid()).toBeCloseTo(3);
  });

  test('is never made once the phone has been told that it is not', async () => {
    const paid = await count();
    expect(await cancel('first')).toEqual({ isMade: true });
    expect(await cancel('late')).toEqual({ isMade: false });
    await restart();
    const { order } = (await openPhone())[what];
    await expect(order('late')).rejects.toThrow();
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
