import type { KeyValueStorage } from './keyValueStorage';

/** Not encrypted, so not for secrets. */
export const plainStorage: KeyValueStorage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  removeMany: async (keys) => {
    for (const key of keys) localStorage.removeItem(key);
  },
};
