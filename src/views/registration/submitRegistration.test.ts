/*
 * Runs submitRegistration against a small service that remembers its accounts, with the app's own
 * reducer and storage code. The variable fate decides what becomes of the answer once the account
 * exists, and so the tests reach the states in which phone and service disagree. Most of them
 * press the button again and check that the keys on the phone still belong to the account.
 * Accounts, files, tables and the entries used here are cleared before each test, because a
 * leftover key pair would change the next result.
 */
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import * as writes from '@/database/writes';
import { keyFileRecordOf, readKeyFile } from '@/helpers/keys/keyFile';
import { derivePublicKey } from '@/helpers/keys/keyPairs';
import { createPendingKeyPair, pendingKeyPair } from '@/helpers/keys/pendingKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { plainStorage } from '@/platform/plainStorage';
import type { AppDispatch } from '@/store';
import { rootReducer } from '@/store/rootReducer';
import { isIdTaken } from './isIdTaken';
import { submitRegistration } from './submitRegistration';

/**
 * Jest moves jest.mock above the other code and lets its factory use outside variables only if
 * their names begin with "mock".
 */
const mockFiles = new Map<string, string>();
let mockFilesFull = false;
jest.mock('@/platform/files', () => ({
  appFolder: '/keys',
  pathExists: async (path: string) => path === '/keys' || mockFiles.has(path),
  readFile: async (path: string) => mockFiles.get(path),
  writeFile: async (path: string, text: string) => {
    if (mockFilesFull) throw new Error('No room');
    mockFiles.set(path, text);
  },
}));
jest.mock('@/platform/pushToken', () => ({ pushToken: async () => undefined }));

const { USER_PRIVATE_KEY, PASSWORD_SET_FLAG } = STORAGE_KEYS;
const { LOCAL_DATA_OWNER, YEAR_TRANSFER_TOTAL } = STORAGE_KEYS;
const PASSWORD = 'sunny2026';
const TAKEN = { success: false, message: 'ID_Duplicated' };

const ask = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'log').mockImplementation();

let state = rootReducer(undefined, { type: 'start' });
/**
 * Actions go through the real reducer, so a test can read from state who is signed in.
 */
const dispatch: AppDispatch = (action) => {
  state = rootReducer(state, action);
  return action;
};

/**
 * The service's memory by user ID. An entry keeps the public key and the password of the
 * registration that made it.
 */
let accounts: Record<string, { publicKey: string; pass: string }>;

/** What happens to the answer after the service has made the account. */
type Fate = 'answered' | 'lost' | 'sentTwice' | 'withoutSuccess' | 'withoutUser';
let fate: Fate;

/**
 * Answers the check of an ID, the sign-in and the question for a profile by the end of the
 * address. Any other address counts as a registration.
 */
async function service(address: unknown, init?: RequestInit): Promise<Response> {
  const { userId, publicKey, privateKey, pass } = JSON.parse(String(init?.body));
  const refuse = (message: string) =>
    new Response(JSON.stringify({ success: false, message }), { status: 409 });
  const account = accounts[userId];
  const user = () => ({ userId, publicKey: accounts[userId]?.publicKey, token: 'session-token' });

  if (String(address).endsWith('/check-id')) {
    return Response.json({ success: true, used: account !== undefined });
  }
  if (String(address).endsWith('/sign-in')) {
    if (account?.pass !== pass) return refuse('incorect_login_infor');
    const answer = { success: true, user: user(), token: 'session-token', isNonKycUser: true };
    return new Response(JSON.stringify(answer));
  }
  if (String(address).endsWith('/profile')) {
    // The owner is proved by the private key alone: its public key must be the one registered.
    // Without an account the comparison fails as well.
    const isOwner = account?.publicKey === derivePublicKey(privateKey);
    return isOwner ? Response.json({ success: true, data: user() }) : refuse('Invalid_Private_Key');
  }
  if (account) return refuse('ID_Duplicated');
  // The account is made before fate is looked at, so with every fate except "answered" it exists
  // although the app gets no proper answer.
  accounts[userId] = { publicKey, pass };
  if (fate === 'lost') throw new TypeError('Network request failed');
  if (fate === 'sentTwice') return refuse('ID_Duplicated');
  // A key that is undefined is left out of the JSON, so the app gets an answer without success or
  // without data.
  return Response.json({
    success: fate === 'withoutSuccess' ? undefined : true,
    data: fate === 'withoutUser' ? undefined : user(),
    isNonKycUser: true,
  });
}

const submit = (userId = 'anna1', pass = PASSWORD) => submitRegistration(dispatch, userId, pass);
const keyFileOf = async (userId: string) => keyFileRecordOf((await readKeyFile(userId)) ?? '');

beforeEach(async () => {
  // The clock stands at noon UTC because a registration close to midnight is not sent, as the last
  // test shows. nextTick and setImmediate stay real, so that asynchronous work relying on them
  // still gets done.
  jest.useFakeTimers({
    now: Date.parse('2026-05-05T12:00:00Z'),
    doNotFake: ['nextTick', 'setImmediate'],
  });
  accounts = {};
  fate = 'answered';
  mockFilesFull = false;
  mockFiles.clear();
  // The reset also drops single answers that an earlier test queued and did not use up.
  ask.mockReset();
  ask.mockImplementation(service);
  await emptyTables();
  await keyValueStore.removeMany([USER_PRIVATE_KEY, PASSWORD_SET_FLAG, LOCAL_DATA_OWNER]);
  await keyValueStore.remove(`${STORAGE_KEYS.KEPT_KEY}_anna1`);
  state = rootReducer(undefined, { type: 'start' });
});
afterEach(() => jest.useRealTimers());

/**
 * The keys must agree in three places: the service's account, the key file and the entry in the
 * key-value store.
 */
async function expectKeysOf(userId: string) {
  const { publicKey } = accounts[userId] ?? {};
  const privateKey = await keyValueStore.get(USER_PRIVATE_KEY);
  expect(await keyFileOf(userId)).toEqual({ account: userId, publicKey, privateKey });
}

test('a new account is stored with its keys, and its user signed in without the data of the last one', async () => {
  // The phone's data belongs to ben22 here. Since anna1 is somebody else, his yearly total must be
  // gone after the registration.
  await keyValueStore.set(LOCAL_DATA_OWNER, 'ben22');
  await keyValueStore.set(YEAR_TRANSFER_TOTAL, '500');
  expect(await submit()).toEqual({ success: true });
  expect(await keyValueStore.get(YEAR_TRANSFER_TOTAL)).toBeNull();
  await expectKeysOf('anna1');
  // Once the key file is written, the waiting copy of the key pair is no longer needed and is
  // removed.
  expect(await pendingKeyPair('anna1')).toBeUndefined();
  expect(await keyValueStore.get(PASSWORD_SET_FLAG)).toBe('true');
  const [stored] = (await realmGetAll('USER_SCHEMA')) ?? [];
  const user = { userId: 'anna1', token: 'session-token', isNonKycUser: true, hasPassword: true };
  expect(JSON.parse(stored?.data ?? '')).toMatchObject(user);
  expect(state.account).toMatchObject(user);
  expect(JSON.stringify(log.mock.calls)).not.toMatch(`${PASSWORD}|session-token`);
});

test('after a lost answer the next try signs in to the account with the same keys', async () => {
  fate = 'lost';
  expect(await submit()).toMatchObject({ success: false });
  // The account exists at the service by now, but the app has not heard of it and signs nobody in.
  expect(state.account).toEqual({});

  // The check must not send the user off to another ID.
  expect(await isIdTaken('anna1')).toBe(false);
  // The account has the password of the first try. The user must not believe it has this one.
  const { message } = await submit('anna1', 'other2026');
  expect(message).toMatch('type the password you chose first');
  // If the phone can't ask whose account it is, it must keep what may be the only copy of the key.
  ask.mockImplementationOnce(service).mockRejectedValueOnce(new TypeError('No connection'));
  // Of its two requests the registration is refused as usual, and the question after it breaks
  // off. The key pair survives, which the successful try after this one depends on.
  expect(await submit()).toMatchObject({ success: false });
  expect(await submit()).toEqual({ success: true });
  await expectKeysOf('anna1');
  expect(await pendingKeyPair('anna1')).toBeUndefined();
  expect(state.account.userId).toBe('anna1');
  // The waiting key pair is gone after the sign-in. Nothing shows any more that the account is the
  // user's own, so the ID counts as taken.
  expect(await isIdTaken('anna1')).toBe(true);
});

test.each<Fate>(['sentTwice', 'withoutSuccess'])(
  'the user is signed in to the new account, even if its answer is %s',
  async (odd) => {
    // "sentTwice" stands for a request that arrives twice: the first makes the account, and the
    // app sees only the refusal of the second. One press is enough here, unlike after a lost
    // answer.
    fate = odd;
    expect(await submit()).toEqual({ success: true });
    await expectKeysOf('anna1');
    expect(state.account.userId).toBe('anna1');
  },
);

test('an answer without a user gives an error, and the next press signs in', async () => {
  fate = 'withoutUser';
  // The answer reports success but names no user to store. The key pair keeps waiting, so the
  // second press is refused as a duplicate and then gets in with these keys.
  expect(await submit()).toEqual({ success: false, message: 'mainnet_failed' });
  expect(await submit()).toEqual({ success: true });
  await expectKeysOf('anna1');
});

test('a taken ID leaves no new key on the phone, and the owner’s key file as it was', async () => {
  await submit();
  const owned = await keyFileOf('anna1');
  // The first registration used up its key pair, so this one makes a new pair, which does not open
  // the account. The refusal stands.
  expect(await submit()).toMatchObject(TAKEN);
  // Keys that wait for an answer don't make somebody else's account the user's own.
  await createPendingKeyPair('anna1');
  expect(await isIdTaken('anna1')).toBe(true);
  expect(await submit()).toMatchObject(TAKEN);
  expect(await keyFileOf('anna1')).toEqual(owned);
  // The refusal removes the unfitting pair as well. The next try for this ID starts with fresh
  // keys.
  expect(await pendingKeyPair('anna1')).toBeUndefined();
});

test('a new user who can’t be stored gives an error, and the next press signs in', async () => {
  // An undefined result means that nothing was stored. saveRegisteredUser then throws before it
  // removes the waiting key pair, and the next press can use that pair.
  jest.spyOn(writes, 'realmUpsert').mockResolvedValueOnce(undefined);
  expect(await submit()).toMatchObject({ success: false, message: 'error' });
  expect(state.account).toEqual({});
  expect(await submit()).toEqual({ success: true });
  await expectKeysOf('anna1');
  expect(await realmGetAll('USER_SCHEMA')).toHaveLength(1);
});

test('the user is signed in even if the key file or the password mark can’t be written', async () => {
  mockFilesFull = true;
  expect(await submit()).toEqual({ success: true });
  // With no key file written, the waiting pair is kept as a second copy of the account's key.
  expect((await pendingKeyPair('anna1'))?.publicKey).toBe(accounts.anna1?.publicKey);

  mockFilesFull = false;
  // The real function is taken before the spy replaces it, so that all entries except the password
  // mark are still written. A failure at that mark is only logged and does not stop the
  // registration.
  const { set } = plainStorage;
  const full = jest.spyOn(plainStorage, 'set').mockImplementation(async (key, value) => {
    if (key === PASSWORD_SET_FLAG) throw new Error('No room');
    await set(key, value);
  });
  // Another ID is needed, because anna1 exists by now and would take the way of a repeated try.
  expect(await submit('ben22')).toEqual({ success: true });
  full.mockRestore();
  await expectKeysOf('ben22');
  expect(state.account.userId).toBe('ben22');
});

test('around midnight nothing is sent', async () => {
  // One minute before midnight UTC no OTP key is made. The registration ends with the warning
  // before its first request.
  jest.setSystemTime(Date.parse('2026-05-05T23:59:00Z'));
  expect(await submit()).toEqual({ success: false, message: 'otp-warning' });
  expect(ask).not.toHaveBeenCalled();
});
