import {
  type Database,
  decryptText,
  encryptText,
  type SqlRow,
  type SqlValue,
} from '@/platform/database';
import { fallbackRow, type ObjectType, type Row, type Value } from './fields';
import { type Schema, type SchemaName, type SchemaRow, typed } from './schemas';
import { copyRows, insertRows, quoted } from './sql';

/** Converts rows between the app's values and what the database stores. */

const secretFieldsOf = ({ fields }: ObjectType) =>
  Object.keys(fields).filter((name) => fields[name]?.secret);

export const isSecret = (type: ObjectType): boolean => secretFieldsOf(type).length > 0;

/** SQLite would cut a text at a NUL character. */
const storable = (value: Value = null) =>
  typeof value === 'string' ? value.replaceAll('\0', '\uFFFD') : value;

async function encrypted(type: ObjectType, row: Row): Promise<Row> {
  const result = { ...row };
  for (const name of secretFieldsOf(type)) result[name] = await encryptText(String(row[name]));
  return result;
}

/** Leaves a row out when its secret can't be decrypted any more. */
async function decrypted(type: ObjectType, row: Row): Promise<Row[]> {
  const result = { ...row };
  for (const name of secretFieldsOf(type)) {
    const secret = await decryptText(String(row[name]));
    if (secret === null) return [];
    result[name] = secret;
  }
  return [result];
}

function fromSql({ fields }: ObjectType, stored: SqlRow): Row {
  const row: Row = {};
  for (const [name, { kind, optional }] of Object.entries(fields)) {
    const value = stored[name] ?? null;
    if (value === null && optional) continue;
    row[name] = kind === 'bool' ? value === 1 : value;
  }
  return row;
}

/** All rows in table order, unless `rest` adds other conditions and another order. */
export async function selectRows(
  database: Database,
  { table, type }: Schema,
  rest = 'ORDER BY rowid',
  values: SqlValue[] = [],
): Promise<Row[]> {
  const stored = await database.select(`SELECT * FROM ${quoted(table)} ${rest}`, values);
  const rows = stored.map((row) => fromSql(type, row));
  if (!isSecret(type)) return rows;
  return (await Promise.all(rows.map((row) => decrypted(type, row)))).flat();
}

/** As `selectRows`, with the row type of this table. */
export const findRows = async <Name extends SchemaName>(
  database: Database,
  schema: Schema<Name>,
  rest?: string,
  values?: SqlValue[],
): Promise<SchemaRow<Name>[]> => typed(schema, await selectRows(database, schema, rest, values));

/** Hides the message of `JSON.parse`: it quotes the text, and the message is logged. */
export function parseStored(text: string): Record<string, unknown> {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('The stored text is not JSON');
  }
}

export async function countRows(database: Database, { table }: Schema): Promise<number> {
  const [row] = await database.select(`SELECT COUNT(*) AS length FROM ${quoted(table)}`);
  return Number(row?.length ?? 0);
}

export const clear = (database: Database, { table }: Schema): Promise<void> =>
  database.run(`DELETE FROM ${quoted(table)}`);

/** Turns each row into the list of its values, with secrets encrypted. */
async function valuesOf(type: ObjectType, rows: readonly Row[]): Promise<Value[][]> {
  const names = Object.keys(type.fields);
  const safe = isSecret(type) ? await Promise.all(rows.map((row) => encrypted(type, row))) : rows;
  return safe.map((row) => names.map((name) => storable(row[name])));
}

/** Stores all of the rows or, when one is refused, none. */
export async function storeRows(
  database: Database,
  schema: Schema,
  rows: readonly Row[],
  onConflict: 'refuse' | 'replace',
): Promise<void> {
  const lists = await valuesOf(schema.type, rows);
  await database.run(insertRows(schema, onConflict), [JSON.stringify(lists)]);
}

/**
 * Copies the rows of the table from before the migration. A value stays if the field still exists and takes
 * it; all other fields get their default.
 */
export async function migrateRows(database: Database, schema: Schema, from: string): Promise<void> {
  const columns = await database.select('SELECT name FROM pragma_table_info(?)', [from]);
  const [fallback] = await valuesOf(schema.type, [fallbackRow(schema.type)]);
  const names = columns.map(({ name }) => name);
  await database.run(copyRows(schema, from, names), [JSON.stringify(fallback)]);
}
