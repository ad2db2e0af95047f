import type { SQLiteDatabase } from 'expo-sqlite';
import { plainStorage } from './plainStorage';

/** What the database does alike on the phone and in the browser: SQLite with transactions and recovery. */

export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

export interface Database {
  select(sql: string, values?: SqlValue[]): Promise<SqlRow[]>;
  run(sql: string, values?: SqlValue[]): Promise<void>;
  /** If the work fails, everything that it wrote is undone. */
  transaction<Result>(work: () => Promise<Result>): Promise<Result>;
}

/** The number in the name of the current file. When a file is corrupt, a new one gets the next number. */
const NUMBER_ENTRY = 'DATABASE_NUMBER';
const fileName = (path: string, number: number) => `${path}-${number}.db`;

export interface DatabaseFiles {
  open(name: string): Promise<SQLiteDatabase>;
  remove(name: string): Promise<void>;
}

/** Errors are told apart by their message: on the phone, the error code in it is unreadable. */
const says = (error: unknown, words: RegExp) => words.test(String(error));
const isConstraintError = (error: unknown) => says(error, /constraint failed/);
const isCorruptionError = (error: unknown) =>
  says(error, /image is malformed|malformed database|not a database/);

async function execute(sqlite: SQLiteDatabase, sql: string, values: SqlValue[]): Promise<SqlRow[]> {
  const statement = await sqlite.prepareAsync(sql);
  try {
    const result = await statement.executeAsync<SqlRow>(values);
    return await result.getAllAsync();
  } finally {
    // After a failed statement this fails too, and its error would hide the first one.
    await statement.finalizeAsync().catch(() => undefined);
  }
}

/**
 * A row that breaks a constraint leaves the connection as it was. After any other error, such as a full
 * disk, it may be stuck in a transaction and lose later writes. So it is closed, and `onClosed` gets the
 * error.
 */
function databaseOf(
  sqlite: SQLiteDatabase,
  onClosed: (reason: unknown) => Promise<void>,
): Database {
  let isOpen = true;

  async function closeOnError<Result>(work: Promise<Result>): Promise<Result> {
    try {
      return await work;
    } catch (error) {
      if (isOpen && !isConstraintError(error)) {
        isOpen = false;
        await sqlite.closeAsync().catch(() => undefined);
        await onClosed(error);
      }
      throw error;
    }
  }

  return {
    select: (sql, values = []) => closeOnError(execute(sqlite, sql, values)),
    run: async (sql, values = []) => {
      await closeOnError(execute(sqlite, sql, values));
    },
    transaction: async (work) => {
      await closeOnError(sqlite.execAsync('BEGIN'));
      try {
        const result = await work();
        await closeOnError(sqlite.execAsync('COMMIT'));
        return result;
      } catch (error) {
        // A closed connection has undone everything already.
        if (isOpen) await closeOnError(sqlite.execAsync('ROLLBACK')).catch(() => undefined);
        throw error;
      }
    },
  };
}

/** Reads something at once, because opening succeeds even with a wrong key or a broken file. */
async function openReadable(files: DatabaseFiles, name: string): Promise<SQLiteDatabase> {
  const sqlite = await files.open(name);
  try {
    await execute(sqlite, 'SELECT COUNT(*) FROM sqlite_schema', []);
    await sqlite.execAsync('PRAGMA cache_size = -8000; PRAGMA secure_delete = ON');
    return sqlite;
  } catch (error) {
    await sqlite.closeAsync().catch(() => undefined);
    throw error;
  }
}

/** Checks the whole file, which is slow. If that fails for another reason, the file counts as sound. */
async function isCorrupt(files: DatabaseFiles, name: string): Promise<boolean> {
  try {
    const sqlite = await openReadable(files, name);
    const found = await execute(sqlite, 'PRAGMA quick_check(1)', []);
    await sqlite.closeAsync();
    return found.some((row) => row.quick_check !== 'ok');
  } catch (error) {
    return isCorruptionError(error);
  }
}

/**
 * Opens the current file. If it is corrupt, the app starts with a new one, and the corrupt one stays on the
 * phone until the same happens again. `onClosed` is called when an error has closed the database; the
 * caller then has to open it again.
 */
export async function openWithRecovery(
  path: string,
  files: DatabaseFiles,
  onClosed: () => void,
): Promise<Database> {
  const number = Number(await plainStorage.get(NUMBER_ENTRY)) || 1;
  const current = fileName(path, number);

  async function setAside(): Promise<void> {
    console.warn('[database] set aside', current);
    await plainStorage.set(NUMBER_ENTRY, String(number + 1));
    if (number > 1) await files.remove(fileName(path, number - 1)).catch(() => undefined);
  }

  try {
    const sqlite = await openReadable(files, current);
    return databaseOf(sqlite, async (reason) => {
      onClosed();
      if (isCorruptionError(reason) && (await isCorrupt(files, current))) await setAside();
    });
  } catch (error) {
    if (!isCorruptionError(error)) throw error;
    await (await openReadable(files, fileName(path, number + 1))).closeAsync();
    await setAside();
    return openWithRecovery(path, files, onClosed);
  }
}
