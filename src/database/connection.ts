import { type Database, isEngineLoading, openDatabase } from '@/platform/database';
import { realmConfig } from './realmConfig';
import type { Schema } from './schemas';
import { createTable } from './sql';

/** The open database, shared by the whole app. Its calls wait in a queue, and run one at a time. */

export interface Connection {
  database: Database;
  /** The names of the tables in the file. A table is made when a call first needs it. */
  tables: Set<string>;
}

let connection: Promise<Connection> | undefined;
let migrating = false;

/**
 * Whether the database is still being opened or migrated. On a slow line or phone that can take a minute,
 * and a caller that needs an answer should wait for it.
 */
export const isDatabaseOpening = (): boolean => migrating || isEngineLoading();

/** For each table in the file, the SQL statements that made it and its indexes. */
async function storedTables(database: Database): Promise<Map<string, unknown[]>> {
  const tables = new Map<string, unknown[]>();
  const found = await database.select('SELECT tbl_name AS name, sql FROM sqlite_schema');
  for (const { name, sql } of found) {
    const table = String(name);
    tables.set(table, [...(tables.get(table) ?? []), sql]);
  }
  return tables;
}

const isSame = (stored: readonly unknown[], described: readonly string[]) =>
  stored.length === described.length && described.every((sql) => stored.includes(sql));

async function open(): Promise<Connection> {
  const { path, schema, schemaVersion, migration } = realmConfig;
  const database = await openDatabase(path, () => {
    connection = undefined;
  });
  const stored = await storedTables(database);
  const changed = schema.filter((each) => {
    const statements = stored.get(each.table);
    return statements && !isSame(statements, createTable(each));
  });
  const [file] = await database.select('PRAGMA user_version');
  if (changed.length > 0 || file?.user_version !== schemaVersion) {
    migrating = true;
    try {
      await database.transaction(async () => {
        for (const each of changed) await migration(database, each);
        await database.run(`PRAGMA user_version = ${schemaVersion}`);
      });
    } finally {
      migrating = false;
    }
  }
  return { database, tables: new Set(stored.keys()) };
}

function connect(): Promise<Connection> {
  connection ??= open().catch((error) => {
    connection = undefined;
    throw error;
  });
  return connection;
}

let lastCall: Promise<unknown> = Promise.resolve();

/** Runs the work once all earlier calls have ended, so that it sees what they wrote. */
export function enqueue<Result>(
  work: (connection: Connection) => Promise<Result>,
): Promise<Result> {
  const result = lastCall.then(connect).then(work);
  lastCall = result.catch(() => undefined);
  return result;
}

export async function ensureTable({ database, tables }: Connection, schema: Schema): Promise<void> {
  if (tables.has(schema.table)) return;
  await database.transaction(async () => {
    for (const sql of createTable(schema)) await database.run(sql);
  });
  tables.add(schema.table);
}
