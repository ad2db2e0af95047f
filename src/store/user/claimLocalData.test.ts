/*
 * Checks what a sign-in does with the data that the last user left on the phone: tables, stored
 * texts and the account in the state. The tests sign users in through a small helper that claims
 * the data first, as a real sign-in must, and then look at all three places. Some of them make a
 * step fail or hold an answer back, to show what remains when things go wrong or come late.
 */
import { syncHistory } from '@/api/historySync';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { STORAGE_KEYS, SYNC_POINT_KEYS, USER_OWNED_KEYS } from '@/config/storageKeys';
import { SKOVA_INDEX } from '@/config/walletAssetKinds';
import { realmCreateMany, realmGetAll, realmUpsert } from '@/database/realmStore';
import { removeAllData } from '@/database/removeAllData';
import * as userTables from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { accountActions } from '@/store/actionCreators';
import { rootReducer } from '@/store/rootReducer';
import { claimLocalData } from './claimLocalData';
import { patchStoredUser } from './storedUser';

const { USER_PRIVATE_KEY, YEAR_TRANSFER_TOTAL, APP_LANGUAGE, SKOVA_LAST_SYNC } = STORAGE_KEYS;

let state = rootReducer(undefined, { type: 'start' });
/**
 * Stands in for the store's dispatch with the reducers alone, so no saga reacts to these actions.
 * `state` lives as long as the module and is not reset between tests.
 */
const dispatch: Parameters<typeof claimLocalData>[0] = (action) => {
  state = rootReducer(state, action);
  return action;
};

const MINUTE = 60_000;

const transfer = { id: 0, amount: 5, hash: 'a', from: 'anna', to: 'ben', created: 2000 };

async function storedUser(): Promise<unknown> {
  // An empty table gives undefined, which the last test relies on.
  const [stored] = (await realmGetAll('USER_SCHEMA')) ?? [];
  return stored && JSON.parse(stored.data);
}

/**
 * The claim has to come first: when it rejects, neither the stored user nor the account is
 * updated. The row always has the ID 1, so a new user replaces the last one.
 */
async function signIn(userId: string, isNonKycUser = false) {
  await claimLocalData(dispatch, userId, isNonKycUser);
  const user = { userId, isNonKycUser, token: `token of ${userId}` };
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(user) });
  dispatch(accountActions.updateAccount(user));
}

/** Signs anna in and stores something of everything that belongs to a user. */
async function annaHasUsedThePhone() {
  await signIn('anna');
  dispatch(accountActions.updateAccount({ email: 'anna@example.com' }));
  await realmCreateMany([transfer], 'SKOVA_SCHEMA');
  // Each text gets the value 'anna', so that one search for it finds whatever a removal has
  // missed.
  for (const key of USER_OWNED_KEYS) await keyValueStore.set(key, 'anna');
  await keyValueStore.set(APP_LANGUAGE, 'ko');
}

const storedTexts = async () => Promise.all(USER_OWNED_KEYS.map((key) => keyValueStore.get(key)));

// Without an owner on record, each test begins as if nobody had claimed the phone's data yet.
beforeEach(() => keyValueStore.remove(STORAGE_KEYS.LOCAL_DATA_OWNER));
afterEach(() => jest.restoreAllMocks());

test('a sign-in removes the data of the last user', async () => {
  await annaHasUsedThePhone();
  await signIn('ben');

  expect(await keyValueStore.get(USER_PRIVATE_KEY)).toBeNull();
  // Asks only that nothing of anna's is left, not that every text is gone, since a key may have a
  // new value by now.
  expect(await storedTexts()).not.toContain('anna');
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
  expect(await storedUser()).toMatchObject({ userId: 'ben' });
  // The email that anna's account had would make this fail, so the claim must reset the account
  // and not just overwrite some fields.
  expect(state.account).toEqual({ userId: 'ben', isNonKycUser: false, token: 'token of ben' });

  // What belongs to the phone stays. Ben's histories begin now, or a little earlier in case the
  // phone's clock is fast.
  expect(await keyValueStore.get(APP_LANGUAGE)).toBe('ko');
  const points = await Promise.all(SYNC_POINT_KEYS.map((key) => keyValueStore.get(key)));
  for (const point of points) {
    // The points should lie about five minutes back: at 10:00 they have to be between 9:54 and
    // 9:56. A missing point counts as 0 and fails the second check; a leftover 'anna' is no number
    // and fails both.
    expect(Number(point)).toBeLessThan(Date.now() - 4 * MINUTE);
    expect(Number(point)).toBeGreaterThan(Date.now() - 6 * MINUTE);
  }
});

test('the same user keeps everything, also when the tables of the other kind of user are needed', async () => {
  await annaHasUsedThePhone();
  await signIn('anna', true);
  // The transfer was stored in the other table only, so the claim itself must have brought it
  // here.
  expect(await realmGetAll('SKOVA_SCHEMA_NON_KYC')).toMatchObject([transfer]);
  expect(await keyValueStore.get(YEAR_TRANSFER_TOTAL)).toBe('anna');
  expect(await keyValueStore.get(SKOVA_LAST_SYNC)).toBe('anna');
  expect(state.account.email).toBe('anna@example.com');
});

test('when the tables can’t be emptied, the sign-in fails and the last user keeps everything', async () => {
  await annaHasUsedThePhone();
  // `emptyTables` reports its failure as false instead of throwing, and the claim has to turn that
  // into a rejection. Anna's key is still there afterwards, so the tables must be emptied before
  // any text or the owner changes.
  jest.spyOn(userTables, 'emptyTables').mockResolvedValueOnce(false);
  await expect(signIn('ben')).rejects.toThrow();
  await signIn('anna');
  expect(await keyValueStore.get(USER_PRIVATE_KEY)).toBe('anna');
  expect(await realmGetAll('SKOVA_SCHEMA')).toMatchObject([transfer]);
});

test('when the removal breaks off, the next sign-in removes the rest, whoever signs in', async () => {
  await annaHasUsedThePhone();
  jest.spyOn(keyValueStore, 'removeMany').mockRejectedValueOnce(new Error('The disk is full'));
  await expect(signIn('ben')).rejects.toThrow();
  // Even anna, whose data it was, must not get the half that is left. A removal that has begun
  // therefore has to be on record before it can break off.
  await signIn('anna');
  expect(await storedTexts()).not.toContain('anna');
});

test('an answer for the last user that comes after the sign-in is not stored', async () => {
  await annaHasUsedThePhone();
  // Replaces the text 'anna' by a number, as a sync point needs one. The row in the answer was
  // created at 3000, so it counts as new.
  await keyValueStore.set(SKOVA_LAST_SYNC, '1000');
  let answer = (_: Response) => {};
  const asked = new Promise<void>((resolve) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(() => {
      resolve();
      return new Promise((answered) => {
        answer = answered;
      });
    });
  });
  // Not awaited yet, because the answer is held back until ben has signed in. Waiting for `asked`
  // makes sure that the request left while the data was still anna's.
  const synced = syncHistory(SKOVA_INDEX, 'anna', 'token', ['SKOVA_SCHEMA']);
  await asked;
  await signIn('ben');
  answer(Response.json({ success: true, data: [{ ...transfer, hash: 'b', created: 3000 }] }));

  // The late answer ends like a request that got none, without a `response`, so it can't pass for
  // a refusal by the service.
  await expect(synced).rejects.toMatchObject({ response: undefined });
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
});

test('a new account with the ID of a removed one finds no data of it', async () => {
  await annaHasUsedThePhone();
  // After this, the same user ID must no longer count as the same user.
  await removeAllData(SCHEMA_NAMES_DEFAULT);
  await signIn('anna');
  // Otherwise the app would take the new key for backed up, because the old one was.
  expect(await storedTexts()).not.toContain('anna');
});

test('a late answer changes the stored user only if it is still the same one', async () => {
  await signIn('anna');
  // Both patches start at once. If each read the stored user before the other had written, one of
  // the two changes would be lost.
  await Promise.all([
    patchStoredUser('anna', { email: 'new@example.com' }),
    patchStoredUser('anna', { score: 120 }),
  ]);
  expect(await storedUser()).toMatchObject({ email: 'new@example.com', score: 120 });

  await signIn('ben');
  expect(await patchStoredUser('anna', { score: 130 })).toBe(false);
  expect(await storedUser()).toEqual(state.account);

  await userTables.emptyTables();
  // With no stored user there is nothing to patch, and the patch must not create a row.
  expect(await patchStoredUser('ben', { score: 130 })).toBe(false);
  expect(await storedUser()).toBeUndefined();
});
