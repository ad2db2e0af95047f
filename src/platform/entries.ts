/** Texts by key. `get` gives null for a missing entry. All calls reject when the store fails. */
export interface Entries {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  removeMany(keys: readonly string[]): Promise<void>;
}
