/*
 * Hands each call on to the store, for the table that the caller names. Results come back
 * unchanged, so callers have to allow for `null` and `undefined` where the types have them.
 */
import { realmCreateMany, realmDeleteAll, realmFindWhere, realmGetAll } from './realmStore';
import type { NewSchemaRow, SchemaName, SchemaRow } from './schemas';

/**
 * Takes in every table whose name starts with `NOTICE_SCHEMA`, so another one needs no change
 * here.
 */
export type NoticeSchema = Extract<SchemaName, `NOTICE_SCHEMA${string}`>;
type NoticeRow = SchemaRow<NoticeSchema>;

/** The stored notices, in every language that was fetched. Each kind of user has its own table. */
export const noticeRepository = {
  getAll: (schema: NoticeSchema | undefined): Promise<NoticeRow[] | null | undefined> =>
    realmGetAll(schema),
  getByLanguage: (
    schema: NoticeSchema | undefined,
    language: string,
  ): Promise<NoticeRow[] | null | undefined> => realmFindWhere(schema, { language }),
  // The store wants the rows first and the table second, the reverse of this method.
  createMany: (
    schema: NoticeSchema | undefined,
    rows: readonly NewSchemaRow<NoticeSchema>[],
  ): Promise<NoticeRow[] | undefined> => realmCreateMany(rows, schema),
  deleteAll: (schema: NoticeSchema | undefined): Promise<boolean | undefined> =>
    realmDeleteAll(schema),
};
