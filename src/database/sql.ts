import type { Schema } from './schemas';

/**
 * Builds the SQL statements. Only names from the object types become part of their text; all values
 * are passed as parameters.
 */

const COLUMN_TYPES = { int: 'INTEGER', num: 'REAL', text: 'TEXT', bool: 'INTEGER' };

export const quoted = (name: string): string => `"${name}"`;

const listed = (names: readonly string[]) => names.map(quoted).join(', ');

/** The statements that make the table and its indexes. */
export function createTable({ table, type }: Schema): string[] {
  const columns = Object.entries(type.fields).map(
    ([field, { kind, optional, initial }]) =>
      `${quoted(field)} ${COLUMN_TYPES[kind]}${optional || initial === null ? '' : ' NOT NULL'}`,
  );
  const index = (kind: string, fields: readonly string[]) =>
    `CREATE ${kind} ${quoted([table, ...fields].join('.'))} ON ${quoted(table)} (${listed(fields)})`;
  return [
    `CREATE TABLE ${quoted(table)} (${columns.join(', ')})`,
    ...(type.key ? [index('UNIQUE INDEX', [type.key])] : []),
    ...type.indexes.map((fields) => index('INDEX', fields)),
  ];
}

/** A row that replaces another with the same key keeps its position in the table. */
function insert(
  { table, type }: Schema,
  selected: string,
  onConflict: 'refuse' | 'replace',
): string {
  const fields = Object.keys(type.fields);
  const sql = `INSERT INTO ${quoted(table)} (${listed(fields)}) SELECT ${selected}`;
  if (!type.key || onConflict === 'refuse') return sql;
  const replaced = fields.map((field) => `${quoted(field)} = excluded.${quoted(field)}`).join(', ');
  return `${sql} ON CONFLICT (${quoted(type.key)}) DO UPDATE SET ${replaced}`;
}

/** The parameter is a JSON list of rows, each a list of its values: one call stores thousands. */
export function insertRows(schema: Schema, onConflict: 'refuse' | 'replace'): string {
  const values = Object.keys(schema.type.fields).map((_, index) => `value ->> ${index}`);
  // SQLite needs the condition: without it, "ON CONFLICT" is taken for the "ON" of a join.
  return insert(schema, `${values.join(', ')} FROM json_each(?) WHERE true`, onConflict);
}

/** SQL conditions that tell whether a stored value suits a field of this kind. */
const IS_KIND = {
  int: (value: string) => `${IS_KIND.num(value)} AND ${value} = CAST(${value} AS INTEGER)`,
  num: (value: string) => `typeof(${value}) IN ('integer', 'real')`,
  text: (value: string) => `typeof(${value}) = 'text'`,
  bool: (value: string) => `${value} IN (0, 1)`,
};

/**
 * Copies all rows of the table `from`, which has these columns. The parameter is a JSON list with a
 * default for each field: it fills fields without a column, and replaces values of the wrong kind.
 */
export function copyRows(schema: Schema, from: string, columns: readonly unknown[]): string {
  const values = Object.entries(schema.type.fields).map(([field, { kind }], index) => {
    const value = quoted(field);
    const fallback = `?1 ->> ${index}`;
    if (!columns.includes(field)) return fallback;
    return `CASE WHEN ${IS_KIND[kind](value)} THEN ${value} ELSE ${fallback} END`;
  });
  const selected = `${values.join(', ')} FROM ${quoted(from)} WHERE true ORDER BY rowid`;
  return insert(schema, selected, 'replace');
}

/** Either the value that a field must equal, or a range with both ends included. */
export type Condition = string | number | readonly [low: number, high: number];

/** A condition whose value is missing matches no row. */
export function where(schema: Schema, conditions: Partial<Record<string, Condition>>) {
  const parts = Object.entries(conditions).map(([field, wanted = null]) => {
    const column = fieldOf(schema, field);
    return Array.isArray(wanted)
      ? { sql: `${column} BETWEEN ? AND ?`, values: wanted }
      : { sql: `${column} = ?`, values: [wanted] };
  });
  return {
    sql: `WHERE ${parts.map(({ sql }) => sql).join(' AND ')} ORDER BY rowid`,
    values: parts.flatMap(({ values }) => values),
  };
}

/** Throws on an unknown name. SQLite would treat it as a text, and compare or sort by that. */
export function fieldOf({ name, type }: Schema, field: string): string {
  if (!(field in type.fields)) throw new Error(`${name} has no field "${field}"`);
  return quoted(field);
}
