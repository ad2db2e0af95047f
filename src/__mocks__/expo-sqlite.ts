import initSqlJs, { type Database, type SqlValue } from 'sql.js';

/** The phone's databases, for tests: a real SQLite whose files lie in memory. */
const files = new Map<string, Uint8Array>();
const open = new Map<string, Database>();

/** Puts a file where the app will look for it. */
export const putFile = (name: string, bytes: Uint8Array) => files.set(name, bytes);

export const readFile = (name: string) => open.get(name)?.export() ?? files.get(name);

export async function openDatabaseAsync(name: string) {
  const sqlite = await initSqlJs();
  const database = new sqlite.Database(files.get(name));
  open.set(name, database);
  return {
    execAsync: async (sql: string) => {
      database.exec(sql);
    },
    runAsync: async (sql: string, values: SqlValue[]) => {
      database.run(sql, values);
    },
    getAllAsync: async (sql: string, values: SqlValue[] = []) => {
      const statement = database.prepare(sql, values);
      const rows = [];
      while (statement.step()) rows.push(statement.getAsObject());
      statement.free();
      return rows;
    },
    closeAsync: async () => {
      open.delete(name);
      database.close();
    },
  };
}

export async function deleteDatabaseAsync(name: string) {
  files.delete(name);
  open.delete(name);
}
