import { REACHABILITY_HOST } from '@/config/appConfig';
import { STORAGE_KEYS, SYNC_POINT_KEYS } from '@/config/storageKeys';
import * as connection from '@/database/connection';
import type * as realmStore from '@/database/realmStore';
import { realmGetAll } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { rootReducer } from '@/store/rootReducer';
import { restoreSession } from './restoreSession';
import { seedSyncPoints } from './seedSyncPoints';
import { startLanguage } from './startLanguage';
import { checkVersion, fetchRemoteSettings, sendStartRequests } from './startRequests';

jest.mock('@/database/realmStore');
jest.mock('@/platform/locale', () => ({ deviceLocale: () => 'pt-BR' }));

const stored = jest.mocked(realmGetAll);
const silence = () => new Promise<never>(() => {});

beforeEach(async () => {
  jest.useFakeTimers();
  await keyValueStore.remove(STORAGE_KEYS.FULL_HISTORY_FLAG_KEY);
  jest.spyOn(console, 'log').mockImplementation();
  stored.mockReset();
  await keyValueStore.set(STORAGE_KEYS.LOCAL_DATA_OWNER, 'alice');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const SIGN_IN = { isSplash: false, isAuth: true };
const SIGNED_IN = { isSplash: false, isAuth: false };
const alice = { userId: 'alice', email: 'alice@velmora.example' };
const row = (user: unknown) => [{ id: 1, data: JSON.stringify(user) }];

async function restore() {
  const dispatch = jest.fn((action) => action);
  const restoring = restoreSession(dispatch);
  await jest.advanceTimersByTimeAsync(60_000);
  return { outcome: await restoring, flags: dispatch.mock.lastCall?.[0].payload };
}

test.each([
  ['a stored user is signed in', row(alice), 'signedIn', SIGNED_IN],
  ['a user without an address is asked for one', row({ userId: 'b' }), 'emailIsMissing', null],
  ['without a stored user the sign-in opens', [], 'signIn', SIGN_IN],
  ['a damaged record opens the sign-in', [{ id: 1, data: '{"userId":' }], 'signIn', SIGN_IN],
  ['an empty record opens the sign-in', [{ id: 1, data: 'null' }], 'signIn', SIGN_IN],
  ['a failed database opens the sign-in', null, 'signIn', SIGN_IN],
])('%s', async (_, rows, outcome, flags) => {
  stored.mockResolvedValue(rows);
  const restored = await restore();
  expect(restored.outcome).toBe(outcome);
  if (flags) expect(restored.flags).toEqual(flags);
});

test.each([
  ['verified', false, 'SKOVA_SCHEMA_NON_KYC', 'SKOVA_SCHEMA'],
  ['unverified', true, 'SKOVA_SCHEMA', 'SKOVA_SCHEMA_NON_KYC'],
] as const)(
  'a user stored as %s finds the history that was still in the other table when the app closed',
  async (_, isNonKycUser, before, after) => {
    const database = jest.requireActual<typeof realmStore>('@/database/realmStore');
    await emptyTables();
    const transfer = { id: 0, amount: 5, hash: 'a', from: 'alice', to: 'ben', created: 2000 };
    await database.realmCreate(transfer, before);
    stored.mockResolvedValue(row({ ...alice, isNonKycUser }));
    await restore();
    expect(await database.realmGetAll(after)).toMatchObject([transfer]);
  },
);

test('the start goes on even if the storage never answers', async () => {
  stored.mockImplementation(silence);
  expect(await restore()).toEqual({ outcome: 'signIn', flags: SIGN_IN });

  jest.spyOn(keyValueStore, 'get').mockImplementation(silence);
  stored.mockResolvedValue(row(alice));
  expect((await restore()).outcome).toBe('signedIn');
  const language = startLanguage();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await language).toBe('pt');
});

test.each([
  ['in time', 4000, true],
  ['late', 9000, false],
])('switches that come %s are applied, but late ones offer no update', async (_, ms, offers) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, ms));
    return Response.json({ success: true, data: { onOffKovaCoin: 1, updateVersion: true } });
  });
  let state = rootReducer(undefined, { type: 'start' });
  const checking = checkVersion(sendStartRequests(), (action) => {
    state = rootReducer(state, action);
    return action;
  });
  await jest.advanceTimersByTimeAsync(5000);
  expect(await checking).toBe(offers);
  await jest.advanceTimersByTimeAsync(5000);
  expect(state.setting.stateIos.onOffKovaCoin).toBe(1);
});

test.each([
  ['no request is answered', false],
  ['only the one for the connection is lost', true],
])('when %s, there is a connection: %s', async (_, isAnswered) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    if (isAnswered && address !== REACHABILITY_HOST) return Response.json({ success: true });
    throw new TypeError('No connection');
  });
  const { connection: checked } = sendStartRequests();
  const outcome = checked.then(
    () => true,
    () => false,
  );
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await outcome).toBe(isAnswered);
});

const switchedOff = { name: 'fullHistoryOff', value: '1' };
test.each([
  ['allow it', [], 'true'],
  ['have switched it off', [switchedOff, { ...switchedOff, value: '0' }], 'false'],
  ['can’t be asked', undefined, 'true'],
])('whole histories can be downloaded if the services %s', async (_, data, flag) => {
  const asked = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No connection'));
  if (data) asked.mockResolvedValue(Response.json({ success: true, data }));
  await fetchRemoteSettings(sendStartRequests());
  await jest.advanceTimersByTimeAsync(0);
  expect(await keyValueStore.get(STORAGE_KEYS.FULL_HISTORY_FLAG_KEY)).toBe(flag);
});

test('the start waits for a database that is being migrated', async () => {
  jest.spyOn(connection, 'isDatabaseOpening').mockReturnValue(true);
  stored.mockImplementation(
    () => new Promise((resolve) => setTimeout(() => resolve(row(alice)), 40_000)),
  );
  expect((await restore()).outcome).toBe('signedIn');
});

test('missing sync points are set to five minutes ago, and the others stay', async () => {
  const [first, second, third, fourth] = SYNC_POINT_KEYS;
  await keyValueStore.set(first, '0');
  await keyValueStore.set(second, '0');
  await keyValueStore.set(third, 'abc');
  await keyValueStore.set(fourth, '1700000000000');
  await seedSyncPoints();
  const start = String(Date.now() - 5 * 60_000);
  const points = await Promise.all(SYNC_POINT_KEYS.map((key) => keyValueStore.get(key)));
  expect(points).toEqual(['0', start, start, '1700000000000', ...points.slice(4).map(() => start)]);
});
