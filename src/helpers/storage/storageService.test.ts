import AsyncStorage from '@react-native-async-storage/async-storage';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { plainStorage } from '@/platform/plainStorage';
import { keyValueStore } from './keyValueStore';
import { getItem, getLocalBoolean, removeItem, setItem, setLocalBoolean } from './storageService';

const { USER_PRIVATE_KEY, KEPT_KEY, YEAR_TRANSFER_TOTAL, WALK_CLAIM_PENDING } = STORAGE_KEYS;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['text', 'text'],
  [12.5, '12.5'],
  [false, 'false'],
  [{ a: [1] }, '{"a":[1]}'],
])('%j is stored as the text %j', async (value, text) => {
  await setItem(YEAR_TRANSFER_TOTAL, value);
  expect(await getItem(YEAR_TRANSFER_TOTAL)).toBe(text);
});

test('a missing value is refused, and the stored one stays', async () => {
  const answer: { total: number } = JSON.parse('{}');
  await setItem(YEAR_TRANSFER_TOTAL, 7);
  await expect(setItem(YEAR_TRANSFER_TOTAL, answer.total)).rejects.toThrow();
  expect(await getItem(YEAR_TRANSFER_TOTAL)).toBe('7');
});

test('a flag is off until it is set', async () => {
  expect(await getLocalBoolean(WALK_CLAIM_PENDING)).toBe(false);
  await setLocalBoolean(WALK_CLAIM_PENDING, true);
  expect(await getLocalBoolean(WALK_CLAIM_PENDING)).toBe(true);
  await setLocalBoolean(WALK_CLAIM_PENDING, false);
  expect(await getLocalBoolean(WALK_CLAIM_PENDING)).toBe(false);
});

test.each([
  ['private key', USER_PRIVATE_KEY],
  ['key of a registration without an answer', `${KEPT_KEY}_anna`],
])('the %s is neither in plain storage nor in the log', async (_, entry) => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  await setItem(entry, 'secret-key');
  await setItem(YEAR_TRANSFER_TOTAL, 'labelled-value', 'label');
  await setItem(YEAR_TRANSFER_TOTAL, 'plain-value');

  expect(await getItem(entry)).toBe('secret-key');
  expect(await AsyncStorage.getItem(entry)).toBeNull();
  expect(JSON.stringify(log.mock.calls)).toContain('plain-value');
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/secret-key|labelled-value/);

  await removeItem(entry);
  expect(await getItem(entry)).toBeNull();
});

test('removing many entries removes the secrets first', async () => {
  await setItem(USER_PRIVATE_KEY, 'secret-key');
  await setItem(YEAR_TRANSFER_TOTAL, 7);
  jest.spyOn(plainStorage, 'removeMany').mockRejectedValueOnce(new Error('The disk is full'));

  const keys = [YEAR_TRANSFER_TOTAL, USER_PRIVATE_KEY];
  await expect(keyValueStore.removeMany(keys)).rejects.toThrow('The disk is full');
  expect(await getItem(USER_PRIVATE_KEY)).toBeNull();
  expect(await getItem(YEAR_TRANSFER_TOTAL)).toBe('7');

  await keyValueStore.removeMany(keys);
  expect(await getItem(YEAR_TRANSFER_TOTAL)).toBeNull();
});
