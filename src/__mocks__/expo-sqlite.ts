import initSqlJs, { type Database, type SqlValue } from 'sql.js';

/** Stands in for the phone's databases in tests: a real SQLite with its files in memory. */
const files = new Map<string, Uint8Array>();
const open = new Map<string, Database>();

/** Puts a file where the app will look for it. */
export const putFile = (name: string, bytes: Uint8Array) => files.set(name, bytes);

export const readFile = (name: string) => open.get(name)?.export() ?? files.get(name);

function prepare(database: Database, sql: string) {
  const statement = database.prepare(sql);
  let failed = false;
  return {
    executeAsync: async (values: SqlValue[]) => {
      const rows: object[] = [];
      failed = true;
      statement.bind(values);
      while (statement.step()) rows.push(statement.getAsObject());
      failed = false;
      return { getAllAsync: async () => rows };
    },
    finalizeAsync: async () => {
      statement.free();
      // The phone's engine does the same after a failed statement.
      if (failed) throw new Error('Error finalizing statement');
    },
  };
}

/** The phone's engine does this when it closes a file. This one refuses to close it instead. */
function undoTransaction(database: Database) {
  try {
    database.exec('ROLLBACK');
  } catch {
    // There is no transaction.
  }
}

export async function openDatabaseAsync(name: string) {
  const sqlite = await initSqlJs();
  const database = new sqlite.Database(files.get(name));
  open.set(name, database);
  return {
    execAsync: async (sql: string) => {
      database.exec(sql);
    },
    prepareAsync: async (sql: string) => prepare(database, sql),
    closeAsync: async () => {
      open.delete(name);
      undoTransaction(database);
      try {
        files.set(name, database.export());
        database.close();
      } catch {
        // Closing fails for a file that can't be read, and such a file hasn't changed.
      }
    },
  };
}

export async function deleteDatabaseAsync(name: string) {
  files.delete(name);
  open.delete(name);
}
