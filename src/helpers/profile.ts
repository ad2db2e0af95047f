import { api } from '@/api';
import type { UserRecord } from '@/api/contract/records';
import { accepted } from '@/api/http';
import { moveUserTables, type RecordSchema } from '@/database/userTables';
import type { AppDispatch } from '@/store';
import { accountActions } from '@/store/actionCreators';
import { type TrelpingSchema, updateLatestTrelpingRecord } from './historySync';
import { type AttendanceSchema, mathScore } from './storedAttendance';
import { patchStoredUser } from './storedUser';

/** Both calls reject when their request fails, and have changed nothing then. */

/** False when somebody else has signed in since, for whom a late answer changes nothing. */
async function updateUser(
  dispatch: AppDispatch,
  userId: string,
  fields: Partial<UserRecord>,
  userSchemaName: RecordSchema | undefined,
): Promise<boolean> {
  if (!(await patchStoredUser(userId, fields, userSchemaName))) return false;
  // The screens turn to the tables of another kind of user as soon as the store knows of it.
  if (fields.isNonKycUser !== undefined) await moveUserTables(fields.isNonKycUser);
  dispatch(accountActions.updateAccount(fields));
  return true;
}

/** Fetches the whole user, by the private key. */
export async function loadProfile(
  dispatch: AppDispatch,
  userId: string,
  privateKey: string,
  attendanceSchemaName: AttendanceSchema | undefined,
  userSchemaName?: RecordSchema,
): Promise<void> {
  const { data: user } = accepted(await api.fetchProfileByKey(userId, privateKey));
  const score = await mathScore(attendanceSchemaName);
  await updateUser(dispatch, userId, { ...user, score }, userSchemaName);
}

/** Fetches what the services have changed about the user. */
export async function refreshProfile(
  dispatch: AppDispatch,
  { userId = '', token = '' }: Partial<UserRecord>,
  trelpingSchemaName: TrelpingSchema | undefined,
  userSchemaName?: RecordSchema,
): Promise<void> {
  const { profile, standing, trelping } = accepted(await api.fetchAccountInfo(userId, token)).data;
  const fields = { ...profile, ...standing };
  if (await updateUser(dispatch, userId, fields, userSchemaName)) {
    updateLatestTrelpingRecord(trelping, trelpingSchemaName);
  }
}
