/*
 * Fetches a user's attendance, stores it as the single row with `id` 1, and computes the score
 * from what is stored. A failure at any awaited step is logged and becomes undefined.
 */
import { accepted } from '@/api/http';
import { userTokenApi } from '@/api/userTokenApi';
import { realmUpsert } from '@/database/realmStore';
import { logFailure } from './logFailure';
import { type AttendanceSchema, mathScore } from './storedAttendance';

/** Fetches and stores the user's attendance. Gives its score, or undefined if anything fails. */
export async function fetchAttendanceScore(
  userId: string,
  token: string,
  attendanceSchemaName: AttendanceSchema,
): Promise<number | undefined> {
  try {
    const attendance = accepted(await userTokenApi.fetchAttendanceRecord(userId, token));
    const data = JSON.stringify(attendance);
    await realmUpsert(attendanceSchemaName, { id: 1, data }, 'attendance');
    // The result is never negative: a score of -4 gives 0.
    return Math.max(await mathScore(attendanceSchemaName), 0);
  } catch (error) {
    logFailure('fetching the attendance score', error);
    return undefined;
  }
}
