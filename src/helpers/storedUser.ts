import type { UserRecord } from '@/api/contract/records';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { moveUserTables, type RecordSchema, updateRecord } from '@/database/userTables';
import type { AppDispatch } from '@/store';
import { accountActions } from '@/store/actionCreators';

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

/**
 * The same, and the store follows. It changes nothing once somebody else has signed in, so answers
 * may come as late as they like.
 */
export async function updateUser(
  dispatch: AppDispatch,
  userId: string,
  fields: Partial<UserRecord>,
  userSchemaName?: RecordSchema,
): Promise<boolean> {
  if (!(await patchStoredUser(userId, fields, userSchemaName))) return false;
  // The screens turn to the tables of another kind of user as soon as the store knows of it.
  if (fields.isNonKycUser !== undefined) await moveUserTables(fields.isNonKycUser);
  dispatch(accountActions.updateAccount(fields));
  return true;
}
