import type { Database } from '@/platform/database';
import { makeRow } from './fields';
import { onTable } from './onTable';
import { clear, countRows, findRows, selectRows, storeRows } from './rows';
import type { Schema, SchemaName, SchemaRow } from './schemas';
import { quoted } from './sql';
import type { TokenHistoryRow } from './userSchemas';

/** Histories of transfers. Most number their rows: 0 is the oldest, and there are no gaps. */

async function nextId(database: Database, schema: Schema): Promise<number> {
  const [last] = await selectRows(database, schema, 'ORDER BY id DESC LIMIT 1');
  return Math.max(await countRows(database, schema), last ? Number(last.id) + 1 : 0);
}

export const nextHistoryId = (
  schema: SchemaName | undefined,
  debug = '',
): Promise<number | undefined> =>
  onTable({ schema, debug, failed: undefined }, (table) => (database) => nextId(database, table));

/** The tables that hold transfers, by number or by hash. */
export type HistorySchema = {
  [Name in SchemaName]: SchemaRow<Name> extends TokenHistoryRow ? Name : never;
}[SchemaName];

export const isHistory = (schema: Schema): schema is Schema<HistorySchema> =>
  'hash' in schema.type.fields && 'created' in schema.type.fields;

/** Leaves out the rows that are stored already, and numbers the others. */
async function numbered(database: Database, schema: Schema, rows: readonly TokenHistoryRow[]) {
  const found = await database.select(
    `SELECT hash FROM ${quoted(schema.table)} WHERE hash IN (SELECT value FROM json_each(?))`,
    [JSON.stringify(rows.map(({ hash }) => hash))],
  );
  const stored = new Set(found.map(({ hash }) => hash));
  const start = await nextId(database, schema);
  return rows
    .filter(({ hash }) => !stored.has(hash))
    .map((row, index) => ({ ...row, id: start + index }));
}

type Received = readonly TokenHistoryRow[];

/** Services list the newest first, and may list a transfer twice. */
function oldestFirst(received: Received): TokenHistoryRow[] {
  const rows = received.map((row) => ({ ...row })).reverse();
  return [...new Map(rows.map((row) => [row.hash, row])).values()];
}

async function add(database: Database, schema: Schema, received: Received): Promise<true> {
  const isNumbered = schema.type.key === 'id';
  const rows = isNumbered ? await numbered(database, schema, received) : received;
  const made = rows.map((row) => makeRow(schema.type, row));
  await storeRows(database, schema, made, isNumbered ? 'refuse' : 'replace');
  return true;
}

const replace: typeof add = (database, schema, received) =>
  database.transaction(async () => {
    await clear(database, schema);
    return add(database, schema, received);
  });

/** Puts the rows of the table `older` before those of the history. Call this in a transaction. */
export async function addOlderRows(
  database: Database,
  schema: Schema<HistorySchema>,
  older: string,
): Promise<void> {
  const newer = await findRows(database, schema);
  await clear(database, schema);
  await add(database, schema, await findRows(database, { ...schema, table: older }));
  await add(database, schema, newer);
}

const writer =
  (write: typeof add) =>
  (
    schema: HistorySchema | undefined,
    received: Received,
    debug = '',
  ): Promise<boolean | undefined> =>
    onTable({ schema, debug, value: received, failed: false }, (table) => {
      const rows = oldestFirst(received);
      return (database) => write(database, table, rows);
    });

/**
 * Stores the transfers of a service's answer, which lists the newest first. One that is stored
 * already is not stored again. Gives false when nothing could be stored: the caller has to ask
 * again later.
 */
export const storeHistory = writer(add);

/** Stores a whole history in place of the rows that are there. If it fails, they stay. */
export const replaceHistory = writer(replace);
