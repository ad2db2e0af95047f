import { CODE_UNVERIFIED_RECEIVER } from '@/api/contract/accountRoutes';
import { SETTLEMENT_ROW } from '@/config/textConstants';
import { DAY_MS, HOUR_MS } from '@/rules/dates';
import { exactSum } from '@/rules/exactSum';
import { oneTimeValue } from '@/rules/oneTimeValue';
import { moveClock, type Started, startWithApi } from '../testing/testApi';

const NOON = Date.UTC(2026, 5, 1, 12);

let started: Started;
let now: number;
beforeEach(async () => {
  now = NOON;
  started = await startWithApi({ now });
});
afterEach(() => started.server.close());

const wait = (ms: number) => {
  now += ms;
  return moveClock(started.server, ms);
};

const balanceOf = async (userId: string) => {
  const { api, envelopeWithAppName, sessionOf } = started;
  const answer = await api.fetchDorvikBalance(await envelopeWithAppName(await sessionOf(userId)));
  return answer.data.data.balance;
};

/** Alice sends Dorvik to bruno, unless told otherwise. */
const send = async (changes: object = {}) => {
  const { api, envelopeWithAppName, sessionOf } = started;
  const { userId: sender, token } = await sessionOf('alice');
  const body = {
    amount: 10,
    sender,
    receiver: 'bruno',
    token,
    senderPassword: 'alice2026',
    timestamp: 0,
    memo: '',
    ...changes,
  };
  const answer = await api.transferDorvik(await envelopeWithAppName(body));
  return answer.data.data.rows;
};

const refusal = (status: number) => ({ response: { status, data: { success: false } } });

test('a transfer moves the amount, costs the fee and shows in both histories', async () => {
  const { api, envelopeWithAppName, sessionOf } = started;
  const before = [await balanceOf('alice'), await balanceOf('bruno')] as const;
  const [cost, sent] = await send({ amount: 0.1, memo: 'Tea' });
  await wait(5_000);
  await send({ amount: 0.2, receiver: 'BRUNO' });

  expect(sent).toMatchObject({ type: 'transfer', amount: 0.1, from: 'alice', to: 'bruno' });
  expect(cost).toMatchObject({ type: 'fee', amount: 1, from: 'alice' });
  // Kept as decimals, 0.1 and 0.2 would add up to 0.30000000000000004.
  expect(await balanceOf('alice')).toBe(Number((before[0] - 2.3).toFixed(6)));
  expect(await balanceOf('bruno')).toBe(Number((before[1] + 0.3).toFixed(6)));

  const since = { ...(await sessionOf('bruno')), timestamp: NOON - 1 };
  const history = await api.syncDorvikHistory(await envelopeWithAppName(since));
  expect(history.data.data.rows).toMatchObject([
    { amount: 0.2 },
    { hash: sent?.hash, memo: 'Tea' },
  ]);
});

test.each([
  ['an amount that the balance does not cover', { amount: 100_000 }, 409],
  ['nothing', { amount: 0 }, 400],
  ['less than nothing', { amount: -5 }, 400],
  ['less than a millionth', { amount: 1e-7 }, 400],
  ['to oneself, in capitals', { receiver: 'ALICE' }, 400],
  ['to nobody', { receiver: 'constructor' }, 404],
  ['with a wrong password', { senderPassword: 'alice2025' }, 403],
  ['in a session that is over', { token: 'old' }, 401],
  ['with a memo of 21 characters', { memo: 'm'.repeat(21) }, 400],
])('refuses to send %s, and moves nothing', async (_, changes, status) => {
  const before = await balanceOf('alice');
  await expect(send(changes)).rejects.toMatchObject(refusal(status));
  expect(await balanceOf('alice')).toBe(before);
});

test('sKova can be sent only to users who would see it, which takes identity verification', async () => {
  const { findReceiver, transfer } = (await import('@/api/transferApi')).transferApi.sKova;
  const session = await started.sessionOf('alice');
  const sendTo = (receiver: string) => {
    const order = { receiver, amount: 5, memo: '', timestamp: 0 };
    return transfer(session, { ...order, password: 'alice2026' }, receiver);
  };
  const refused = { response: { status: 403, data: { code: CODE_UNVERIFIED_RECEIVER } } };
  await expect(findReceiver('carol')).rejects.toMatchObject(refused);
  // A copy of the order is refused for the same reason.
  for (const _ of ['order', 'copy']) await expect(sendTo('carol')).rejects.toMatchObject(refused);
  await expect(findReceiver('bruno')).resolves.toEqual({ success: true });
  await expect(sendTo('bruno')).resolves.toMatchObject({ yearTotal: expect.any(Number) });
});

test('the same amount for two users at once pays both', async () => {
  const before = await balanceOf('alice');
  await Promise.all([send(), send({ receiver: 'carol' })]);
  expect(await balanceOf('alice')).toBe(before - 22);
});

test('the answer to a transfer contains all rows that the phone lacks', async () => {
  const { token } = await started.sessionOf('bruno');
  const fromBruno = { sender: 'bruno', receiver: 'alice', senderPassword: 'bruno2026', token };
  await send({ memo: 'seen' });
  await wait(HOUR_MS);
  await send({ ...fromBruno, memo: 'from bruno' });
  await wait(5_000);
  const rows = await send({ memo: 'last', timestamp: now - 7_000 });
  expect(rows.map(({ type, memo }) => [type, memo])).toEqual([
    ['fee', 'Fee: Transfer'],
    ['transfer', 'last'],
    ['transfer', 'from bruno'],
  ]);
});

test.each(['sKova', 'cKova', 'Dorvik', 'gKova'] as const)(
  'the whole history of %s costs the fee, once for all tries',
  async (kind) => {
    const [{ transferApi }, { exchangeApi }, { balanceFetchers }] = await Promise.all([
      import('@/api/transferApi'),
      import('@/api/exchangeApi'),
      import('@/api/balanceApi'),
    ]);
    const session = await started.sessionOf('alice');
    const download = () =>
      kind === 'gKova'
        ? exchangeApi.fullHistory(session, kind, oneTimeValue('alice', now), 'first')
        : transferApi[kind].fullHistory(session, 'alice2026', 'first');
    const before = await balanceFetchers[kind](session);
    await Promise.all([download(), download()]);
    expect(await balanceFetchers[kind](session)).toBe(exactSum(before, -1));
  },
);

test('the fee for a whole history covers all tries of a day', async () => {
  const [{ transferApi }, { loginApi }] = await Promise.all([
    import('@/api/transferApi'),
    import('@/api/loginApi'),
  ]);
  const credentials = { userId: 'alice', pass: 'alice2026', fcmToken: '', appVersion: '' };
  for (const { hours, key, fees } of [
    { hours: 0, key: 'first', fees: 1 },
    { hours: 23, key: 'first', fees: 1 },
    { hours: 2, key: 'first', fees: 2 },
    { hours: 1, key: 'first', fees: 2 },
    { hours: 1, key: 'second', fees: 3 },
  ]) {
    await wait(hours * HOUR_MS);
    // The same request again would only get its first answer once more.
    const { token } = await loginApi({ ...credentials, loginType: 'password' });
    const session = { userId: 'alice', token };
    const rows = await transferApi.cKova.fullHistory(session, 'alice2026', key);
    const paid = rows.filter(
      ({ memo, created }) => memo === 'Fee: Full history' && created >= NOON,
    );
    expect([rows[0]?.memo, paid.length]).toEqual(['Fee: Full history', fees]);
  }
});

test('a payment’s key does not pay for a whole history too', async () => {
  const { transferApi } = await import('@/api/transferApi');
  const session = await started.sessionOf('alice');
  const [password, key] = ['alice2026', 'payment'];
  const order = { receiver: 'bruno', amount: 10, memo: '', timestamp: 0, password };
  await transferApi.cKova.transfer(session, order, key);
  const rows = await transferApi.cKova.fullHistory(session, password, key);
  expect(rows[0]?.memo).toBe('Fee: Full history');
});

test('nobody gets a whole history without the right password or one-time value', async () => {
  const [{ transferApi }, { exchangeApi }] = await Promise.all([
    import('@/api/transferApi'),
    import('@/api/exchangeApi'),
  ]);
  const session = await started.sessionOf('alice');
  for (const download of [
    () => transferApi.sKova.fullHistory(session, 'alice2025', 'first'),
    () => transferApi.cKova.fullHistory(session, 'alice2025', 'second'),
    () => exchangeApi.fullHistory(session, 'gKova', 'yesterday', 'third'),
  ]) {
    await expect(download()).rejects.toMatchObject(refusal(403));
  }
  // The phone keeps the key for the next password.
  await transferApi.sKova.fullHistory(session, 'alice2026', 'first');
});

test('the fee has to be left, and two payments at once can not spend the same coin', async () => {
  const before = await balanceOf('alice');
  const most = before - 1;
  await expect(send({ amount: before })).rejects.toMatchObject(refusal(409));
  const outcomes = await Promise.allSettled([
    send({ amount: most }),
    send({ amount: most, memo: 'another' }),
  ]);
  expect(outcomes.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected']);
  expect(await balanceOf('alice')).toBe(0);
});

test('only sKova that the user has sent this year counts against the limit', async () => {
  const { sKovaRoutes } = await import('@/api/contract/walletRoutes');
  const { KIND_API_URLS } = await import('@/config/appConfig');
  const { post } = await import('@/api/http');
  /** Gives what the sender has sent this year. */
  const pay = async (amount: number, sender = 'alice', receiver = 'bruno') => {
    const { token } = await started.sessionOf(sender);
    const answer = await post(KIND_API_URLS.sKova, sKovaRoutes.transfer, {
      amount,
      sender,
      receiver,
      token,
      timestamp: 0,
      senderPassword: `${sender}2026`,
      memo: '',
    });
    return answer.data.yearTotal;
  };

  const first = await pay(100);
  await pay(30, 'bruno', 'alice');
  await send({ amount: 20 });
  expect(await pay(50)).toBe(first + 50);

  // Her level allows 700,000. Below that only the balance stops her, as for all other coins.
  await expect(pay(800_000)).rejects.toMatchObject(refusal(403));
  await expect(pay(600_000)).rejects.toMatchObject(refusal(409));
  await expect(send({ amount: 800_000 })).rejects.toMatchObject(refusal(409));

  await wait(Date.UTC(2027, 0) - NOON);
  expect(await pay(7)).toBe(7);
});

test('whose attendance score has run out can send less in a year from that day on', async () => {
  const { mainRoutes } = await import('@/api/contract/accountRoutes');
  const { transferApi } = await import('@/api/transferApi');
  const { ask } = await import('@/api/ask');
  const { MAIN_API_URL } = await import('@/config/appConfig');
  const bruno = await started.sessionOf('bruno');
  const otpKey = oneTimeValue('bruno', now);
  await ask(MAIN_API_URL, mainRoutes.checkIn, { ...bruno, appVersion: '1.0.7', otpKey });
  const order = { receiver: 'alice', amount: 60_000, memo: '', timestamp: 0 };
  const pay = (key: string) =>
    transferApi.sKova.transfer(bruno, { ...order, password: 'bruno2026' }, key);
  // His level allows it, but his balance doesn't.
  await expect(pay('first')).rejects.toMatchObject(refusal(409));
  await wait(35 * DAY_MS);
  await expect(pay('second')).rejects.toMatchObject(refusal(403));
});

test('nobody else can read what a land owner was paid', async () => {
  const { fetchSettlement } = await import('@/api/transferApi');
  const { api, envelopeWithAppName, sessionOf } = started;
  const alice = await sessionOf('alice');
  const history = await envelopeWithAppName({ ...alice, timestamp: 0 });
  const { data } = (await api.syncHistoryByKind('cKova', history)).data;
  const rows = Array.isArray(data) ? data : data.rows;
  const hash = rows.find(({ type }) => type === SETTLEMENT_ROW)?.hash ?? '';
  expect(await fetchSettlement(alice, hash)).toMatchObject({ rewardHash: hash });
  await expect(fetchSettlement(await sessionOf('bruno'), hash)).rejects.toMatchObject(refusal(404));
});

test('the app gets the balance of each asset kind from the right service', async () => {
  const { balanceFetchers } = await import('@/api/balanceApi');
  const alice = await started.sessionOf('alice');
  const balances = Object.entries(balanceFetchers).map(async ([kind, fetchBalance]) => [
    kind,
    await fetchBalance(alice),
  ]);
  const some = expect.any(Number);
  expect(Object.fromEntries(await Promise.all(balances))).toEqual({
    ...{ aKova: 154.25, bKova: 250, rKova: 61.7, zibu: 15_000 },
    ...{ sKova: some, gKova: some, cKova: some, Dorvik: some, lKova: some },
  });
});
