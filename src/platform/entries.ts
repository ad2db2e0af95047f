/** A store of texts by key. Every call rejects when the store fails; a missing entry is null. */
export interface Entries {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  removeMany(keys: readonly string[]): Promise<void>;
}
