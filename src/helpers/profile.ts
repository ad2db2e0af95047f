import { api } from '@/api';
import type { UserRecord } from '@/api/contract/records';
import { accepted } from '@/api/http';
import type { RecordSchema } from '@/database/userTables';
import type { AppDispatch } from '@/store';
import { type TrelpingSchema, updateLatestTrelpingRecord } from './historySync';
import { type AttendanceSchema, mathScore } from './storedAttendance';
import { updateUser } from './storedUser';

/** Both calls reject when their request fails, and have changed nothing then. */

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
