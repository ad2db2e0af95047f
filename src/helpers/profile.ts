import { api } from '@/api';
import type { UserRecord } from '@/api/contract/records';
import { accepted } from '@/api/http';
import type { RecordSchema } from '@/database/userTables';
import type { AppDispatch } from '@/store';
import { type TrelpingSchema, updateLatestTrelpingRecord } from './historySync';
import { type AttendanceSchema, mathScore } from './storedAttendance';
import { updateUser } from './storedUser';

/** Both functions reject if the request fails, and then change nothing. */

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
  const { profile, standing, trelping } = accepted(await api.fetchAccountInfo(userId, token)).data;
  const fields = { ...profile, ...standing };
  if (await updateUser(dispatch, userId, fields, userSchemaName)) {
    updateLatestTrelpingRecord(trelping, trelpingSchemaName);
  }
}
