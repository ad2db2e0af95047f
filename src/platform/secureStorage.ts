import { utf8ToBytes } from '@noble/hashes/utils.js';
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { KeyValueStorage } from './keyValueStorage';

/** The phone may fail to store longer values without reporting an error. */
const MAX_BYTES = 2048;

/**
 * On a full disk the phone keeps a new value in its memory alone, until the app ends, and `setItemAsync` resolves
 * all the same. `deleteItemAsync` rejects then. Both write all values to the disk, so deleting another entry
 * right afterwards tells whether the new value is there.
 */
async function setDurably(key: string, value: string): Promise<void> {
  const check = `${key}.check`;
  const former = await getItemAsync(key).catch(() => null);
  await setItemAsync(check, '');
  await setItemAsync(key, value);
  try {
    await deleteItemAsync(check);
  } catch (error) {
    // Otherwise the app would find the new value, and rely on it.
    const undone = former === null ? deleteItemAsync(key) : setItemAsync(key, former);
    await undone.catch(() => undefined);
    throw error;
  }
}

/** Encrypted with a key from the phone's key store. */
export const secureStorage: KeyValueStorage = {
  get: (key) => getItemAsync(key),
  set: async (key, value) => {
    if (utf8ToBytes(value).length > MAX_BYTES) {
      throw new RangeError(`${key} is too long for secure storage`);
    }
    await setDurably(key, value);
  },
  remove: (key) => deleteItemAsync(key),
  removeMany: async (keys) => {
    await Promise.all(keys.map((key) => deleteItemAsync(key)));
  },
};
