import { SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC } from '@/config/schemaNames';
import { logFailure } from '@/helpers/logFailure';
import { type Connection, ensureTable, inTurn } from './connection';
import { makeRow } from './fields';
import { onTable } from './onTable';
import { countRows, findRows, parseStored, storeRows } from './rows';
import { type SchemaName, type SchemaRow, schemaOf, userSchemas } from './schemas';
import { quoted } from './sql';

/** What a change of user does to the tables. Each call is kept whole or not at all; none rejects. */

async function done(what: string, work: (connection: Connection) => Promise<void>) {
  try {
    await inTurn(work);
    return true;
  } catch (error) {
    logFailure(what, error);
    return false;
  }
}

/** Empties the tables with these names or, without any, all that belong to users of either kind. */
export const emptyTables = (
  names: readonly string[] = userSchemas.map(({ name }) => name),
): Promise<boolean> =>
  done('emptying tables', ({ database, tables }) =>
    database.transaction(async () => {
      for (const name of names) {
        if (tables.has(name)) await database.run(`DELETE FROM ${quoted(name)}`);
      }
    }),
  );

/** The tables that one kind of user has and the other has too, under another name. */
function tablePairs(toNonKyc: boolean) {
  const defaults: Record<string, string> = SCHEMA_NAMES_DEFAULT;
  const pairs = Object.entries(SCHEMA_NAMES_NON_KYC).map(([key, name]) => [defaults[key], name]);
  return pairs
    .filter(([one, other]) => one !== other)
    .map(([one = '', other = '']) =>
      toNonKyc ? { from: one, to: other } : { from: other, to: one },
    );
}

const isFilled = async ({ database, tables }: Connection, name: string) =>
  tables.has(name) && (await countRows(database, schemaOf(name))) > 0;

/**
 * For a user who has changed kind: what the tables of the former kind hold goes into those of the new
 * one. A filled table keeps its rows: what comes late under the old name must not take their place.
 */
export const moveUserTables = (toNonKyc: boolean): Promise<boolean> =>
  done('moving tables', async (connection) => {
    const { database } = connection;
    const moving: ReturnType<typeof tablePairs> = [];
    for (const pair of tablePairs(toNonKyc)) {
      if (!(await isFilled(connection, pair.from)) || (await isFilled(connection, pair.to)))
        continue;
      await ensureTable(connection, schemaOf(pair.to));
      moving.push(pair);
    }
    await database.transaction(async () => {
      for (const { from, to } of moving) {
        await database.run(
          `INSERT INTO ${quoted(to)} SELECT * FROM ${quoted(from)} ORDER BY rowid`,
        );
        await database.run(`DELETE FROM ${quoted(from)}`);
      }
    });
  });

/** The tables that hold one record as JSON text, under the id 1. */
export type RecordSchema = {
  [Name in SchemaName]: SchemaRow<Name> extends { data: string } ? Name : never;
}[SchemaName];

/**
 * Changes the stored record in one step. The change sees what is stored at that moment; when there
 * is no record, or it gives nothing, nothing is written. Gives the new record.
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
