/**
 * The browser's IndexedDB, with plain and secure storage, the key files and the encryption key. What is
 * written there survives a crash, while local storage reaches the disk only seconds later.
 */

import { STORAGE_KEYS, STORAGE_KEYS_ALT } from '@/config/storageKeys';

const VERSION = 2;
const STORES = ['keys', 'entries', 'plainEntries', 'files'] as const;

const ENTRIES = Object.values({ ...STORAGE_KEYS, ...STORAGE_KEYS_ALT });

/** Local storage may also hold entries of others: all that is served on a developer's machine shares it. */
const isOwnEntry = (key: string) => ENTRIES.some((name) => key.startsWith(name));

/** Earlier versions had the plain entries in local storage. They move in the same transaction, so only once. */
function upgrade({ result: database, transaction }: IDBOpenDBRequest): void {
  for (const store of STORES) {
    if (!database.objectStoreNames.contains(store)) database.createObjectStore(store);
  }
  if (!transaction) return;
  const plainEntries = transaction.objectStore('plainEntries');
  const moved = Object.keys(localStorage).filter(isOwnEntry);
  for (const key of moved) plainEntries.put(localStorage.getItem(key), key);
  transaction.addEventListener('complete', () => {
    for (const key of moved) localStorage.removeItem(key);
  });
}

let opened: Promise<IDBDatabase> | undefined;

/** The next call opens the database again. */
const reopen = () => {
  opened = undefined;
};

function open(): Promise<IDBDatabase> {
  opened ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('velmora', VERSION);
    request.onupgradeneeded = () => upgrade(request);
    request.onsuccess = () => {
      // The browser closes it after a fault of its disk, or when the user deletes the site's data.
      request.result.onclose = reopen;
      resolve(request.result);
    };
    request.onerror = () => reject(request.error);
  }).catch((error) => {
    reopen();
    throw error;
  });
  return opened;
}

export function browserStore<Value>(name: (typeof STORES)[number]) {
  /** Resolves once the changes are on the disk. */
  async function write(work: (store: IDBObjectStore) => void): Promise<void> {
    const transaction = (await open()).transaction(name, 'readwrite', { durability: 'strict' });
    work(transaction.objectStore(name));
    await new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
  }

  async function read<Result>(ask: (store: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
    const request = ask((await open()).transaction(name).objectStore(name));
    return new Promise((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  }

  return {
    get: (key: string) => read<Value | undefined>((store) => store.get(key)),
    keys: () => read((store) => store.getAllKeys()),
    put: (key: string, value: Value) => write((store) => store.put(value, key)),
    remove: (keys: readonly string[]) =>
      write((store) => {
        for (const key of keys) store.delete(key);
      }),
  };
}
