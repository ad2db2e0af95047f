/*
 * Tests tokenizing from the app's own request functions down to the services. Every test gets
 * fresh services that start at the same noon, so balances and used limits don't carry over. Time
 * passes by `moveClock`, and the next request then shows what the jobs have done. Bruno starts
 * without an address, while alice can tokenize at once.
 */
import { newIdempotencyKey } from '@/api/idempotencyKey';
import { DAY_MS } from '@/rules/dates';
import { moveClock, type Started, startWithApi } from '../testing/testApi';

const NOON = Date.UTC(2026, 5, 1, 12);
const ADDRESS = '0x52908400098527886e0f7030069857d2e4169ee7';
/**
 * The time that one stage of an address, or the sending of tokens, takes.
 */
const HALF_MINUTE = 30_000;

let started: Started;
beforeEach(async () => {
  started = await startWithApi({ now: NOON });
});
afterEach(() => started.server.close());

/**
 * The API modules are imported here and not at the top, because `startWithApi` resets the modules
 * and they must load with the address of the server just started.
 */
async function userOf(userId: string) {
  const { tokenizingApi } = await import('@/api/tokenizingApi');
  const { transferApi } = await import('@/api/transferApi');
  const session = await started.sessionOf(userId);
  const password = `${userId}2026`;
  return {
    status: () => tokenizingApi.fetchTokenizingStatus(session),
    register: (address: string, typed = password) =>
      tokenizingApi.registerWalletAddress(session, typed, address),
    reset: () => tokenizingApi.resetWalletAddress(session),
    // A new key for each call makes two equal calls two separate requests.
    tokenize: (coin: 'KOVA' | 'DORVIK', amount: number, typed = password) =>
      tokenizingApi.requestTokenize(coin, session, typed, amount, newIdempotencyKey()),
    history: (coin: 'KOVA' | 'DORVIK') => tokenizingApi.fetchTokenizingHistory(coin, session),
    balance: (kind: 'cKova' | 'Dorvik') => transferApi[kind].balance(session),
  };
}

const refused = (message: string) => ({ response: { data: { success: false, message } } });

test('an address is confirmed, registered and open after half a minute each', async () => {
  const bruno = await userOf('bruno');
  expect(await bruno.status()).toEqual({ status: 'START' });
  // One digit too many: 41 hex digits after the 0x.
  await expect(bruno.register(`${ADDRESS}0`)).rejects.toMatchObject({ response: { status: 400 } });
  await expect(bruno.register(ADDRESS, 'wrong2026')).rejects.toMatchObject(
    refused('incorest_pass'),
  );
  const wallet = await bruno.register(ADDRESS);
  expect(wallet).toMatchObject({ address: ADDRESS, state: 'WAITING', confirmed: false });
  // A lost answer: the phone sends the same address again.
  expect(await bruno.register(ADDRESS)).toEqual(wallet);
  // The first 5 becomes a 6, which makes another address. Since bruno already holds one, he gets
  // 409 and not the 400 of a malformed address.
  await expect(bruno.register(ADDRESS.replace('5', '6'))).rejects.toMatchObject({
    response: { status: 409 },
  });

  await moveClock(started.server, HALF_MINUTE);
  // Code, date and address stay as they were; one stage changes just `confirmed`.
  const confirmed = { status: 'REGISTED', wallet: { ...wallet, confirmed: true } };
  expect(await bruno.status()).toEqual(confirmed);
  await bruno.reset();
  // The second reset finds no address and must succeed all the same.
  await bruno.reset();
  expect(await bruno.status()).toEqual({ status: 'START' });

  await bruno.register(ADDRESS);
  // The address is still at stage 0, so this is refused before the amount is looked at.
  await expect(bruno.tokenize('KOVA', 100)).rejects.toMatchObject({ response: { status: 409 } });
  // Carries out the waiting job without moving the clock. No full duration has passed, yet the
  // address must go on by one stage.
  await fetch(`${started.server.origin}/outbox/carry-out`, { method: 'POST' });
  expect(await bruno.status()).toMatchObject({ wallet: { state: 'WAITING', confirmed: true } });
  await moveClock(started.server, HALF_MINUTE);
  expect(await bruno.status()).toMatchObject({ wallet: { state: 'REGISTERED' } });
  await expect(bruno.reset()).rejects.toMatchObject({ response: { status: 409 } });
  // Ten durations would take the address from stage 2 to 12; it must stop at 3, which is open.
  await moveClock(started.server, 10 * HALF_MINUTE);
  expect(await bruno.status()).toMatchObject({ status: 'TOKENIZING' });
});

test('the amount leaves the balance, and the history tells what became of it', async () => {
  const alice = await userOf('alice');
  const status = await alice.status();
  // A status of START has no wallet, so the type must be narrowed before the address is read.
  const address = status.status === 'START' ? undefined : status.wallet.address;
  const before = { KOVA: await alice.balance('cKova'), DORVIK: await alice.balance('Dorvik') };
  await alice.tokenize('KOVA', 300);
  await alice.tokenize('DORVIK', 100);
  // The whole 300 is gone, fee included: 291 + 9. Fractions may suffer from floating point, hence
  // the comparison to six places.
  expect(await alice.balance('cKova')).toBeCloseTo(before.KOVA - 300, 6);
  expect(await alice.balance('Dorvik')).toBeCloseTo(before.DORVIK - 100, 6);
  expect(await alice.history('KOVA')).toMatchObject([
    { address, amount: 300, feeAmount: 9, closingAmount: 291, status: 'WAITING', txId: '' },
  ]);
  // Half a minute later the DORVIK row is sent. Its fee of 73 and the 27 received again add up to
  // the 100 requested.
  await moveClock(started.server, HALF_MINUTE);
  expect(await alice.history('DORVIK')).toMatchObject([
    {
      amount: 100,
      feeAmount: 73,
      closingAmount: 27,
      status: 'SENT',
      txId: expect.stringMatching(/^0x[\da-f]{64}$/),
    },
  ]);
});

test('a request is refused for its password, its amount or the limit of the day', async () => {
  const alice = await userOf('alice');
  const before = await alice.balance('cKova');
  await expect(alice.tokenize('KOVA', 100, 'wrong2026')).rejects.toMatchObject(
    refused('incorest_pass'),
  );
  // All four break a rule for amounts, whereas 100, 200, 300 and 900 pass in these tests. 1100 is
  // more than the 1000 that a day allows.
  for (const amount of [50, 150, 1100, -100]) {
    await expect(alice.tokenize('KOVA', amount)).rejects.toMatchObject({
      response: { status: 400 },
    });
  }
  // Exactly equal, since a refused request must not move anything.
  expect(await alice.balance('cKova')).toBe(before);

  await alice.tokenize('KOVA', 900);
  // 900 of the day's 1000 are used, so 200 is more than the 100 left.
  await expect(alice.tokenize('KOVA', 200)).rejects.toMatchObject(
    refused('You can tokenize up to 100 KOVA now.'),
  );
  // At midnight the limit starts anew.
  await moveClock(started.server, DAY_MS / 2);
  // Half a day after noon the 900 belongs to yesterday, so the new limit is 1000 - 200 = 800.
  // DORVIK must not show that number, as requests count per coin.
  await alice.tokenize('KOVA', 200);
  expect(await alice.status()).toMatchObject({
    figures: { KOVA: { limit: 800 }, DORVIK: expect.not.objectContaining({ limit: 800 }) },
  });
});

test('the tokens of a request are sent after half a minute', async () => {
  const alice = await userOf('alice');
  await alice.tokenize('KOVA', 100);
  await moveClock(started.server, HALF_MINUTE);
  // By now the first request is half a minute old and sent, while this one has just begun to wait.
  await alice.tokenize('KOVA', 100);
  // The newest comes first.
  expect(await alice.history('KOVA')).toMatchObject([{ status: 'WAITING' }, { status: 'SENT' }]);
});
