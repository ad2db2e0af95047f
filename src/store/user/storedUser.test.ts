import * as sqlite from 'expo-sqlite';
import type { HistoryRow } from '@/api/contract/records';
import { addToHistory } from '@/api/historySync';
import { SCHEMA_NAMES_NON_KYC } from '@/config/schemaNames';
import {
  CKOVA_INDEX,
  SKOVA_INDEX,
  WALLET_HISTORY_SCHEMAS as VERIFIED,
  WALLET_SYNC_KEYS,
} from '@/config/walletAssetKinds';
import { realmGetAll, realmUpsert } from '@/database/realmStore';
import { redirectTables } from '@/database/schemas';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { AppDispatch } from '@/store';
import { updateUser } from './storedUser';

jest.spyOn(console, 'log').mockImplementation();
const opening = jest.spyOn(sqlite, 'openDatabaseAsync');

/** It stays open for all of the tests. */
let database: sqlite.SQLiteDatabase;
beforeAll(async () => {
  await emptyTables();
  database = await opening.mock.results[0]?.value;
});

const UNVERIFIED = VERIFIED.map((key) => SCHEMA_NAMES_NON_KYC[key]);
/** One numbers its rows, the other knows them by their hash. */
const KINDS = [SKOVA_INDEX, CKOVA_INDEX] as const;

/** Transfers of these times, the newest first, as the services send them. */
const transfers = (...times: number[]): HistoryRow[] =>
  times.map((created) => ({ amount: 5, hash: `${created}`, from: 'anna', to: 'ben', created }));

const histories = () =>
  Promise.all(
    KINDS.map(async (kind) => (await realmGetAll(VERIFIED[kind]))?.map(({ created }) => created)),
  );

/** What the screens read as soon as the store says that the user is verified. */
let shown: ReturnType<typeof histories> | undefined;
const dispatch: AppDispatch = (action) => {
  shown = histories();
  return action;
};
const becomeVerified = () => updateUser(dispatch, 'anna', { isNonKycUser: false });

beforeEach(async () => {
  await emptyTables();
  const user = { userId: 'anna', isNonKycUser: true };
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(user) });
  for (const kind of KINDS) await addToHistory(kind, UNVERIFIED, transfers(2000, 1000));
});

test.each([
  ['sKova', SKOVA_INDEX],
  ['cKova', CKOVA_INDEX],
])(
  'a user who becomes verified has all histories at once, also if newer rows of %s were there first',
  async (_, ahead) => {
    await addToHistory(ahead, VERIFIED, transfers(4000, 3000, 2000));
    await becomeVerified();
    const whole = KINDS.map((kind) => (kind === ahead ? [1000, 2000, 3000, 4000] : [1000, 2000]));
    expect(await shown).toEqual(whole);
    const points = KINDS.map((kind) => keyValueStore.get(WALLET_SYNC_KEYS[kind]));
    expect(await Promise.all(points)).toEqual(whole.map((times) => `${times.at(-1)}`));

    // The numbers have no gaps, so the next transfer takes its place at the end.
    for (const kind of KINDS) await addToHistory(kind, VERIFIED, transfers(5000, 4000));
    const numbered = (await realmGetAll('SKOVA_SCHEMA')) ?? [];
    expect(numbered.map(({ id }) => id)).toEqual([...numbered.keys()]);
    expect(numbered.at(-1)).toMatchObject({ created: 5000 });
  },
);

test('a phone without room to move the histories shows them all the same, and moves them later', async () => {
  const { prepareAsync } = database;
  jest.spyOn(database, 'prepareAsync').mockImplementation(async (sql) => {
    if (String(sql).startsWith('INSERT INTO "CKOVA_TX')) throw new Error('disk is full');
    return prepareAsync(sql);
  });
  await becomeVerified();
  expect(await shown).toEqual([
    [1000, 2000],
    [1000, 2000],
  ]);

  await addToHistory(SKOVA_INDEX, VERIFIED, transfers(3000));
  await becomeVerified();
  // After the next start, each name leads to its own table again.
  redirectTables(new Map());
  expect(await histories()).toEqual([
    [1000, 2000, 3000],
    [1000, 2000],
  ]);
});
