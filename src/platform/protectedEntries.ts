import { utf8ToBytes } from '@noble/hashes/utils.js';
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Entries } from './entries';

/** Longer values may be dropped by the phone without a word. */
const MOST_BYTES = 2048;

/** Encrypted under a key that the phone's own key store holds. */
export const protectedEntries: Entries = {
  get: (key) => getItemAsync(key),
  set: async (key, value) => {
    if (utf8ToBytes(value).length > MOST_BYTES) {
      throw new RangeError(`${key} is too long for protected storage`);
    }
    await setItemAsync(key, value);
  },
  remove: (key) => deleteItemAsync(key),
  removeMany: async (keys) => {
    await Promise.all(keys.map((key) => deleteItemAsync(key)));
  },
};
