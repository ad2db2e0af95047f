import type { AttendanceRecord } from '@/api/contract/records';
import { ATTENDANCE_START_SCORE } from '@/config/attendanceMarks';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmGetAll, realmUpsert } from '@/database/realmStore';
import type { SchemaName } from '@/database/schemas';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { sharedNow } from '@/helpers/time/serviceClock';
import { attendanceScore } from '@/rules/attendanceScore';

export type AttendanceSchema = Extract<SchemaName, `ATTENDANCE_SCHEMA${string}`>;

export async function storedAttendance(
  schema: AttendanceSchema | undefined,
): Promise<Partial<AttendanceRecord> | undefined> {
  const [stored] = (await realmGetAll(schema, 'attendance')) ?? [];
  return stored && JSON.parse(stored.data);
}

/** Stores nothing if another user has signed in since the service was asked. */
export async function storeAttendance(
  userId: string,
  schema: AttendanceSchema,
  attendance: AttendanceRecord,
): Promise<void> {
  if ((await keyValueStore.get(STORAGE_KEYS.LOCAL_DATA_OWNER)) !== userId) return;
  await realmUpsert(schema, { id: 1, data: JSON.stringify(attendance) }, 'attendance');
}

/** Computes the score from the attendance stored on this phone. */
export async function mathScore(schema: AttendanceSchema | undefined): Promise<number> {
  const attendance = await storedAttendance(schema);
  return attendance ? attendanceScore(attendance.data ?? {}, sharedNow()) : ATTENDANCE_START_SCORE;
}

/** Whether the user can still check in today. Rejects if no attendance is stored. */
export async function checkButtonEnable(
  schema: AttendanceSchema | undefined,
): Promise<boolean | undefined> {
  if (!schema) return undefined;
  const attendance = await storedAttendance(schema);
  if (!attendance) throw new Error('No attendance is stored');
  return attendance.enabled;
}
