/** The phone's protected store, for tests: it lasts as long as the test file. */
const entries = new Map<string, string>();

export const getItemAsync = async (key: string) => entries.get(key) ?? null;

export const setItemAsync = async (key: string, value: string) => {
  entries.set(key, value);
};

export const deleteItemAsync = async (key: string) => {
  entries.delete(key);
};
