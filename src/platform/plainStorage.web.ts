import { browserStore } from './browser/browserStore';
import type { KeyValueStorage } from './keyValueStorage';

const plainEntries = browserStore<string>('plainEntries');

/** Not encrypted, so not for secrets. */
export const plainStorage: KeyValueStorage = {
  get: async (key) => (await plainEntries.get(key)) ?? null,
  set: (key, value) => plainEntries.put(key, value),
  remove: (key) => plainEntries.remove([key]),
  removeMany: (keys) => plainEntries.remove(keys),
};
