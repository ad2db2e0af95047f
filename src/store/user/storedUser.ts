import type { UserRecord } from '@/api/contract/records';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { moveUserTables, type RecordSchema, updateRecord } from '@/database/userTables';
import type { AppDispatch } from '@/store';
import { accountActions } from '@/store/actionCreators';

/**
 * Changes some fields of the stored user and leaves the others as they are at that moment. False if
 * another user is stored by now, or if it can't be written.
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

/** Changes the user in the database and in the store, unless another one has signed in since. */
export async function updateUser(
  dispatch: AppDispatch,
  userId: string,
  fields: Partial<UserRecord>,
  userSchemaName?: RecordSchema,
): Promise<boolean> {
  if (!(await patchStoredUser(userId, fields, userSchemaName))) return false;
  // As soon as the store has the new kind of user, the screens read that kind's tables.
  if (fields.isNonKycUser !== undefined) await moveUserTables(fields.isNonKycUser);
  dispatch(accountActions.updateAccount(fields));
  return true;
}
