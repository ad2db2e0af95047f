import type { UserRecord } from '@/api/contract/records';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { type RecordSchema, updateRecord } from '@/database/userTables';

/**
 * Merges fields into the stored user at the moment of writing, so that no late answer undoes what
 * another wrote. False when that user is no longer the one stored here.
 */
export const patchStoredUser = async (
  userId: string,
  fields: Partial<UserRecord>,
  userSchemaName: RecordSchema = SCHEMA_NAMES_DEFAULT.USER_SCHEMA,
): Promise<boolean> =>
  (await updateRecord(
    userSchemaName,
    (user) => (user.userId === userId ? { ...user, ...fields } : undefined),
    'user',
  )) !== undefined;
