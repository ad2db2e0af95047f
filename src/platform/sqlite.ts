import type { SQLiteDatabase } from 'expo-sqlite';
import { plainEntries } from './plainEntries';

/** What the phone's and the browser's database share. */

export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

export interface Database {
  select(sql: string, values?: SqlValue[]): Promise<SqlRow[]>;
  run(sql: string, values?: SqlValue[]): Promise<void>;
  /** Keeps all that the work writes, or nothing when it fails. */
  transaction<Result>(work: () => Promise<Result>): Promise<Result>;
}

/** Databases are numbered: one that is damaged keeps its file, and the next number begins afresh. */
const NUMBER_ENTRY = 'DATABASE_NUMBER';
const fileName = (path: string, number: number) => `${path}-${number}.db`;

export interface DatabaseFiles {
  open(name: string): Promise<SQLiteDatabase>;
  remove(name: string): Promise<void>;
}

const databaseOf = (sqlite: SQLiteDatabase): Database => ({
  select: (sql, values = []) => sqlite.getAllAsync<SqlRow>(sql, values),
  run: async (sql, values = []) => {
    await sqlite.runAsync(sql, values);
  },
  transaction: async (work) => {
    await sqlite.execAsync('BEGIN');
    try {
      const result = await work();
      await sqlite.execAsync('COMMIT');
      return result;
    } catch (error) {
      // SQLite may have rolled back by itself; the first error is the one that tells.
      await sqlite.execAsync('ROLLBACK').catch(() => undefined);
      throw error;
    }
  },
});

async function openSound(files: DatabaseFiles, name: string): Promise<Database> {
  const sqlite = await files.open(name);
  try {
    const [first] = await sqlite.getAllAsync<SqlRow>('PRAGMA quick_check(1)');
    if (first?.quick_check !== 'ok') throw new Error(`${name} is damaged`);
    return databaseOf(sqlite);
  } catch (error) {
    await sqlite.closeAsync().catch(() => undefined);
    throw error;
  }
}

/**
 * Opens the database in use. If that fails where a fresh one opens, it is damaged: it stays aside
 * until the next one is.
 */
export async function openNumbered(path: string, files: DatabaseFiles): Promise<Database> {
  const number = Number(await plainEntries.get(NUMBER_ENTRY)) || 1;
  try {
    return await openSound(files, fileName(path, number));
  } catch (error) {
    const fresh = await openSound(files, fileName(path, number + 1));
    console.warn('[database] set aside', fileName(path, number), error);
    await plainEntries.set(NUMBER_ENTRY, String(number + 1));
    if (number > 1) await files.remove(fileName(path, number - 1)).catch(() => undefined);
    return fresh;
  }
}
