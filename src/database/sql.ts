import type { Schema } from './schemas';

/**
 * The statements for a table. Names in them come from the object types alone; every value travels as
 * a parameter.
 */

const COLUMN_TYPES = { int: 'INTEGER', num: 'REAL', text: 'TEXT', bool: 'INTEGER' };

export const quoted = (name: string): string => `"${name}"`;

const listed = (names: readonly string[]) => names.map(quoted).join(', ');

/** The table and its indexes. */
export function createTable({ name, type }: Schema): string[] {
  const columns = Object.entries(type.fields).map(
    ([field, { kind, optional, initial }]) =>
      `${quoted(field)} ${COLUMN_TYPES[kind]} ${optional || initial === null ? '' : 'NOT NULL'}`,
  );
  const index = (unique: string, fields: readonly string[]) =>
    `CREATE ${unique} INDEX ${quoted([name, ...fields].join('.'))} ON ${quoted(name)} (${listed(fields)})`;
  return [
    `CREATE TABLE ${quoted(name)} (${columns.join(', ')})`,
    ...(type.key ? [index('UNIQUE', [type.key])] : []),
    ...type.indexes.map((fields) => index('', fields)),
  ];
}

/**
 * Takes all rows as one JSON text, a list of values for each: one call stores thousands. A replaced
 * row keeps its place in the table.
 */
export function insertRows({ name, type }: Schema, onStored: 'refuse' | 'replace'): string {
  const fields = Object.keys(type.fields);
  const values = fields.map((_, index) => `value ->> ${index}`).join(', ');
  const insert = `INSERT INTO ${quoted(name)} (${listed(fields)}) SELECT ${values} FROM json_each(?)`;
  if (!type.key || onStored === 'refuse') return insert;
  const replaced = fields.map((field) => `${quoted(field)} = excluded.${quoted(field)}`).join(', ');
  // Without a condition, "ON CONFLICT" would read as part of a join.
  return `${insert} WHERE true ON CONFLICT (${quoted(type.key)}) DO UPDATE SET ${replaced}`;
}

/** A value to equal, or the ends of a range that belong to it. */
export type Condition = string | number | readonly [low: number, high: number];

/** A condition without a value is met by no row. */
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

/** SQLite would take an unknown name for a text, and compare or sort by that. */
export function fieldOf({ name, type }: Schema, field: string): string {
  if (!(field in type.fields)) throw new Error(`${name} has no field "${field}"`);
  return quoted(field);
}
