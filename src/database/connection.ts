import { type Database, openDatabase } from '@/platform/database';
import { realmConfig } from './realmConfig';
import type { Schema } from './schemas';
import { createTable } from './sql';

/** The one open database, which does one thing after the other. */

export interface Connection {
  database: Database;
  /** The tables that exist: each is made when it is first asked for. */
  tables: Set<string>;
}

let connection: Promise<Connection> | undefined;

async function open(): Promise<Connection> {
  const { path, schema, schemaVersion, migration } = realmConfig;
  const database = await openDatabase(path, () => {
    connection = undefined;
  });
  const found = await database.select(`SELECT name FROM sqlite_schema WHERE type = 'table'`);
  const tables = new Set(found.map(({ name }) => String(name)));
  const [stored] = await database.select('PRAGMA user_version');
  if (stored?.user_version !== schemaVersion) {
    await database.transaction(async () => {
      for (const each of schema) if (tables.has(each.name)) await migration(database, each);
      await database.run(`PRAGMA user_version = ${schemaVersion}`);
    });
  }
  return { database, tables };
}

function connect(): Promise<Connection> {
  connection ??= open().catch((error) => {
    connection = undefined;
    throw error;
  });
  return connection;
}

let last: Promise<unknown> = Promise.resolve();

/** Does the work after all that was asked for before. */
export function inTurn<Result>(work: (connection: Connection) => Promise<Result>): Promise<Result> {
  const result = last.then(connect).then(work);
  last = result.catch(() => undefined);
  return result;
}

export async function ensureTable({ database, tables }: Connection, schema: Schema): Promise<void> {
  if (tables.has(schema.name)) return;
  await database.transaction(async () => {
    for (const sql of createTable(schema)) await database.run(sql);
  });
  tables.add(schema.name);
}
