import type { TrelpingState } from '@/api/contract/records';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { loadTrelpingPage, requestTrelping, syncTrelpingList } from './trelpingRecords';

const SCHEMA = 'TRELPING_SCHEMA_NEW';
const session = { userId: 'anna', token: 'token' };

const answers = new Map<string, unknown>();
jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
  const path = String(address).split('/').pop() ?? '';
  if (!answers.has(path)) throw new Error('No connection');
  return Response.json({ success: true, data: answers.get(path) });
});

const trelping = (munber: number, fields: Partial<TrelpingState> = {}) => ({
  munber,
  createdTimestamp: munber * 1000,
  endTimestamp: munber * 1000 + 30,
  ...fields,
});
const tellNewest = (newest?: object) => answers.set('account-info', { trelping: newest });

/** Number and amount of each record, the newest first. */
const stored = async (page = 1) =>
  (await loadTrelpingPage(SCHEMA, page)).rows.map(({ id, munber, amount }) => [id, munber, amount]);

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  answers.clear();
  await emptyTables();
  await keyValueStore.remove(STORAGE_KEYS.TRELPING_LIST_LOADED);
});

test('the list is downloaded once, and then only the newest Trelping is looked up', async () => {
  await expect(syncTrelpingList(session, SCHEMA)).rejects.toThrow();
  answers.set('trelping-list', [trelping(3), trelping(1, { amount: 5 }), trelping(2)]);
  await syncTrelpingList(session, SCHEMA);
  expect(await stored()).toEqual([
    [3, 3, 0],
    [2, 2, 0],
    [1, 1, 5],
  ]);

  answers.delete('trelping-list');
  tellNewest(trelping(3, { amount: 7 }));
  await syncTrelpingList(session, SCHEMA);
  expect((await stored())[0]).toEqual([3, 3, 7]);
});

test('a first Trelping whose answer got lost is found, also when the user asks again', async () => {
  answers.set('trelping-list', []);
  await syncTrelpingList(session, SCHEMA);
  await expect(requestTrelping(session, SCHEMA)).rejects.toThrow();
  expect(await stored()).toEqual([]);

  tellNewest(trelping(1));
  await syncTrelpingList(session, SCHEMA);
  answers.set('trelping-request', trelping(1));
  await requestTrelping(session, SCHEMA);
  expect(await stored()).toEqual([[1, 1, 0]]);
});

test('what ended or began on another phone is downloaded, and older ones keep their place', async () => {
  answers.set('trelping-list', [trelping(1), trelping(2), trelping(3)]);
  await syncTrelpingList(session, SCHEMA);
  answers.set('trelping-request', trelping(4));
  await requestTrelping(session, SCHEMA);
  expect((await stored())[0]).toEqual([4, 4, 0]);

  const paid = (munber: number) => trelping(munber, { amount: 5 });
  for (const [newest, ids] of [
    [5, [5, 4, 3, 2, 1]],
    [7, [7, 6, 5, 4, 3, 2, 1]],
  ] as const) {
    tellNewest(paid(newest));
    answers.set('trelping-list', [newest, newest - 1, newest - 2].map(paid));
    await syncTrelpingList(session, SCHEMA);
    expect((await stored()).map(([id]) => id)).toEqual(ids);
    expect((await stored()).slice(0, 3)).toEqual(
      [newest, newest - 1, newest - 2].map((munber) => [munber, munber, 5]),
    );
    answers.delete('trelping-list');
    await syncTrelpingList(session, SCHEMA);
  }
});

test('a request before the list could be downloaded does not keep it from coming', async () => {
  answers.set('trelping-request', trelping(2));
  await requestTrelping(session, SCHEMA);
  answers.set('trelping-list', [trelping(2), trelping(1)]);
  await syncTrelpingList(session, SCHEMA);
  expect(await stored()).toHaveLength(2);
});

test('a list that the phone could not store is downloaded again', async () => {
  answers.set('trelping-list', [trelping(2), { ...trelping(1), amount: 'much' }]);
  await syncTrelpingList(session, SCHEMA);
  answers.set('trelping-list', [trelping(2), trelping(1)]);
  await syncTrelpingList(session, SCHEMA);
  expect(await stored()).toHaveLength(2);
});

test('an answer without its data is no success', async () => {
  answers.set('trelping-list', []);
  await syncTrelpingList(session, SCHEMA);
  answers.set('trelping-request', undefined);
  await expect(requestTrelping(session, SCHEMA)).rejects.toThrow();
  expect(await stored()).toEqual([]);
});

test('ten are on a page, and the newest one is known on each', async () => {
  answers.set(
    'trelping-list',
    Array.from({ length: 11 }, (_, index) => trelping(index + 1)),
  );
  await syncTrelpingList(session, SCHEMA);
  expect(await stored()).toHaveLength(10);
  expect(await loadTrelpingPage(SCHEMA, 2)).toMatchObject({
    rows: [{ id: 1 }],
    pageCount: 2,
    newest: { id: 11 },
  });
});
