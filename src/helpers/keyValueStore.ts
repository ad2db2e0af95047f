import { isProtected } from '@/config/storageKeys';
import type { Entries } from '@/platform/entries';
import { plainEntries } from '@/platform/plainEntries';
import { protectedEntries } from '@/platform/protectedEntries';

/**
 * The one door to the entries of this phone: texts by key. It alone decides which of them only
 * protected storage may hold. Every call rejects when the store fails.
 */

const entriesOf = (key: string) => (isProtected(key) ? protectedEntries : plainEntries);

export const keyValueStore: Entries = {
  get: (key) => entriesOf(key).get(key),
  set: (key, text) => entriesOf(key).set(key, text),
  remove: (key) => entriesOf(key).remove(key),
  /** Secrets go first, so that a failure between the two leaves none behind. */
  async removeMany(keys) {
    await protectedEntries.removeMany(keys.filter(isProtected));
    await plainEntries.removeMany(keys.filter((key) => !isProtected(key)));
  },
};
