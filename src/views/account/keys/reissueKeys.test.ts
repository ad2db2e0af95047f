import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll, realmUpsert } from '@/database/realmStore';
import * as userTables from '@/database/userTables';
import { keyFileRecordOf, readKeyFile } from '@/helpers/keys/keyFile';
import { genKeyFunction, type KeyPair } from '@/helpers/keys/keyPairs';
import { pendingKeyPair } from '@/helpers/keys/pendingKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { AppDispatch } from '@/store';
import { rootReducer } from '@/store/rootReducer';
import { finishReissue, reissueKeys } from './reissueKeys';

const mockFiles = new Map<string, string>();
/** How many more writes the phone makes before it dies. */
let mockWritesLeft = Number.POSITIVE_INFINITY;
/** Whether there is no room for another file. The rest of the phone still writes. */
let mockIsFull = false;
const mockWrite = () => {
  mockWritesLeft -= 1;
  if (mockWritesLeft < 0) throw new Error('The phone is off');
};
jest.mock('@/platform/files', () => ({
  appFolder: '/keys',
  pathExists: async (path: string) => path === '/keys' || mockFiles.has(path),
  readFile: async (path: string) => mockFiles.get(path),
  writeFile: async (path: string, text: string) => {
    if (mockIsFull) throw new Error('There is no room for a file');
    mockWrite();
    mockFiles.set(path, text);
  },
}));

const { USER_PRIVATE_KEY, KEY_BACKUP_DONE, KEPT_KEY } = STORAGE_KEYS;
const log = jest.spyOn(console, 'log').mockImplementation();
const ask = jest.spyOn(globalThis, 'fetch');

function newKeys(): KeyPair {
  const pair = genKeyFunction();
  if (!pair.success) throw new Error('No key pair could be made');
  return { publicKey: pair.publicKey, privateKey: pair.privateKey };
}

let state = rootReducer(undefined, { type: 'start' });
const dispatch: AppDispatch = (action) => {
  state = rootReducer(state, action);
  return action;
};

/** The account as the service knows it, and how often the user has paid for new keys. */
let account: { publicKey: string; paid: number };
let fate: 'answered' | 'lost' | 'never arrived' | 'refused';

async function service(address: unknown, init?: RequestInit): Promise<Response> {
  const { publicKey } = JSON.parse(String(init?.body));
  if (String(address).endsWith('/account-info')) {
    const profile = { publicKey: account.publicKey };
    return Response.json({ success: true, data: { profile, standing: {} } });
  }
  if (fate === 'never arrived') throw new TypeError('Network request failed');
  if (fate === 'refused') {
    return Response.json({ success: false, message: 'incorest_pass' }, { status: 403 });
  }
  if (publicKey !== account.publicKey) account = { publicKey, paid: account.paid + 1 };
  if (fate === 'lost') throw new TypeError('Network request failed');
  return Response.json({ success: true, ...JSON.parse(String(init?.body)) });
}

const reissue = () => reissueKeys(dispatch, state.account, 'secret123');

beforeAll(() => {
  for (const name of ['set', 'remove'] as const) {
    const write = keyValueStore[name] as (...given: string[]) => Promise<void>;
    jest.spyOn(keyValueStore, name).mockImplementation(async (...given: string[]) => {
      mockWrite();
      return write(...given);
    });
  }
  const { updateRecord } = userTables;
  jest.spyOn(userTables, 'updateRecord').mockImplementation(async (...given) => {
    // The database reports a failure in this way.
    if (mockWritesLeft <= 0) return undefined;
    mockWrite();
    return updateRecord(...given);
  });
});

beforeEach(async () => {
  mockWritesLeft = Number.POSITIVE_INFINITY;
  mockIsFull = false;
  mockFiles.clear();
  fate = 'answered';
  ask.mockReset().mockImplementation(service);
  const { publicKey, privateKey } = newKeys();
  account = { publicKey, paid: 0 };
  const user = { userId: 'anna1', token: 'session-token', publicKey };
  state = rootReducer(undefined, { type: 'start' });
  dispatch({ type: 'UPDATE_ACCOUNT', payload: user });
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(user) });
  await keyValueStore.set(USER_PRIVATE_KEY, privateKey);
  await keyValueStore.set(KEY_BACKUP_DONE, 'ok');
  await keyValueStore.remove(`${KEPT_KEY}_anna1`);
});

/** The app starts again, and the user opens the profile. */
async function visitAgain() {
  mockWritesLeft = Number.POSITIVE_INFINITY;
  const [stored] = (await realmGetAll('USER_SCHEMA')) ?? [];
  state = rootReducer(undefined, { type: 'start' });
  dispatch({ type: 'UPDATE_ACCOUNT', payload: JSON.parse(stored?.data ?? '{}') });
  await finishReissue(dispatch, state.account);
}

async function expectNewKeys() {
  const privateKey = await keyValueStore.get(USER_PRIVATE_KEY);
  const keys = { account: 'anna1', publicKey: account.publicKey, privateKey };
  expect(keyFileRecordOf((await readKeyFile('anna1')) ?? '')).toEqual(keys);
  expect(state.account.publicKey).toBe(account.publicKey);
  expect(await pendingKeyPair('anna1')).toBeUndefined();
  // The user's copy of the key file holds the former keys.
  expect(await keyValueStore.get(KEY_BACKUP_DONE)).toBeNull();
  expect(account.paid).toBe(1);
}

test('the pair in the answer becomes the user’s own, whichever was sent', async () => {
  const chosen = newKeys();
  ask.mockImplementationOnce(async () => {
    account = { publicKey: chosen.publicKey, paid: 1 };
    return Response.json({ success: true, ...chosen });
  });
  expect(await reissue()).toEqual(chosen);
  await expectNewKeys();
  expect(JSON.stringify(log.mock.calls)).not.toMatch(`${chosen.privateKey}|secret123`);
});

test('a phone that dies at any point of a re-issue has the keys after its next start', async () => {
  let deaths = 0;
  for (let writes = 1; ; writes++) {
    mockWritesLeft = writes;
    const made = await reissue().catch(() => undefined);
    if (made && mockWritesLeft >= 0) break;
    deaths++;
    await visitAgain();
    await expectNewKeys();
    account.paid = 0;
    await keyValueStore.set(KEY_BACKUP_DONE, 'ok');
  }
  expect(deaths).toBeGreaterThan(4);
});

test.each(['lost', 'never arrived'] as const)(
  'if the answer is %s, a second try finishes the first and costs nothing more',
  async (what) => {
    fate = what;
    await expect(reissue()).rejects.toThrow('No answer');
    fate = 'refused';
    await expect(reissue()).rejects.toThrow('403');
    fate = 'answered';
    await reissue();
    await expectNewKeys();
  },
);

test('a second try costs nothing more if the profile was refreshed after the lost answer', async () => {
  fate = 'lost';
  await expect(reissue()).rejects.toThrow('No answer');
  dispatch({ type: 'UPDATE_ACCOUNT', payload: { publicKey: account.publicKey } });
  fate = 'answered';
  await reissue();
  await expectNewKeys();
});

test('keys that were locked before the phone learned of them are not made the user’s own again', async () => {
  fate = 'lost';
  await expect(reissue()).rejects.toThrow('No answer');
  // On another phone, the user has reset the password and got new keys.
  const lockedKey = account.publicKey;
  account = { publicKey: newKeys().publicKey, paid: 0 };
  dispatch({ type: 'UPDATE_ACCOUNT', payload: { publicKey: account.publicKey, lockedKey } });
  fate = 'answered';
  await reissue();
  expect(account.publicKey).not.toBe(lockedKey);
  await expectNewKeys();
});

test.each([
  ['was refused', 'refused', '403'],
  ['never reached the service', 'never arrived', 'No answer'],
] as const)(
  'a re-issue that %s leaves the user’s keys as they were, also at the next visit',
  async (_, what, error) => {
    fate = what;
    const privateKey = await keyValueStore.get(USER_PRIVATE_KEY);
    await expect(reissue()).rejects.toThrow(error);
    if (what === 'refused') expect(await pendingKeyPair('anna1')).toBeUndefined();
    await visitAgain();
    expect(await keyValueStore.get(USER_PRIVATE_KEY)).toBe(privateKey);
    expect(state.account.publicKey).toBe(account.publicKey);
    expect(mockFiles.size).toBe(0);
    expect(await keyValueStore.get(KEY_BACKUP_DONE)).toBe('ok');
  },
);

test('keys without room for a key file stay pending until a visit finds room', async () => {
  const chosen = newKeys();
  ask.mockImplementationOnce(async () => {
    account = { publicKey: chosen.publicKey, paid: 1 };
    return Response.json({ success: true, ...chosen });
  });
  mockIsFull = true;
  expect(await reissue()).toEqual(chosen);
  expect(await pendingKeyPair('anna1')).toEqual(chosen);
  // The next pair would take their place, and nothing else would be left of them.
  await expect(reissue()).rejects.toThrow('could not be saved');

  mockIsFull = false;
  await visitAgain();
  await expectNewKeys();
});

test('if the phone can’t store the new public key, the next visit does', async () => {
  jest.mocked(userTables.updateRecord).mockResolvedValueOnce(undefined);
  await expect(reissue()).rejects.toThrow('could not be stored');
  await visitAgain();
  await expectNewKeys();
});
