/**
 * Stands in for the phone's secure storage. Each test file starts with an empty one. As on a phone, each change
 * reaches the memory first and then writes all values to the disk, but only deleting tells when the disk is full.
 */
let memory = new Map<string, string>();
let disk = new Map<string, string>();
let isFull = false;

const writeToDisk = () => {
  if (!isFull) disk = new Map(memory);
  return !isFull;
};

export const getItemAsync = async (key: string) => memory.get(key) ?? null;

export const setItemAsync = async (key: string, value: string) => {
  memory.set(key, value);
  writeToDisk();
};

export const deleteItemAsync = async (key: string) => {
  if (memory.delete(key) && !writeToDisk()) {
    throw new Error('Could not delete the item from SecureStore');
  }
};

export const setDiskFull = (full: boolean) => {
  isFull = full;
};

/** What the memory alone has held is gone. */
export const restartApp = () => {
  memory = new Map(disk);
};
