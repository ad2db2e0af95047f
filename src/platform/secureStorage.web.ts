import { decrypt, encrypt } from './browser/browserCipher';
import { browserStore } from './browser/browserStore';
import type { KeyValueStorage } from './keyValueStorage';

const encryptedEntries = browserStore<string>('entries');

/** Encrypted with a key that scripts can use, but not read. */
export const secureStorage: KeyValueStorage = {
  get: async (key) => {
    const encrypted = await encryptedEntries.get(key);
    return encrypted === undefined ? null : decrypt(encrypted);
  },
  set: async (key, value) => encryptedEntries.put(key, await encrypt(value)),
  remove: (key) => encryptedEntries.remove([key]),
  removeMany: (keys) => encryptedEntries.remove(keys),
};
