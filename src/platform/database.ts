import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import { deleteDatabaseAsync, openDatabaseAsync } from 'expo-sqlite';
import { secureStorage } from './secureStorage';
import { type Database, type DatabaseFiles, openWithRecovery } from './sqlite';

export type { Database, SqlRow, SqlValue } from './sqlite';

const KEY_LENGTH = 32;
const keyEntry = (name: string) => `${name}.key`;

async function keyOf(name: string): Promise<string> {
  const stored = await secureStorage.get(keyEntry(name));
  if (stored) return stored;
  const made = bytesToHex(randomBytes(KEY_LENGTH));
  await secureStorage.set(keyEntry(name), made);
  return made;
}

const files: DatabaseFiles = {
  async open(name) {
    const key = await keyOf(name);
    const sqlite = await openDatabaseAsync(name);
    await sqlite.execAsync(`PRAGMA key = "x'${key}'"`);
    return sqlite;
  },
  async remove(name) {
    await deleteDatabaseAsync(name);
    await secureStorage.remove(keyEntry(name));
  },
};

/**
 * The whole file is encrypted, with a key from secure storage. `onClosed` is called when an
 * error has closed the database; the caller then has to open it again.
 */
export const openDatabase = (path: string, onClosed: () => void): Promise<Database> =>
  openWithRecovery(path, files, onClosed);

/** Only the browser has to load its engine; the phone's is part of the app. */
export const preloadDatabase = async (): Promise<void> => undefined;
export const isEngineLoading = (): boolean => false;

/** Only the browser encrypts single texts; the phone's file is encrypted anyway. */
export const encryptText = async (text: string): Promise<string> => text;
export const decryptText = async (text: string): Promise<string | null> => text;
