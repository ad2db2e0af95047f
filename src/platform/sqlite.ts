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

/** Databases are numbered: a damaged one keeps its file, and the next number begins afresh. */
const NUMBER_ENTRY = 'DATABASE_NUMBER';
const fileName = (path: string, number: number) => `${path}-${number}.db`;

export interface DatabaseFiles {
  open(name: string): Promise<SQLiteDatabase>;
  remove(name: string): Promise<void>;
}

/** Only what the check itself finds counts: an engine that fails to answer says nothing of the file. */
async function isDamaged(sqlite: SQLiteDatabase): Promise<boolean> {
  const found = await sqlite.getAllAsync<SqlRow>('PRAGMA quick_check(1)').catch(() => []);
  return found.some((row) => row.quick_check !== 'ok');
}

/** A failed statement may be the first to meet a damaged part of the file: `onDamage` then follows. */
function databaseOf(sqlite: SQLiteDatabase, onDamage: () => Promise<void>): Database {
  async function watched<Result>(work: Promise<Result>): Promise<Result> {
    try {
      return await work;
    } catch (error) {
      if (await isDamaged(sqlite)) await onDamage();
      throw error;
    }
  }
  return {
    select: (sql, values = []) => watched(sqlite.getAllAsync<SqlRow>(sql, values)),
    run: async (sql, values = []) => {
      await watched(sqlite.runAsync(sql, values));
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
  };
}

/** Reading the first page finds a wrong key, a file cut short and one that is no database. */
async function openReadable(files: DatabaseFiles, name: string): Promise<SQLiteDatabase> {
  const sqlite = await files.open(name);
  try {
    await sqlite.getAllAsync('SELECT COUNT(*) FROM sqlite_schema');
    await sqlite.execAsync('PRAGMA cache_size = -8000');
    return sqlite;
  } catch (error) {
    await sqlite.closeAsync().catch(() => undefined);
    throw error;
  }
}

/**
 * Opens the database in use. When it can't be read where a fresh one can, it stays aside until the
 * next one does. `onDamage` is called when damage shows later: the database must then be opened again.
 */
export async function openNumbered(
  path: string,
  files: DatabaseFiles,
  onDamage: () => void,
): Promise<Database> {
  const number = Number(await plainEntries.get(NUMBER_ENTRY)) || 1;
  const next = fileName(path, number + 1);

  async function setAside(): Promise<void> {
    console.warn('[database] set aside', fileName(path, number));
    await plainEntries.set(NUMBER_ENTRY, String(number + 1));
    if (number > 1) await files.remove(fileName(path, number - 1)).catch(() => undefined);
  }

  try {
    const sqlite = await openReadable(files, fileName(path, number));
    return databaseOf(sqlite, async () => {
      await sqlite.closeAsync().catch(() => undefined);
      await setAside();
      onDamage();
    });
  } catch {
    await (await openReadable(files, next)).closeAsync();
    await setAside();
    return openNumbered(path, files, onDamage);
  }
}
