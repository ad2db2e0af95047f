import { utf8ToBytes } from '@noble/hashes/utils.js';
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { KeyValueStorage } from './keyValueStorage';

/** The phone may fail to store longer values without reporting an error. */
const MAX_BYTES = 2048;

/** Encrypted with a key from the phone's key store. */
export const secureStorage: KeyValueStorage = {
  get: (key) => getItemAsync(key),
  set: async (key, value) => {
    if (utf8ToBytes(value).length > MAX_BYTES) {
      throw new RangeError(`${key} is too long for secure storage`);
    }
    await setItemAsync(key, value);
  },
  remove: (key) => deleteItemAsync(key),
  removeMany: async (keys) => {
    await Promise.all(keys.map((key) => deleteItemAsync(key)));
  },
};
