import type { Database } from '@/platform/database';
import { migrateRows } from './rows';
import { type Schema, schemas } from './schemas';
import { createTable, quoted } from './sql';

/** Rebuilds a stored table as its object type describes it, and keeps its rows. */
async function migration(database: Database, schema: Schema): Promise<void> {
  const { table } = schema;
  const old = `${table}.old`;
  const indexes = await database.select(
    `SELECT name FROM sqlite_schema WHERE type = 'index' AND tbl_name = ?`,
    [table],
  );
  for (const { name } of indexes) await database.run(`DROP INDEX ${quoted(String(name))}`);
  await database.run(`ALTER TABLE ${quoted(table)} RENAME TO ${quoted(old)}`);
  for (const sql of createTable(schema)) await database.run(sql);
  await migrateRows(database, schema, old);
  await database.run(`DROP TABLE ${quoted(old)}`);
}

/**
 * The database of the whole app. To change a table, change its object type: when the database is
 * opened, every stored table that differs from its type goes through `migration`. The version is
 * noted in the file, and needn't be raised for that.
 */
export const realmConfig = {
  path: 'velmora',
  schema: schemas,
  schemaVersion: 11,
  migration,
};
