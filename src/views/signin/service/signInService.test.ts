import { CODE_KEYS_LOCKED, type SignInAnswer } from '@/api/contract/signInRoutes';
import { APP_VERSION } from '@/config/appConfig';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import * as writes from '@/database/writes';
import { keyFileRecordOf, readKeyFile, saveKeyFile } from '@/helpers/keys/keyFile';
import { genKeyFunction, type KeyPair } from '@/helpers/keys/keyPairs';
import { createPendingKeyPair, pendingKeyPair } from '@/helpers/keys/pendingKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import * as files from '@/platform/files';
import type { AppDispatch } from '@/store';
import { accountActions } from '@/store/actionCreators';
import { rootReducer } from '@/store/rootReducer';
import { signIn, signInFromKeyFile } from './signInService';

jest.mock('@/platform/files');
jest.mock('@/platform/pushToken', () => ({ pushToken: async () => undefined }));

const { USER_PRIVATE_KEY, KEY_BACKUP_DONE, PASSWORD_SET_FLAG } = STORAGE_KEYS;
const { HOME_WIDGET_COUNT, YEAR_TRANSFER_TOTAL, LOCAL_DATA_OWNER } = STORAGE_KEYS;
const PHONE = { fcmToken: 'no-push-token', appVersion: APP_VERSION };

const ask = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'log').mockImplementation();

let state = rootReducer(undefined, { type: 'start' });
const dispatch: AppDispatch = (action) => {
  state = rootReducer(state, action);
  return action;
};

function newKeys(): KeyPair {
  const pair = genKeyFunction();
  if (!pair.success) throw new Error('No key pair could be made');
  return pair;
}
const keys = newKeys();

interface Answer {
  user?: Partial<SignInAnswer['user']>;
  rest?: object;
  status?: number;
}

/** Sets the answer to the next sign-in. All other requests fail. */
function answerSignIn({ user, rest, status = 200 }: Answer = {}) {
  const body = {
    success: true,
    user: { userId: 'anna1', publicKey: keys.publicKey, email: 'a@x.yz', ...user },
    token: 'session-token',
    isNonKycUser: true,
    widgetCount: 2,
    ...rest,
  };
  ask.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));
}

const byPassword = (userId = 'anna1') => ({ userId, pass: 'secret12', ...PHONE });
const byKey = (userId = 'anna1') => ({ userId, privateKey: keys.privateKey, ...PHONE });

async function storedUser(): Promise<unknown> {
  const [stored] = (await realmGetAll('USER_SCHEMA')) ?? [];
  return stored && JSON.parse(stored.data);
}
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
async function until(isSo: () => boolean) {
  while (!isSo()) await settled();
}
const storedKey = () => keyValueStore.get(USER_PRIVATE_KEY);
const keyFileOf = async (userId: string) => keyFileRecordOf((await readKeyFile(userId)) ?? '');

beforeEach(async () => {
  ask.mockReset();
  ask.mockRejectedValue(new Error('No connection'));
  await emptyTables();
  await keyValueStore.removeMany([USER_PRIVATE_KEY, LOCAL_DATA_OWNER]);
  state = rootReducer(undefined, { type: 'start' });
});

test('a sign-in by key stores the session, the key and the key file, and logs none of them', async () => {
  answerSignIn({ user: { hasPassword: true } });
  expect(await signIn(dispatch, byKey())).toEqual({
    message: '',
    success: true,
    email: true,
    isNonKycUser: true,
  });
  const user = { userId: 'anna1', token: 'session-token', email: 'a@x.yz', isNonKycUser: true };
  expect(state.account).toMatchObject(user);
  expect(await storedUser()).toMatchObject(user);
  expect(await storedKey()).toBe(keys.privateKey);
  expect(await keyFileOf('anna1')).toEqual({
    account: 'anna1',
    publicKey: keys.publicKey,
    privateKey: keys.privateKey,
  });
  expect(await keyValueStore.get(PASSWORD_SET_FLAG)).toBe('true');
  expect(await keyValueStore.get(HOME_WIDGET_COUNT)).toBe('2');
  // The attendance of a user without identity verification isn't fetched.
  expect(ask).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(log.mock.calls)).not.toMatch(`${keys.privateKey}|session-token`);
});

test('a sign-in by password keeps what is stored of the same user, but nothing of another', async () => {
  const known = { userId: 'anna1', profileUpdated: 1 } as const;
  dispatch(accountActions.updateAccount(known));
  answerSignIn({ user: { hasPassword: true } });
  await signIn(dispatch, byPassword(), known);
  expect(await storedUser()).toMatchObject({ userId: 'anna1', profileUpdated: 1 });
  await keyValueStore.set(YEAR_TRANSFER_TOTAL, '500');

  answerSignIn({ user: { userId: 'ben22', email: undefined } });
  const result = await signIn(dispatch, byPassword('ben22'), state.account);
  expect(result).toMatchObject({ success: true, email: false });
  expect(await storedUser()).not.toHaveProperty('profileUpdated');
  expect(state.account).not.toHaveProperty('profileUpdated');
  expect(state.account.userId).toBe('ben22');
  expect(await keyValueStore.get(YEAR_TRANSFER_TOTAL)).toBeNull();
  expect(await keyValueStore.get(PASSWORD_SET_FLAG)).toBe('false');
});

test('the score of a verified user is fetched after the sign-in, and stays if that fails', async () => {
  const verified = { rest: { isNonKycUser: false, verified: true } };
  const attendance = { success: true, data: {}, enabled: true };
  let answer = (_: Response) => {};
  answerSignIn(verified);
  ask.mockReturnValueOnce(
    new Promise((answered) => {
      answer = answered;
    }),
  );
  expect(await signIn(dispatch, byPassword())).toMatchObject({ success: true });
  expect(state.account).toMatchObject({ userId: 'anna1', verified: true });
  expect(state.account.score).toBeUndefined();

  answer(Response.json(attendance));
  await until(() => state.account.score === 100);
  expect(await storedUser()).toMatchObject({ token: 'session-token', score: 100 });

  answerSignIn(verified);
  await signIn(dispatch, byPassword(), state.account);
  await settled();
  expect(await storedUser()).toMatchObject({ score: 100 });
});

test('if the phone can’t store the user, the sign-in fails and can be tried again', async () => {
  jest.spyOn(writes, 'realmUpsert').mockResolvedValueOnce(undefined);
  answerSignIn();
  expect(await signIn(dispatch, byPassword())).toEqual({
    success: false,
    message: expect.stringContaining('Errors, contact admin'),
  });
  expect(state.account).toEqual({});

  answerSignIn();
  expect(await signIn(dispatch, byPassword())).toMatchObject({ success: true });
  expect(await storedUser()).toMatchObject({ userId: 'anna1' });
});

test.each([
  ['a refusal', { status: 403, rest: { success: false, message: 'Wrong' } }, 'Wrong'],
  ['an answer without success', { rest: { success: false, message: 'Wrong' } }, 'Wrong'],
  ['a refusal without a message', { status: 500, rest: { message: '' } }, 'Errors, contact admin'],
  ['an answer without a session', { rest: { token: '' } }, 'Errors, contact admin'],
  ['an answer without a user', { rest: { user: undefined } }, 'Errors, contact admin'],
])('%s signs nobody in, and the last user keeps their data', async (_, answer, message) => {
  await keyValueStore.set(LOCAL_DATA_OWNER, 'ben22');
  answerSignIn(answer);
  const result = await signIn(dispatch, byKey());
  expect(result).toEqual({ success: false, message: expect.stringContaining(message) });
  expect(await storedUser()).toBeUndefined();
  expect(await storedKey()).toBeNull();
  expect(state.account).toEqual({});
  expect(await keyValueStore.get(LOCAL_DATA_OWNER)).toBe('ben22');
});

test('without a connection the message asks to check it', async () => {
  expect(await signIn(dispatch, byPassword())).toMatchObject({
    message: 'Please check time or network in your device',
  });
});

test('for an account without a profile the result has what the next pages need', async () => {
  const known = { code: 40000, message: 'Complete it', token: 't', email: 'e', nationality: 'FR' };
  answerSignIn({ status: 403, rest: known });
  expect(await signIn(dispatch, byPassword())).toEqual({ ...known, success: false });
  expect(await storedUser()).toBeUndefined();
});

test('the key of a registration without an answer is stored when its user signs in, even on a full disk', async () => {
  // Capitals don't count in an ID.
  const pair = await createPendingKeyPair('Carla');
  // Somebody else has registered on this phone since.
  await createPendingKeyPair('ben22');
  const carla = { userId: 'carla', publicKey: pair?.publicKey };
  jest.spyOn(files, 'writeFile').mockRejectedValueOnce(new Error('The disk is full'));
  answerSignIn({ user: carla });
  await signIn(dispatch, byPassword('carla'));
  expect(await storedKey()).toBe(pair?.privateKey);

  // This removes the key, of which there is no key file yet.
  answerSignIn({ user: { userId: 'ben22' } });
  await signIn(dispatch, byPassword('ben22'));
  expect(await storedKey()).toBeNull();

  answerSignIn({ user: carla });
  await signIn(dispatch, byPassword('carla'));
  expect(await storedKey()).toBe(pair?.privateKey);
  expect(await keyFileOf('carla')).toMatchObject({ privateKey: pair?.privateKey });
  expect(await pendingKeyPair('carla')).toBeUndefined();
});

test('a user who comes back after another one has their private key again', async () => {
  answerSignIn();
  await signIn(dispatch, byKey());
  answerSignIn({ user: { userId: 'ben22', publicKey: newKeys().publicKey } });
  await signIn(dispatch, byPassword('ben22'));
  expect(await storedKey()).toBeNull();
  answerSignIn();
  await signIn(dispatch, byPassword());
  expect(await storedKey()).toBe(keys.privateKey);
});

test('a sign-in leaves the stored key and its backup alone as long as the account has that key', async () => {
  answerSignIn();
  await signIn(dispatch, byKey());
  await keyValueStore.set(KEY_BACKUP_DONE, 'ok');
  // A re-issue got no answer, and may still be on its way.
  const next = await createPendingKeyPair('anna1');
  for (const credentials of [byPassword(), byKey()]) {
    answerSignIn();
    await signIn(dispatch, credentials);
    expect(await storedKey()).toBe(keys.privateKey);
    expect(await keyValueStore.get(KEY_BACKUP_DONE)).toBe('ok');
  }

  answerSignIn({ user: { publicKey: next?.publicKey } });
  await signIn(dispatch, byPassword());
  expect(await storedKey()).toBe(next?.privateKey);
  expect(await keyValueStore.get(KEY_BACKUP_DONE)).toBeNull();

  // The keys were changed on another phone.
  answerSignIn({ user: { publicKey: newKeys().publicKey } });
  await signIn(dispatch, byPassword());
  expect(await storedKey()).toBeNull();
});

describe('by the key file', () => {
  const shown = () => state.splash.isSplash || state.splash.isAuth;
  const record = { account: 'dora1', ...keys };
  const last = { userId: 'dora1', profileUpdated: 1 } as const;

  test('the last user is signed in without typing', async () => {
    await saveKeyFile(record);
    answerSignIn({ user: { userId: 'dora1' } });
    await signInFromKeyFile(dispatch, last);
    expect(JSON.parse(String(ask.mock.calls[0]?.[1]?.body))).toEqual(byKey('dora1'));
    expect(state.account).toMatchObject({ userId: 'dora1', profileUpdated: 1 });
    expect(shown()).toBe(false);
  });

  test('the app does not open if the user has left the page meanwhile', async () => {
    await saveKeyFile(record);
    answerSignIn({ user: { userId: 'dora1' } });
    let asked = 0;
    await signInFromKeyFile(dispatch, last, () => asked++ === 0);
    expect(shown()).toBe(true);
  });

  test.each([
    ['any other reason', undefined, true, undefined],
    ['a reset of the password', CODE_KEYS_LOCKED, true, /Please type your password\.$/],
    ['a reset, if there can be new keys', CODE_KEYS_LOCKED, false, /get new keys in/],
  ])(
    'a refusal for %s leaves the sign-in page open, and is explained if the user has to know',
    async (_, code, isNonKycUser, text) => {
      await saveKeyFile(record);
      answerSignIn({ status: 403, rest: { success: false, code } });
      const told = await signInFromKeyFile(dispatch, { ...last, isNonKycUser });
      if (text) expect(told).toMatch(text);
      else expect(told).toBeUndefined();
      expect(ask).toHaveBeenCalledTimes(1);
      expect(shown()).toBe(true);
    },
  );

  test.each([{}, { userId: 'nobody' }, { userId: 'erin5' }])(
    'without a whole key file of %j nothing is sent',
    async (user) => {
      await saveKeyFile({ account: 'erin5', publicKey: keys.publicKey, privateKey: '' });
      await signInFromKeyFile(dispatch, user);
      expect(ask).not.toHaveBeenCalled();
    },
  );
});
