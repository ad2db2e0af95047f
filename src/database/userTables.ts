import { SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC } from '@/config/schemaNames';
import { logFailure } from '@/helpers/logFailure';
import { type Connection, enqueue, ensureTable } from './connection';
import { makeRow } from './fields';
import { addOlderRows, isHistory } from './history';
import { onTable } from './onTable';
import { findRows, parseStored, storeRows } from './rows';
import {
  redirectTables,
  type Schema,
  type SchemaName,
  type SchemaRow,
  schemaOf,
  tableOf,
  userSchemas,
} from './schemas';
import { quoted } from './sql';

/**
 * Changes to the tables when another user signs in, or the same one becomes verified. The calls
 * never reject; one that fails gives false and leaves the tables as they were.
 */

async function succeeds(what: string, work: (connection: Connection) => Promise<void>) {
  try {
    await enqueue(work);
    return true;
  } catch (error) {
    logFailure(what, error);
    return false;
  }
}

/** Empties these tables. Without names it empties all tables of both kinds of user. */
export function emptyTables(names?: readonly string[]): Promise<boolean> {
  return succeeds('emptying tables', async ({ database, tables }) => {
    const emptied = names?.map(tableOf) ?? userSchemas.map(({ table }) => table);
    await database.transaction(async () => {
      for (const table of emptied) {
        if (tables.has(table)) await database.run(`DELETE FROM ${quoted(table)}`);
      }
    });
    // The next user may be of either kind, so no name is redirected any more.
    if (!names) redirectTables(new Map());
  });
}

/** Maps the table names of one kind of user to those of the other, without the shared tables. */
function tableMoves(toNonKyc: boolean): Map<string, string> {
  const defaults: Record<string, string> = SCHEMA_NAMES_DEFAULT;
  const pairs = Object.entries(SCHEMA_NAMES_NON_KYC).map(([key, name]) => [defaults[key], name]);
  return new Map(
    pairs
      .filter(([one, other]) => one !== other)
      .map(([one = '', other = '']) => (toNonKyc ? [one, other] : [other, one])),
  );
}

const isFilled = async ({ database, tables }: Connection, table: string) =>
  tables.has(table) && (await database.select(`SELECT 1 FROM ${quoted(table)} LIMIT 1`)).length > 0;

/**
 * Moves a user's rows to the tables of the other kind of user, for example once the user is
 * verified. From then on, calls with the old names work on the new tables. If a new table has rows
 * already, those are newer: they continue a history, and replace anything else.
 */
export function moveUserTables(toNonKyc: boolean): Promise<boolean> {
  return succeeds('moving tables', async (connection) => {
    const { database } = connection;
    const moves = tableMoves(toNonKyc);
    const moving: Schema[] = [];
    for (const [name, table] of moves) {
      // In these, `name` is the old table and `table` the new one.
      if (await isFilled(connection, name)) moving.push({ ...schemaOf(name), table });
    }
    // If the phone has no room to move them now, the user still sees all rows where they are.
    redirectTables(tableMoves(!toNonKyc));
    for (const schema of moving) await ensureTable(connection, schema);
    await database.transaction(async () => {
      for (const schema of moving) {
        const [from, to] = [quoted(schema.name), quoted(schema.table)];
        if (!(await isFilled(connection, schema.table))) {
          await database.run(`INSERT INTO ${to} SELECT * FROM ${from} ORDER BY rowid`);
        } else if (isHistory(schema)) await addOlderRows(database, schema, schema.name);
        await database.run(`DELETE FROM ${from}`);
      }
    });
    redirectTables(moves);
  });
}

/** The tables that hold a single record as JSON text. Its `id` is 1. */
export type RecordSchema = {
  [Name in SchemaName]: SchemaRow<Name> extends { data: string } ? Name : never;
}[SchemaName];

/**
 * Passes the stored record to `change` and stores what that returns. No other write can come
 * between. Nothing is written when there is no record or `change` returns `undefined`. Gives the
 * new record.
 */
export const updateRecord = (
  schema: RecordSchema | undefined,
  change: (record: Record<string, unknown>) => object | undefined,
  debug = '',
): Promise<object | undefined> =>
  onTable({ schema, debug, failed: undefined }, (table) => async (database) => {
    const [stored] = await findRows(database, table, 'ORDER BY rowid LIMIT 1');
    const changed = stored && change(parseStored(stored.data));
    if (!changed) return undefined;
    const row = makeRow(table.type, { ...stored, data: JSON.stringify(changed) });
    await storeRows(database, table, [row], 'replace');
    return changed;
  });
