import {
  type Database,
  type SqlRow,
  type SqlValue,
  sealText,
  unsealText,
} from '@/platform/database';
import type { ObjectType, Row, Value } from './fields';
import { type Schema, type SchemaName, type SchemaRow, typed } from './schemas';
import { insertRows, quoted } from './sql';

/** Rows on their way into the database and back. */

const secretFieldsOf = ({ fields }: ObjectType) =>
  Object.keys(fields).filter((name) => fields[name]?.secret);

export const isSecret = (type: ObjectType): boolean => secretFieldsOf(type).length > 0;

/** The engine ends a text at its first NUL, and what follows would be lost. */
const storable = (value: Value = null) =>
  typeof value === 'string' ? value.replaceAll('\0', '\uFFFD') : value;

async function sealed(type: ObjectType, row: Row): Promise<Row> {
  const result = { ...row };
  for (const name of secretFieldsOf(type)) result[name] = await sealText(String(row[name]));
  return result;
}

/** A secret that can't be read any more takes its row with it. */
async function unsealed(type: ObjectType, row: Row): Promise<Row[]> {
  const result = { ...row };
  for (const name of secretFieldsOf(type)) {
    const secret = await unsealText(String(row[name]));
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

/** Rows in table order, or as the rest of the statement has them. */
export async function selectRows(
  database: Database,
  { name, type }: Schema,
  rest = 'ORDER BY rowid',
  values: SqlValue[] = [],
): Promise<Row[]> {
  const stored = await database.select(`SELECT * FROM ${quoted(name)} ${rest}`, values);
  const rows = stored.map((row) => fromSql(type, row));
  if (!isSecret(type)) return rows;
  return (await Promise.all(rows.map((row) => unsealed(type, row)))).flat();
}

/** As `selectRows`, with the type that the table's name gives them. */
export const findRows = async <Name extends SchemaName>(
  database: Database,
  schema: Schema<Name>,
  rest?: string,
  values?: SqlValue[],
): Promise<SchemaRow<Name>[]> => typed(schema, await selectRows(database, schema, rest, values));

/** The engine's own message would quote the text, and that message is logged. */
export function parseStored(text: string): Record<string, unknown> {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('The stored text is not JSON');
  }
}

export async function countRows(database: Database, { name }: Schema): Promise<number> {
  const [row] = await database.select(`SELECT COUNT(*) AS length FROM ${quoted(name)}`);
  return Number(row?.length ?? 0);
}

/** Stores all of the rows or, when one is refused, none. */
export async function storeRows(
  database: Database,
  schema: Schema,
  rows: readonly Row[],
  onStored: 'refuse' | 'replace',
): Promise<void> {
  const { type } = schema;
  const names = Object.keys(type.fields);
  const safe = isSecret(type) ? await Promise.all(rows.map((row) => sealed(type, row))) : rows;
  const lists = safe.map((row) => names.map((name) => storable(row[name])));
  await database.run(insertRows(schema, onStored), [JSON.stringify(lists)]);
}
