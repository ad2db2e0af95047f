/*
 * Signs users in on one phone, one after another, and checks what is left of the earlier one in
 * the three places that hold user data: the tables, the key-value store and the account in the
 * Redux state. `signIn` claims the phone first and only then stores the user, the order that
 * `claimLocalData` needs. `patchStoredUser` is tested here too, as its result depends on who is
 * signed in.
 */
import { STORAGE_KEYS, SYNC_POINT_KEYS, USER_OWNED_KEYS } from '@/config/storageKeys';
import { realmCreateMany, realmGetAll, realmUpsert } from '@/database/realmStore';
import * as userTables from '@/database/userTables';
import { accountActions } from '@/store/actionCreators';
import { rootReducer } from '@/store/rootReducer';
import { claimLocalData } from './claimLocalData';
import { keyValueStore } from './keyValueStore';
import { patchStoredUser } from './storedUser';

const { USER_PRIVATE_KEY, YEAR_TRANSFER_TOTAL, APP_LANGUAGE, SKOVA_LAST_SYNC } = STORAGE_KEYS;

let state = rootReducer(undefined, { type: 'start' });
/**
 * Runs the real reducer on a local state, so the tests can read what each action leaves of the
 * account.
 */
const dispatch: Parameters<typeof claimLocalData>[0] = (action) => {
  state = rootReducer(state, action);
  return action;
};

const transfer = { id: 0, amount: 5, hash: 'a', from: 'anna', to: 'ben', created: 2000 };

async function storedUser(): Promise<unknown> {
  const [stored] = (await realmGetAll('USER_SCHEMA')) ?? [];
  return stored && JSON.parse(stored.data);
}

async function signIn(userId: string, isNonKycUser = false) {
  await claimLocalData(dispatch, userId, isNonKycUser);
  const user = { userId, isNonKycUser, token: `token of ${userId}` };
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(user) });
  dispatch(accountActions.updateAccount(user));
}

/** Signs anna in and fills what the app stores for her. */
async function annaHasUsedThePhone() {
  await signIn('anna');
  dispatch(accountActions.updateAccount({ email: 'anna@example.com' }));
  await realmCreateMany([transfer], 'SKOVA_SCHEMA');
  // Every key gets the same text, so one search for 'anna' finds whatever is left of her.
  for (const key of USER_OWNED_KEYS) await keyValueStore.set(key, 'anna');
  await keyValueStore.set(APP_LANGUAGE, 'ko');
}

const storedTexts = async () => Promise.all(USER_OWNED_KEYS.map((key) => keyValueStore.get(key)));

// Without an owner, the first sign-in of each test takes the path that empties the tables and
// removes the user's keys.
beforeEach(() => keyValueStore.remove(STORAGE_KEYS.LOCAL_DATA_OWNER));
afterEach(() => jest.restoreAllMocks());

test('nothing of one user is left for the next', async () => {
  await annaHasUsedThePhone();
  await signIn('ben');

  expect(await keyValueStore.get(USER_PRIVATE_KEY)).toBeNull();
  expect(await storedTexts()).not.toContain('anna');
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
  expect(await storedUser()).toMatchObject({ userId: 'ben' });
  // `toEqual` also shows that anna's email is gone, since ben's sign-in sets none.
  expect(state.account).toEqual({ userId: 'ben', isNonKycUser: false, token: 'token of ben' });

  // What belongs to the phone stays, and ben's histories begin now.
  expect(await keyValueStore.get(APP_LANGUAGE)).toBe('ko');
  const points = await Promise.all(SYNC_POINT_KEYS.map((key) => keyValueStore.get(key)));
  // A point that still held 'anna' would become NaN and fail the comparison.
  for (const point of points) expect(Number(point)).toBeGreaterThan(Date.now() - 60_000);
});

test('the same user keeps everything, also as another kind of user', async () => {
  await annaHasUsedThePhone();
  // The owner is the same, so `claimLocalData` only moves the tables and returns before it removes
  // any key.
  await signIn('anna', true);
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
  expect(await realmGetAll('SKOVA_SCHEMA_NON_KYC')).toMatchObject([transfer]);
  expect(await keyValueStore.get(YEAR_TRANSFER_TOTAL)).toBe('anna');
  expect(await keyValueStore.get(SKOVA_LAST_SYNC)).toBe('anna');
  expect(state.account.email).toBe('anna@example.com');
});

test('nobody signs in over data that could not be removed, and the next try removes it', async () => {
  await annaHasUsedThePhone();
  jest.spyOn(userTables, 'emptyTables').mockResolvedValueOnce(false);
  await expect(signIn('ben')).rejects.toThrow();
  await signIn('anna');
  expect(await realmGetAll('SKOVA_SCHEMA')).toEqual([]);
});

test('a late answer changes the stored user only while that user is here', async () => {
  await signIn('anna');
  // Both changes start together. If each wrote back its own copy of the record, one of the two
  // fields would be lost.
  await Promise.all([
    patchStoredUser('anna', { email: 'new@example.com' }),
    patchStoredUser('anna', { score: 120 }),
  ]);
  expect(await storedUser()).toMatchObject({ email: 'new@example.com', score: 120 });

  await signIn('ben');
  // The answer was meant for anna, but the record is ben's by now, so it has to stay as it is.
  expect(await patchStoredUser('anna', { score: 130 })).toBe(false);
  expect(await storedUser()).toEqual(state.account);

  // Ben still owns the phone here, but his record is gone, and a patch must not create a new one.
  await userTables.emptyTables();
  expect(await patchStoredUser('ben', { score: 130 })).toBe(false);
  expect(await storedUser()).toBeUndefined();
});
