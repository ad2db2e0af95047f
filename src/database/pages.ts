import type { Database } from '@/platform/database';
import { onTable } from './onTable';
import type { FieldName } from './reads';
import { countRows, findRows } from './rows';
import type { Schema, SchemaName, SchemaRow } from './schemas';
import { fieldOf, quoted } from './sql';

export interface Page<Row> {
  data: Row[];
  /** The number of rows in the whole table. */
  length: number;
}

interface PageWithTotals<Row> extends Page<Row> {
  totalRecord?: number;
  /** Gives the sum of a field over the whole table. */
  dataAll?: { sum(field: string): number };
  totalPage?: number;
  currentTotal?: number;
}

/** The sum of each numeric field over the whole table. */
async function sumFields(database: Database, { table, type }: Schema) {
  const sums = Object.entries(type.fields)
    .filter(([, { kind }]) => kind === 'int' || kind === 'num')
    .map(([field]) => `SUM(${quoted(field)}) AS ${quoted(field)}`);
  if (sums.length === 0) return {};
  const [row = {}] = await database.select(`SELECT ${sums.join(', ')} FROM ${quoted(table)}`);
  return row;
}

interface Sorting {
  field: string;
  descending?: boolean;
  from?: number;
  to?: number;
}

/** The rows from position `from` up to, but not including, `to`. */
async function readPage<Name extends SchemaName>(
  database: Database,
  schema: Schema<Name>,
  { field, descending = true, from = 0, to }: Sorting,
): Promise<Page<SchemaRow<Name>>> {
  const direction = descending ? 'DESC' : 'ASC';
  // An index keeps rows with equal values in table order, so SQLite can read this order from it.
  const order = `ORDER BY ${fieldOf(schema, field)} ${direction}, rowid ${direction}`;
  // SQLite allows no offset without a limit. A negative limit means all rows.
  const limit = to === undefined ? -1 : Math.max(to - from, 0);
  const [data, length] = await Promise.all([
    findRows(database, schema, `${order} LIMIT ? OFFSET ?`, [limit, from]),
    countRows(database, schema),
  ]);
  return { data, length };
}

/** By `id`, the highest first. */
export const realmGetPage = <Name extends SchemaName>(
  schema: Name | undefined,
  from?: number,
  to?: number,
  debug = '',
): Promise<Page<SchemaRow<Name>> | undefined> =>
  onTable({ schema, debug, value: { from, to }, failed: { data: [], length: 0 } }, (table) => {
    return (database) => readPage(database, table, { field: 'id', from, to });
  });

export const realmGetPageSortedBy = <Name extends SchemaName>(
  schema: Name | undefined,
  from?: number,
  to?: number,
  sortField?: FieldName<Name>,
  descending = true,
  debug = '',
): Promise<Page<SchemaRow<Name>> | undefined> =>
  onTable({ schema, debug, value: { from, to }, failed: { data: [], length: 0 } }, (table) => {
    const field = sortField ?? 'created';
    return (database) => readPage(database, table, { field, descending, from, to });
  });

/** The highest first. With `limit`, the rows on each page, it gives the number of pages too. */
export const realmGetPageSorted = <Name extends SchemaName>(
  schema: Name | undefined,
  from = 0,
  to?: number,
  sortField?: FieldName<Name>,
  limit?: number,
  debug = '',
): Promise<PageWithTotals<SchemaRow<Name>> | undefined> =>
  onTable({ schema, debug, value: { from, to }, failed: { data: [], length: 0 } }, (table) => {
    const field = sortField || 'id';
    return async (database) => {
      const page = await readPage(database, table, { field, from, to });
      const { data, length } = page;
      if (length === 0) return page;
      const sums = await sumFields(database, table);
      return {
        ...page,
        totalRecord: length,
        dataAll: { sum: (name) => Number(sums[name] ?? 0) },
        ...(limit && { totalPage: Math.ceil(length / limit), currentTotal: from + data.length }),
      };
    };
  });
