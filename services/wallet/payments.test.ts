import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ASSET_KINDS } from '@/api/contract/records';
import { oneTimeValue } from '@/rules/oneTimeValue';
import type { ServiceState } from '../state';
import { moveClock, type Started, startWithApi } from '../testing/testApi';

const NOON = Date.UTC(2026, 5, 1, 12);
const HOUR = 3_600_000;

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

/** What all users and the issuers hold together, of each kind. */
async function sums() {
  const { wallets }: ServiceState = JSON.parse(await readFile(dataFile, 'utf8'));
  return ASSET_KINDS.map((kind) =>
    Object.values(wallets).reduce((sum, purses) => sum + (purses[kind]?.balance ?? 0), 0),
  );
}

test('whatever happens to the money of a kind, all purses together hold the same', async () => {
  const { api, sessionOf, envelopeWithAppName } = started;
  const { transferApi } = await import('@/api/transferApi');
  const alice = await sessionOf('alice');
  await transferApi.cKova.transfer(alice, {
    ...{ receiver: 'bruno', amount: 12.345678, memo: 'Tea', timestamp: 0 },
    ...{ password: 'alice2026', idempotencyKey: 'tea' },
  });
  expect(new Set(await sums())).toEqual(new Set([0]));
  await api.exchangeByKindA('lKova', await envelopeWithAppName({ ...alice, amount: 100 }));
  await api.deleteAccount('alice', alice.token, oneTimeValue('alice', NOON), 'alice2026');
  expect(new Set(await sums())).toEqual(new Set([0]));
});

test('all tries of a day for a whole history cost one fee', async () => {
  const [{ transferApi }, { loginApi }] = await Promise.all([
    import('@/api/transferApi'),
    import('@/api/loginApi'),
  ]);
  const credentials = { userId: 'alice', pass: 'alice2026', fcmToken: '', appVersion: '' };
  for (const { wait, key, fees } of [
    { wait: 0, key: 'first', fees: 1 },
    { wait: 23, key: 'first', fees: 1 },
    { wait: 2, key: 'first', fees: 2 },
    { wait: 1, key: 'first', fees: 2 },
    { wait: 1, key: 'second', fees: 3 },
  ]) {
    await moveClock(started.server, wait * HOUR);
    // The same request again would only get its first answer once more.
    const { token } = await loginApi({ ...credentials, loginType: 'password' });
    const session = { userId: 'alice', token };
    const rows = await transferApi.cKova.fullHistory(session, 'alice2026', key);
    const paid = rows.filter(({ memo, created }) => memo === 'Full history' && created >= NOON);
    expect([rows[0]?.memo, paid.length]).toEqual(['Full history', fees]);
  }
});
