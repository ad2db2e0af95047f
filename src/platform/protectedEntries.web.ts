import { seal, unseal } from './browser/browserSeal';
import { browserStore } from './browser/browserStore';
import type { Entries } from './entries';

const sealedEntries = browserStore<string>('entries');

/** Encrypted with a key that scripts can use, but not read. */
export const protectedEntries: Entries = {
  get: async (key) => {
    const sealed = await sealedEntries.get(key);
    return sealed === undefined ? null : unseal(sealed);
  },
  set: async (key, value) => sealedEntries.put(key, await seal(value)),
  remove: (key) => sealedEntries.remove([key]),
  removeMany: (keys) => sealedEntries.remove(keys),
};
