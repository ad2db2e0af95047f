import type { Database } from '@/platform/database';
import { makeRow, type Row } from './fields';
import { onTable } from './onTable';
import { clear, selectRows, storeRows } from './rows';
import { type NewSchemaRow, type Schema, type SchemaName, type SchemaRow, typed } from './schemas';
import { where } from './sql';

/** The fields to change. If there is no such row yet, the others get their default. */
type SchemaPatch<Name extends SchemaName> = Partial<NewSchemaRow<Name>>;

type Given<Name extends SchemaName> = readonly NewSchemaRow<Name>[];

async function store<Name extends SchemaName>(
  database: Database,
  schema: Schema<Name>,
  rows: readonly Row[],
  onConflict: 'refuse' | 'replace',
): Promise<SchemaRow<Name>[]> {
  await storeRows(database, schema, rows, onConflict);
  return typed(schema, rows);
}

async function findByKey(
  database: Database,
  schema: Schema,
  given: Record<string, unknown>,
): Promise<Row | undefined> {
  const { key } = schema.type;
  const value = key && given[key];
  if (!key || (typeof value !== 'string' && typeof value !== 'number')) return undefined;
  const { sql, values } = where(schema, { [key]: value });
  return (await selectRows(database, schema, sql, values))[0];
}

/** Creates all of the rows. If one is refused, for example because its key exists, it creates none. */
export const realmCreateMany = <Name extends SchemaName>(
  records: Given<Name>,
  schema: Name | undefined,
  debug = '',
): Promise<SchemaRow<Name>[] | undefined> =>
  onTable({ schema, debug, value: records, failed: undefined }, (table) => {
    const rows = records.map((record) => makeRow(table.type, record));
    return (database) => store(database, table, rows, 'refuse');
  });

/** As `realmCreateMany`, but gives an empty list when the rows are refused. */
export const realmCreateList = async <Name extends SchemaName>(
  records: Given<Name>,
  schema: Name | undefined,
  debug = '',
): Promise<SchemaRow<Name>[] | undefined> =>
  schema && ((await realmCreateMany(records, schema, debug)) ?? []);

export const realmCreate = async <Name extends SchemaName>(
  record: NewSchemaRow<Name>,
  schema: Name | undefined,
  debug = '',
): Promise<SchemaRow<Name> | undefined> => (await realmCreateMany([record], schema, debug))?.[0];

/** As `realmCreateList`, but a row whose key exists replaces the stored one. */
export const realmUpsertMany = <Name extends SchemaName>(
  records: Given<Name>,
  schema: Name | undefined,
  debug = '',
): Promise<SchemaRow<Name>[] | undefined> =>
  onTable({ schema, debug, value: records, failed: [] }, (table) => {
    const rows = records.map((record) => makeRow(table.type, record));
    return (database) => store(database, table, rows, 'replace');
  });

/** Changes the given fields of the row with the same key, or creates the row. */
export const realmUpsert = <Name extends SchemaName>(
  schema: Name | undefined,
  record: SchemaPatch<Name>,
  debug = '',
): Promise<SchemaRow<Name> | undefined> =>
  onTable({ schema, debug, value: record, failed: undefined }, (table) => {
    const given: Record<string, unknown> = Object.fromEntries(
      Object.entries(record).filter(([, value]) => value !== undefined),
    );
    return async (database) => {
      const stored = await findByKey(database, table, given);
      const row = makeRow(table.type, { ...stored, ...given });
      return (await store(database, table, [row], 'replace'))[0];
    };
  });

/** If the key exists, `create` fails, and `update` changes the stored row. */
export const realmCreateWithMode = <Name extends SchemaName>(
  schema: Name | undefined,
  record: NewSchemaRow<Name>,
  mode: 'create' | 'update',
  debug = '',
): Promise<SchemaRow<Name> | undefined> =>
  mode === 'create' ? realmCreate(record, schema, debug) : realmUpsert(schema, record, debug);

export const realmReplaceAll = <Name extends SchemaName>(
  schema: Name | undefined,
  records: Given<Name>,
  debug = '',
): Promise<SchemaRow<Name>[] | undefined> =>
  onTable({ schema, debug, value: records, failed: undefined }, (table) => {
    const rows = records.map((record) => makeRow(table.type, record));
    return (database) =>
      database.transaction(async () => {
        await clear(database, table);
        return store(database, table, rows, 'refuse');
      });
  });

export const realmDeleteAll = (
  schema: SchemaName | undefined,
  debug = '',
): Promise<boolean | undefined> =>
  onTable({ schema, debug, failed: false }, (table) => async (database) => {
    await clear(database, table);
    return true;
  });
