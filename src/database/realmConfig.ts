import type { Database } from '@/platform/database';
import { adaptRow } from './fields';
import { selectRows, storeRows } from './rows';
import { type Schema, schemas } from './schemas';
import { createTable, quoted } from './sql';

/** Makes a stored table anew from its object type: rows keep what they have, and get the rest. */
async function migration(database: Database, schema: Schema): Promise<void> {
  const { name, type } = schema;
  const rows = await selectRows(database, schema);
  await database.run(`DROP TABLE ${quoted(name)}`);
  for (const sql of createTable(schema)) await database.run(sql);
  await storeRows(
    database,
    schema,
    rows.map((row) => adaptRow(type, row)),
    'replace',
  );
}

/** The database of the whole app. Raise the version with every change of an object type. */
export const realmConfig = {
  path: 'velmora',
  schema: schemas,
  schemaVersion: 11,
  migration,
};
