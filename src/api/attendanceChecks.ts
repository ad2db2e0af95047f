import type { AttendanceRecord } from '@/api/contract/records';
import { accepted } from '@/api/http';
import { userTokenApi } from '@/api/userTokenApi';
import {
  type AttendanceSchema,
  mathScore,
  storeAttendance,
  storedAttendance,
} from '@/database/storedAttendance';
import { logFailure } from '@/helpers/logFailure';
import { checkInDay } from '@/helpers/time/checkInDay';
import { sharedNow } from '@/helpers/time/serviceClock';
import { attendanceScore } from '@/rules/attendanceScore';

let checkIns = 0;

/** Call this once a check-in is carried out: answers to earlier requests are stale then. */
export const noteCheckIn = (): void => {
  checkIns += 1;
};

/** Fetches and stores the user's attendance. Rejects if that fails. */
export async function refreshAttendance(
  userId: string,
  token: string,
  schema: AttendanceSchema,
): Promise<AttendanceRecord> {
  const checkInsBefore = checkIns;
  const attendance = accepted(await userTokenApi.fetchAttendanceRecord(userId, token));
  // The user has checked in meanwhile, and this stale answer doesn't have today's stamp.
  if (checkInsBefore !== checkIns) return refreshAttendance(userId, token, schema);
  await storeAttendance(userId, schema, attendance);
  return attendance;
}

/** Fetches and stores the user's attendance. Gives its score, or undefined if anything fails. */
export async function fetchAttendanceScore(
  userId: string,
  token: string,
  attendanceSchemaName: AttendanceSchema,
): Promise<number | undefined> {
  try {
    await refreshAttendance(userId, token, attendanceSchemaName);
    return Math.max(await mathScore(attendanceSchemaName), 0);
  } catch (error) {
    logFailure('fetching the attendance score', error);
    return undefined;
  }
}

/**
 * Whether the user has yet to check in today. Asks the service only if no attendance is stored. False
 * if that fails.
 */
export async function needsAttendanceCheckIn(
  userId: string,
  token: string,
  attendanceSchemaName: AttendanceSchema,
): Promise<boolean> {
  try {
    const { data, enabled } =
      (await storedAttendance(attendanceSchemaName)) ??
      (await refreshAttendance(userId, token, attendanceSchemaName));
    // Without a score the account is disabled, and can't check in any more.
    if (!data || attendanceScore(data, sharedNow()) <= 0) return false;
    const isOfToday = (Object.keys(data).at(-1) ?? '') >= checkInDay();
    return isOfToday ? enabled === true : true;
  } catch {
    return false;
  }
}
