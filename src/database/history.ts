import type { Database } from '@/platform/database';
import { makeRow } from './fields';
import { onTable } from './onTable';
import { countRows, selectRows, storeRows } from './rows';
import type { Schema, SchemaName, SchemaRow } from './schemas';
import { quoted } from './sql';
import type { TokenHistoryRow } from './userSchemas';

/** Histories that number their rows from 0 on, without gaps: a later row has a higher `id`. */

async function nextId(database: Database, schema: Schema): Promise<number> {
  const [last] = await selectRows(database, schema, 'ORDER BY id DESC LIMIT 1');
  return Math.max(await countRows(database, schema), last ? Number(last.id) + 1 : 0);
}

export const nextHistoryId = (
  schema: SchemaName | undefined,
  debug = '',
): Promise<number | undefined> =>
  onTable({ schema, debug, failed: undefined }, (table) => (database) => nextId(database, table));

/** A history of transfers, whichever way it is keyed. */
export type HistorySchema = {
  [Name in SchemaName]: SchemaRow<Name> extends TokenHistoryRow ? Name : never;
}[SchemaName];

/** The rows that the history lacks, with the next ids. */
async function numbered(database: Database, schema: Schema, rows: readonly TokenHistoryRow[]) {
  const found = await database.select(
    `SELECT hash FROM ${quoted(schema.name)} WHERE hash IN (SELECT value FROM json_each(?))`,
    [JSON.stringify(rows.map(({ hash }) => hash))],
  );
  const stored = new Set(found.map(({ hash }) => hash));
  const start = await nextId(database, schema);
  return rows
    .filter(({ hash }) => !stored.has(hash))
    .map((row, index) => ({ ...row, id: start + index }));
}

/**
 * Stores the rows of a service's answer, newest first as they came, in one step. A transfer is never
 * stored twice. Gives false when the write was refused: the answer must then be asked for again.
 */
export const storeHistory = (
  schema: HistorySchema | undefined,
  received: readonly TokenHistoryRow[],
  debug = '',
): Promise<boolean | undefined> =>
  onTable({ schema, debug, value: received, failed: false }, (table) => {
    const oldestFirst = received.map((row) => ({ ...row })).reverse();
    const once = [...new Map(oldestFirst.map((row) => [row.hash, row])).values()];
    return async (database) => {
      const isNumbered = table.type.key === 'id';
      const rows = isNumbered ? await numbered(database, table, once) : once;
      const made = rows.map((row) => makeRow(table.type, row));
      await storeRows(database, table, made, isNumbered ? 'refuse' : 'replace');
      return true;
    };
  });
