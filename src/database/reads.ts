import { onTable } from './onTable';
import { findRows, parseStored, selectRows } from './rows';
import type { SchemaName, SchemaRow } from './schemas';
import { type Condition, where } from './sql';

export type FieldName<Name extends SchemaName> = keyof SchemaRow<Name> & string;

/** All rows in table order. */
export const realmGetAll = <Name extends SchemaName>(
  schema: Name | undefined,
  debug = '',
): Promise<SchemaRow<Name>[] | null | undefined> =>
  onTable({ schema, debug, failed: null }, (table) => (database) => findRows(database, table));

/** The rows that meet every condition: a field equals a value, or lies in a range. */
export const realmFindWhere = <Name extends SchemaName>(
  schema: Name | undefined,
  conditions: { [Field in FieldName<Name>]?: Condition },
  debug = '',
): Promise<SchemaRow<Name>[] | null | undefined> =>
  onTable({ schema, debug, value: conditions, failed: null }, (table) => {
    const { sql, values } = where(table, conditions);
    return (database) => findRows(database, table, sql, values);
  });

/** The rows with this hash, which is how the services identify a transfer. */
export const realmFindEquals = <Name extends SchemaName>(
  schema: Name | undefined,
  value: string,
  debug = '',
): Promise<SchemaRow<Name>[] | null | undefined> =>
  onTable({ schema, debug, value, failed: null }, (table) => {
    const field = 'hash' in table.type.fields ? 'hash' : (table.type.key ?? 'hash');
    const { sql, values } = where(table, { [field]: value });
    return (database) => findRows(database, table, sql, values);
  });

/** One property of the JSON text in the table's first row. */
export const realmGetJsonProperty = (
  schema: SchemaName | undefined,
  property: string,
  debug = '',
): Promise<unknown> =>
  onTable({ schema, debug, value: property, failed: null }, (table) => async (database) => {
    const [first] = await selectRows(database, table, 'ORDER BY rowid LIMIT 1');
    return first?.data ? parseStored(String(first.data))[property] : undefined;
  });

const HIGHEST_FIRST = 'ORDER BY id DESC LIMIT 1';

/** Gives `undefined` for an empty table. The highest `id` may be 0. */
export const realmGetMaxId = (
  schema: SchemaName | undefined,
  debug = '',
): Promise<number | undefined> =>
  onTable({ schema, debug, failed: undefined }, (table) => async (database) => {
    const [last] = await selectRows(database, table, HIGHEST_FIRST);
    return last && Number(last.id);
  });

/** The row with the highest `id`. */
export const realmGetLast = <Name extends SchemaName>(
  schema: Name | undefined,
  debug = '',
): Promise<SchemaRow<Name> | undefined> =>
  onTable({ schema, debug, failed: undefined }, (table) => async (database) => {
    return (await findRows(database, table, HIGHEST_FIRST))[0];
  });
