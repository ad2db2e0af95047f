import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import { deleteDatabaseAsync, openDatabaseAsync } from 'expo-sqlite';
import { protectedEntries } from './protectedEntries';
import { type Database, type DatabaseFiles, openNumbered } from './sqlite';

export type { Database, SqlRow, SqlValue } from './sqlite';

const KEY_LENGTH = 32;
const keyEntry = (name: string) => `${name}.key`;

async function keyOf(name: string): Promise<string> {
  const stored = await protectedEntries.get(keyEntry(name));
  if (stored) return stored;
  const made = bytesToHex(randomBytes(KEY_LENGTH));
  await protectedEntries.set(keyEntry(name), made);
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
    await protectedEntries.remove(keyEntry(name));
  },
};

/**
 * The file is encrypted whole, under a key that protected storage holds. After a call of `onDamage`
 * the database must be opened again.
 */
export const openDatabase = (path: string, onDamage: () => void): Promise<Database> =>
  openNumbered(path, files, onDamage);

/** Secret texts need no seal of their own in an encrypted file. */
export const sealText = async (text: string): Promise<string> => text;
export const unsealText = async (text: string): Promise<string | null> => text;
