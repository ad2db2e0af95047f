import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ASSET_KINDS } from '@/api/contract/records';
import { IDEMPOTENCY_KEY } from '@/api/contract/route';
import { oneTimeValue } from '@/rules/oneTimeValue';
import type { ServiceState } from '../state';
import { moveClock, type Started, setFaults, startWithApi } from '../testing/testApi';

const NOON = Date.UTC(2026, 5, 1, 12);
const CKOVA_TRANSFER = '/api/kinds/cKova/transfer';

let folder: string;
let dataFile: string;
let started: Started;
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'velmora-'));
  dataFile = join(folder, 'data.json');
  started = await startWithApi({ now: NOON, dataFile });
});
afterEach(async () => {
  await started.server.close();
  await rm(folder, { recursive: true });
});

async function storedWallets(): Promise<ServiceState['wallets']> {
  return JSON.parse(await readFile(dataFile, 'utf8')).wallets;
}

/** What all users and the issuers hold together, of each kind. */
async function sums() {
  const wallets = await storedWallets();
  return ASSET_KINDS.map((kind) =>
    Object.values(wallets).reduce((sum, purses) => sum + (purses[kind]?.balance ?? 0), 0),
  );
}

const payment = async (amount: number) => {
  const { userId, token } = await started.sessionOf('alice');
  return started.envelopeWithAppName({
    senderId: userId,
    senderToken: token,
    senderPassword: 'alice2026',
    receiverId: 'bruno',
    amount,
    memo: 'Tea',
  });
};

const historyOf = async (timestamp: number) => {
  const body = { ...(await started.sessionOf('alice')), timestamp };
  const envelope = await started.envelopeWithAppName(body);
  const { data } = await started.api.syncHistoryByKind('cKova', envelope);
  return data.data;
};

const paidSince = async () => {
  const answer = await historyOf(NOON - 1);
  const rows = 'rows' in answer ? answer.rows : answer;
  return rows.filter(({ type }) => type === 'transfer').length;
};

test('whatever happens to the money of a kind, all purses together hold the same', async () => {
  const { api, sessionOf, envelopeWithAppName } = started;
  await api.transferCKova(await payment(12.345678));
  expect(new Set(await sums())).toEqual(new Set([0]));
  const alice = await sessionOf('alice');
  await api.exchangeByKindA('lKova', await envelopeWithAppName({ ...alice, amount: 100 }));
  await api.deleteAccount('alice', alice.token, oneTimeValue('alice', NOON), 'alice2026');
  expect(new Set(await sums())).toEqual(new Set([0]));
});

/** How many payments of alice have an answer that never reached her phone. */
async function countUndelivered() {
  const { alice = {} } = await storedWallets();
  const entries = Object.values(alice).flatMap((purse) => purse.entries);
  return entries.filter(({ isUndelivered }) => isUndelivered).length;
}

/** Sends the request, and ends the connection before the service has answered. */
async function askAndHangUp(path: string, fields: object, headers = {}) {
  const before = await countUndelivered();
  await setFaults(started.server, { [path]: { delay: 300 } });
  const body = JSON.stringify(fields);
  await new Promise<void>((resolve) => {
    const sent = request(
      started.server.origin + path,
      { method: 'POST', headers: { 'Content-Type': 'application/json', ...headers } },
      () => undefined,
    );
    sent.on('error', () => resolve());
    sent.end(body, () => setTimeout(() => sent.destroy(), 100));
    sent.on('close', () => resolve());
  });
  // A busy machine needs long to write what has become of it.
  while ((await countUndelivered()) === before) {
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  await setFaults(started.server, {});
}

const payAndHangUp = async (amount: number) => askAndHangUp(CKOVA_TRANSFER, await payment(amount));

test('a payment whose answer broke off is made once, until the phone knows of it', async () => {
  const pay = async () => started.api.transferCKova(await payment(5));
  await payAndHangUp(5);
  await moveClock(started.server, 3_600_000);
  await pay();
  expect(await paidSince()).toBe(1);
  // Now the phone has seen the payment in its history, so the user means another one.
  await pay();
  expect(await paidSince()).toBe(2);

  await payAndHangUp(7);
  expect(await paidSince()).toBe(3);
  await moveClock(started.server, 3_600_000);
  await started.api.transferCKova(await payment(7));
  expect(await paidSince()).toBe(4);

  // The answer to a duplicate tells the phone of the payment as well.
  await payAndHangUp(9);
  for (let time = 0; time < 2; time += 1) {
    await moveClock(started.server, 3_600_000);
    await started.api.transferCKova(await payment(9));
  }
  expect(await paidSince()).toBe(6);
});

test('after a new sign-in, an equal payment is another one even if the first answer broke off', async () => {
  const { loginApi } = await import('@/api/loginApi');
  await payAndHangUp(5);
  await moveClock(started.server, 3_600_000);
  // On a new phone, which has none of the earlier history.
  const phone = { fcmToken: '', appVersion: '' };
  await loginApi({ userId: 'alice', pass: 'alice2026', ...phone });
  await started.api.transferCKova(await payment(5));
  expect(await paidSince()).toBe(2);
});

test('a payment that the phone has sent again by itself is made once, and an equal one later is another', async () => {
  const sent = [await payment(5), { [IDEMPOTENCY_KEY]: 'first' }] as const;
  await askAndHangUp(CKOVA_TRANSFER, ...sent);
  const { send } = await import('@/api/http');
  await send(started.server.origin + CKOVA_TRANSFER, ...sent);
  await moveClock(started.server, 3_600_000);
  await started.api.transferCKova(await payment(5));
  expect(await paidSince()).toBe(2);
});

test.each([
  ['an exchange', '/api/kinds/cKova/to-gkova'],
  ['a request for tokens', '/api/tokenizing/tokenize-kova'],
])('%s whose answer broke off is carried out once', async (_, path) => {
  const { balanceFetchers } = await import('@/api/balanceApi');
  const alice = await started.sessionOf('alice');
  const before = await balanceFetchers.cKova(alice);
  const fields = { ...alice, password: 'alice2026', amount: 100 };
  const body = await started.envelopeWithAppName(fields);
  await askAndHangUp(path, body);
  await moveClock(started.server, 3_600_000);
  const { send } = await import('@/api/http');
  await send(started.server.origin + path, body);
  expect(await balanceFetchers.cKova(alice)).toBe(before - 100);
});

test('all tries for a whole history cost one fee, until the phone has stored it', async () => {
  const feesSince = async () => {
    const answer = await historyOf(NOON - 1);
    const rows = 'rows' in answer ? answer.rows : answer;
    return rows.filter(({ memo }) => memo === 'Full history').length;
  };
  const [{ transferApi }, { loginApi }] = await Promise.all([
    import('@/api/transferApi'),
    import('@/api/loginApi'),
  ]);
  const credentials = { userId: 'alice', pass: 'alice2026', fcmToken: '', appVersion: '' };
  for (const [key, fees] of [
    ['first', 1],
    ['first', 1],
    ['second', 2],
  ] as const) {
    await moveClock(started.server, 24 * 3_600_000);
    // The same request again would only get its first answer once more.
    const { token } = await loginApi({ ...credentials, loginType: 'password' });
    const session = { userId: 'alice', token };
    const [newest] = await transferApi.cKova.fullHistory(session, 'alice2026', key);
    expect([newest?.memo, await feesSince()]).toEqual(['Full history', fees]);
  }
});
