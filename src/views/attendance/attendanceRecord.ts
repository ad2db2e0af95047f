import { attendanceApi } from '@/api/attendanceApi';
import { noteCheckIn, refreshAttendance } from '@/api/attendanceChecks';
import type { AccountInfo } from '@/api/contract/accountRoutes';
import type { AttendanceDay, AttendanceRecord } from '@/api/contract/records';
import type { SessionFields } from '@/api/contract/session';
import { answerOf } from '@/api/failures';
import { ATTENDANCE_COLOR_B } from '@/config/attendanceMarks';
import {
  type AttendanceSchema,
  storeAttendance,
  storedAttendance,
} from '@/database/storedAttendance';
import { logFailure } from '@/helpers/logFailure';
import { attendanceScore } from '@/rules/attendanceScore';
import { getDates } from '@/rules/dates';

/** The user's attendance. Its days are in the order of time, and the last one is always today. */

export type Days = AttendanceRecord['data'];

const MISSED: AttendanceDay = { selected: true, selectedColor: ATTENDANCE_COLOR_B };
const OPEN: AttendanceDay = { marked: true };

/** Adds the days up to today. Those before it without a stamp are missed. */
export function daysUntil(today: string, known: Days): Days {
  const first = Object.keys(known).find((date) => known[date]?.selected) ?? today;
  return Object.fromEntries(
    getDates(first, today).map((date) => {
      const day = known[date];
      if (day?.selected) return [date, day];
      return [date, date === today ? OPEN : MISSED];
    }),
  );
}

const lastDay = ({ data = {} }: Partial<AttendanceRecord>) => Object.keys(data).at(-1);

/** The score as the service computes it on the same day. */
export const scoreOf = (record: AttendanceRecord): number =>
  attendanceScore(record.data, Date.parse(lastDay(record) ?? ''));

function upToDate(today: string, record: Partial<AttendanceRecord>): AttendanceRecord {
  const { data = {}, enabled = true } = record;
  const isOfToday = lastDay(record) === today;
  return { success: true, data: daysUntil(today, data), enabled: isOfToday ? enabled : true };
}

async function keep(
  { userId }: SessionFields,
  schema: AttendanceSchema,
  record: AttendanceRecord,
): Promise<AttendanceRecord> {
  await storeAttendance(userId, schema, record);
  return record;
}

/** Fetches the attendance from the service, whatever the phone has stored. */
export async function reloadAttendance(
  session: SessionFields,
  schema: AttendanceSchema,
  today?: string,
): Promise<AttendanceRecord> {
  const record = await refreshAttendance(session.userId, session.token, schema);
  return keep(session, schema, upToDate(today ?? (await attendanceApi.today()), record));
}

/**
 * Gives the stored attendance. The first time on each day it comes from the service, which also knows
 * the check-ins on other phones and those whose answer got lost.
 */
export async function loadAttendance(
  session: SessionFields,
  schema: AttendanceSchema,
): Promise<AttendanceRecord> {
  const today = await attendanceApi.today();
  const stored = await storedAttendance(schema);
  if (stored && lastDay(stored) === today) {
    const record = upToDate(today, stored);
    // A score that has run out may begin anew within the day: the identity verification brings that.
    if (scoreOf(record) > 0) return record;
  }
  try {
    return await reloadAttendance(session, schema, today);
  } catch (error) {
    if (!stored || answerOf(error)) throw error;
    logFailure('fetching the attendance of a new day', error);
    // It isn't stored, so the next visit asks again.
    return upToDate(today, stored);
  }
}

/** Checks in today. Gives the new attendance, and what else of the user has changed. */
export async function stampToday(
  session: SessionFields,
  otpKey: string,
  schema: AttendanceSchema,
): Promise<{ record: AttendanceRecord; info: AccountInfo }> {
  const { days, ...info } = await attendanceApi.checkIn(session, otpKey);
  noteCheckIn();
  const [today] = Object.keys(days);
  if (!today) throw new Error('The service has stamped no day');
  const stored = await storedAttendance(schema);
  const data = daysUntil(today, { ...stored?.data, ...days });
  const stamped = () => keep(session, schema, { success: true, data, enabled: false });
  if (stored && lastDay(stored) === today) return { record: await stamped(), info };
  // The phone could not ask about the last days, and would count them all as missed until tomorrow.
  const record = await reloadAttendance(session, schema, today).catch(stamped);
  return { record, info };
}
