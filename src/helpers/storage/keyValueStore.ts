import { needsSecureStorage } from '@/config/storageKeys';
import type { KeyValueStorage } from '@/platform/keyValueStorage';
import { plainStorage } from '@/platform/plainStorage';
import { secureStorage } from '@/platform/secureStorage';

/**
 * Stores texts on this phone by their keys. Every read and write goes through here, so that secrets
 * always end up in secure storage. All functions reject when the storage fails.
 */

const entriesOf = (key: string) => (needsSecureStorage(key) ? secureStorage : plainStorage);

export const keyValueStore: KeyValueStorage = {
  get: (key) => entriesOf(key).get(key),
  set: (key, text) => entriesOf(key).set(key, text),
  remove: (key) => entriesOf(key).remove(key),
  /** Removes secrets first, so that none is left if the rest fails. */
  async removeMany(keys) {
    await secureStorage.removeMany(keys.filter(needsSecureStorage));
    await plainStorage.removeMany(keys.filter((key) => !needsSecureStorage(key)));
  },
};
