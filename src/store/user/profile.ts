import { api } from '@/api';
import type { AccountInfo } from '@/api/contract/accountRoutes';
import type { UserRecord } from '@/api/contract/records';
import { type TrelpingSchema, updateLatestTrelpingRecord } from '@/api/historySync';
import { accepted } from '@/api/http';
import { type AttendanceSchema, mathScore } from '@/database/storedAttendance';
import type { RecordSchema } from '@/database/userTables';
import type { AppDispatch } from '@/store';
import { updateUser } from './storedUser';

/** The functions that send a request reject if it fails, and then change nothing. */

/** Fetches the whole record of the user, who is identified by the private key. */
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

/** Fetches the fields of the user that change at the services, such as class and address. */
export async function refreshProfile(
  dispatch: AppDispatch,
  { userId = '', token = '' }: Partial<UserRecord>,
  trelpingSchemaName: TrelpingSchema | undefined,
  userSchemaName?: RecordSchema,
): Promise<void> {
  const { data } = accepted(await api.fetchAccountInfo(userId, token));
  await storeAccountInfo(dispatch, userId, data, trelpingSchemaName, userSchemaName);
}

/** Stores what an answer says about the user, unless another one has signed in since. */
export async function storeAccountInfo(
  dispatch: AppDispatch,
  userId: string,
  { profile, standing, trelping }: AccountInfo,
  trelpingSchemaName: TrelpingSchema | undefined,
  userSchemaName?: RecordSchema,
): Promise<void> {
  const fields = { ...profile, ...standing };
  if (await updateUser(dispatch, userId, fields, userSchemaName)) {
    updateLatestTrelpingRecord(trelping, trelpingSchemaName);
  }
}
