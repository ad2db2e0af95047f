/*
 * Tests the history sync against real storage modules, with only the network replaced. Most tests
 * queue one answer through `sync`, which runs `syncHistory` and hands back the body that was sent,
 * and then look at the stored rows and the sync point. The two belong together: the point may move
 * only once the rows are stored, or payments would be missed. The tests share the tables, the
 * key-value store and the service clock, so what one of them changes there has to be reset for the
 * next.
 */
import type { HistoryRow } from '@/api/contract/records';
import { dorvikRoutes } from '@/api/contract/walletRoutes';
import { CLOCK_TOLERANCE, WALLET_API_URL } from '@/config/appConfig';
import { STORAGE_KEYS } from '@/config/storageKeys';
import {
  CKOVA_INDEX,
  DORVIK_INDEX,
  SKOVA_INDEX,
  WALLET_HISTORY_SCHEMAS,
} from '@/config/walletAssetKinds';
import { realmGetAll, realmUpsertMany } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { setServiceTime } from '@/helpers/time/serviceClock';
import { DAY_MS } from '@/rules/dates';
import {
  addToHistory,
  countRows,
  getLastSyncTimestamp,
  replaceWholeHistory,
  syncHistory,
  updateLatestTrelpingRecord,
} from './historySync';

const { SKOVA_LAST_SYNC, CKOVA_LAST_SYNC_KEY } = STORAGE_KEYS;

/**
 * Has no answer of its own. Each `sync` queues exactly one, so a second request within the same
 * sync would go to the real `fetch`.
 */
const ask = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

// The point of 1000 lies before all rows used below, and makes the first `timestamp` sent
// predictable.
beforeEach(async () => {
  await emptyTables();
  await keyValueStore.set(SKOVA_LAST_SYNC, '1000');
  await keyValueStore.set(CKOVA_LAST_SYNC_KEY, '1000');
});

/**
 * The hash follows from the time, so two rows with the same `created` are the same transfer.
 */
const row = (created: number): HistoryRow => ({
  amount: 5,
  hash: `hash-${created}`,
  from: 'anna',
  to: 'ben',
  created,
});

/** Syncs one kind with an answer of these rows, newest first; gives what was sent. */
async function sync(kind: number, data: unknown, status = 200, headers = {}) {
  // The body claims success whatever the status is, so in the 503 case the status alone makes the
  // request fail.
  const body = JSON.stringify({ success: true, data });
  ask.mockResolvedValueOnce(new Response(body, { status, headers }));
  await syncHistory(kind, 'anna', 'token', WALLET_HISTORY_SCHEMAS);
  return JSON.parse(String(ask.mock.lastCall?.[1]?.body));
}

test('new rows are numbered from the oldest on, and those already stored are left out', async () => {
  const sent = await sync(SKOVA_INDEX, [row(3000), row(2000)]);
  expect(sent).toEqual({ userId: 'anna', token: 'token', timestamp: 1000 });
  // The point comes from the first row of the answer, which is why the rows must be given newest
  // first.
  expect(await keyValueStore.get(SKOVA_LAST_SYNC)).toBe('3000');

  // Two of these four rows are new: 4000 comes twice and 3000 is already stored. The new ones get
  // the ids 2 and 3.
  await sync(SKOVA_INDEX, [row(5000), row(4000), row(4000), row(3000)]);
  const stored = await realmGetAll('SKOVA_SCHEMA');
  expect(stored?.map(({ id, created }) => [id, created])).toEqual([
    [0, 2000],
    [1, 3000],
    [2, 4000],
    [3, 5000],
  ]);
  expect(await countRows('SKOVA_SCHEMA')).toBe(4);
});

test('Dorvik has a service of its own', async () => {
  await sync(DORVIK_INDEX, { rows: [row(2000)] });
  expect(ask.mock.lastCall?.[0]).toBe(WALLET_API_URL + dorvikRoutes.history.path);
  expect(await countRows('DORVIK_TX_HISTORY_SCHEMA')).toBe(1);
});

test('requests for kinds other than sKova are encrypted, and a repeated row is stored once', async () => {
  await sync(CKOVA_INDEX, { rows: [row(2000)] });
  // The row of 2000 comes again, so two answers with three rows in all leave two stored.
  const sent = await sync(CKOVA_INDEX, { rows: [row(3000), row(2000)] });
  expect(Object.keys(sent)).toEqual(['app', 'data']);
  expect(await countRows('CKOVA_TX_HISTORY_SCHEMA')).toBe(2);
  expect(await keyValueStore.get(CKOVA_LAST_SYNC_KEY)).toBe('3000');
});

test('after a refused write or a failed request the same rows are fetched again', async () => {
  // The newer row is sound, but the text in the older one makes the whole write fail, so not even
  // the sound row is kept.
  const damaged = [row(3000), { ...row(2000), amount: 'much' }];
  await expect(sync(SKOVA_INDEX, damaged)).rejects.toThrow('could not be stored');
  expect(await countRows('SKOVA_SCHEMA')).toBe(0);
  expect(await keyValueStore.get(SKOVA_LAST_SYNC)).toBe('1000');

  await expect(sync(SKOVA_INDEX, [row(3000)], 503)).rejects.toMatchObject({
    response: { status: 503 },
  });
  // Sending 1000 again shows that neither failure has moved the point. Had it moved to 3000, the
  // row of 2000 would be lost.
  expect(await sync(SKOVA_INDEX, [row(3000), row(2000)])).toMatchObject({ timestamp: 1000 });
  expect(await countRows('SKOVA_SCHEMA')).toBe(2);
});

test.each([
  ['SKOVA_SCHEMA', SKOVA_INDEX, SKOVA_LAST_SYNC],
  ['CKOVA_TX_HISTORY_SCHEMA', CKOVA_INDEX, CKOVA_LAST_SYNC_KEY],
] as const)('a whole history replaces %s at once or not at all', async (schema, kind, key) => {
  const created = async () => (await realmGetAll(schema))?.map((stored) => stored.created);
  const replace = (rows: HistoryRow[]) => replaceWholeHistory(kind, WALLET_HISTORY_SCHEMAS, rows);
  // These rows are newer than the ones that replace them, so the sync point has to go back from
  // 9000 to 3000.
  await addToHistory(kind, WALLET_HISTORY_SCHEMAS, [row(9000), row(8000)]);

  await replace([row(3000), row(2000), row(2000), row(1000)]);
  expect(await created()).toEqual([1000, 2000, 3000]);
  expect(await keyValueStore.get(key)).toBe('3000');

  const damaged = { ...row(4000), amount: Number.NaN };
  // The sound row of 5000 isn't stored either, and the three earlier rows survive, so the old
  // history isn't lost to a failed write.
  await expect(replace([row(5000), damaged])).rejects.toThrow('could not be stored');
  expect(await created()).toEqual([1000, 2000, 3000]);

  await replace([]);
  expect(await created()).toEqual([]);
  // An empty whole history is known from its beginning, so its point becomes 1. After an ordinary
  // sync without rows the point would stay.
  expect(await keyValueStore.get(key)).toBe('1');
});

test('an answer without rows leaves the sync point as it is', async () => {
  await sync(SKOVA_INDEX, []);
  expect(await keyValueStore.get(SKOVA_LAST_SYNC)).toBe('1000');
});

test.each([null, '', 'damaged'])(
  'the sync point %j is replaced by one of five minutes ago',
  async (text) => {
    // `null` stands for a key that was never stored.
    if (text === null) await keyValueStore.remove(SKOVA_LAST_SYNC);
    else await keyValueStore.set(SKOVA_LAST_SYNC, text);
    const point = await getLastSyncTimestamp(SKOVA_LAST_SYNC);
    // The phone's clock may be four minutes fast, and the next transfer must still be found.
    expect(Number(point)).toBeLessThan(Date.now() - 4 * 60_000);
    expect(Number(point)).toBeGreaterThan(Date.now() - 6 * 60_000);
    // The new point is stored as well, so the next call starts from the same moment and not from a
    // later one.
    expect(await keyValueStore.get(SKOVA_LAST_SYNC)).toBe(point);
  },
);

test('a phone whose clock was wrong gets the payments made since', async () => {
  const tomorrow = String(Date.now() + DAY_MS);
  await keyValueStore.set(SKOVA_LAST_SYNC, tomorrow);
  // With no stored row to go on from, the history is fetched from its beginning.
  expect((await sync(SKOVA_INDEX, [])).timestamp).toBe(1);
  // The empty answer before left the corrected point of 1 in place, so the same request is made
  // again. This time it brings rows.
  expect((await sync(SKOVA_INDEX, [row(3000), row(2000)])).timestamp).toBe(1);

  await keyValueStore.set(SKOVA_LAST_SYNC, tomorrow);
  // Now the newest stored row, 3000, takes the place of the point in the future.
  expect((await sync(SKOVA_INDEX, [row(4000)])).timestamp).toBe(3000);
  expect(await countRows('SKOVA_SCHEMA')).toBe(3);
});

test('a history begins by the time of the services, however wrong the clock of the phone is', async () => {
  const time = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(time + DAY_MS);
  // The date header tells the service's time, a day behind the mocked clock. The point must then
  // be derived from it.
  await sync(SKOVA_INDEX, [], 200, { date: new Date(time).toUTCString() });
  await keyValueStore.remove(SKOVA_LAST_SYNC);
  const start = Number(await getLastSyncTimestamp(SKOVA_LAST_SYNC));
  // The header holds whole seconds and the test itself takes time, hence the margin of two
  // seconds.
  expect(Math.abs(time - CLOCK_TOLERANCE - start)).toBeLessThan(2000);
  // The real clock has to be back before the service time is set from it, or the shared clock
  // would stay a day ahead.
  jest.mocked(Date.now).mockRestore();
  setServiceTime(Date.now());
});

test('only the newest Trelping is replaced, and a later one is added', async () => {
  const schema = 'TRELPING_SCHEMA_NEW';
  // Without a record there is nothing to replace, and none is added.
  await updateLatestTrelpingRecord({ amount: 1 }, schema);
  expect(await realmGetAll(schema)).toEqual([]);

  await realmUpsertMany(
    [
      { id: 1, amount: 10 },
      { id: 2, amount: 20, munber: 7 },
    ],
    schema,
  );
  // No `munber` is given, so this counts as the same Trelping: id 2 is overwritten, and its 7
  // falls back to `null`.
  await updateLatestTrelpingRecord({ amount: 25, processing: true }, schema);
  expect(await realmGetAll(schema)).toMatchObject([
    { id: 1, amount: 10 },
    { id: 2, amount: 25, processing: true, munber: null },
  ]);

  // The stored `munber` is `null`, so the first call fills in id 2. The second is ahead by 1 and
  // becomes id 3.
  await updateLatestTrelpingRecord({ munber: 7 }, schema);
  await updateLatestTrelpingRecord({ munber: 8 }, schema);
  // A stale answer.
  await updateLatestTrelpingRecord({ munber: 7 }, schema);
  expect(await realmGetAll(schema)).toMatchObject([{ id: 1 }, { munber: 7 }, { id: 3, munber: 8 }]);
});
