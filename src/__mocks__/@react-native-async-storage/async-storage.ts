/**
 * Stands in for the phone's plain storage. Each test file starts with an empty one. As on a phone, an empty text
 * counts as missing.
 */
const entries = new Map<string, string>();

export default {
  getItem: async (key: string) => entries.get(key) || null,
  setItem: async (key: string, value: string) => {
    entries.set(key, value);
  },
  removeItem: async (key: string) => {
    entries.delete(key);
  },
  multiRemove: async (keys: readonly string[]) => {
    for (const key of keys) entries.delete(key);
  },
  clear: async () => entries.clear(),
};
