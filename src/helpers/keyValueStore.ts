import { isProtected } from '@/config/storageKeys';
import type { Entries } from '@/platform/entries';
import { plainEntries } from '@/platform/plainEntries';
import { protectedEntries } from '@/platform/protectedEntries';

/**
 * Stores texts on this phone by their keys. Every read and write goes through here, so that secrets
 * always end up in protected storage. All functions reject when the storage fails.
 */

const entriesOf = (key: string) => (isProtected(key) ? protectedEntries : plainEntries);

export const keyValueStore: Entries = {
  get: (key) => entriesOf(key).get(key),
  set: (key, text) => entriesOf(key).set(key, text),
  remove: (key) => entriesOf(key).remove(key),
  /** Removes secrets first, so that none is left if the rest fails. */
  async removeMany(keys) {
    await protectedEntries.removeMany(keys.filter(isProtected));
    await plainEntries.removeMany(keys.filter((key) => !isProtected(key)));
  },
};
