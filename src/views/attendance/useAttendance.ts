import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AttendanceRecord } from '@/api/contract/records';
import { RequestError } from '@/api/http';
import { fetchNotices } from '@/api/notices/fetchNotices';
import { useCheckInDay } from '@/components/useCheckInDay';
import { useCooldown } from '@/components/useCooldown';
import { type Fetched, useFetched } from '@/components/useFetched';
import { useTask } from '@/components/useTask';
import { ATTENDANCE_RELOAD_COOLDOWN } from '@/config/attendanceMarks';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { type AttendanceSchema, mathScore, storedAttendance } from '@/database/storedAttendance';
import { useSchemaNames } from '@/database/useSchemaNames';
import { makeOtpKey } from '@/helpers/keys/hashHelpers';
import { logFailure } from '@/helpers/logFailure';
import { showClockAlert } from '@/helpers/time/clockAlert';
import { fetchDateTimeSync } from '@/helpers/time/clockCheck';
import { useTranslation } from '@/locales/useTranslation';
import { announce } from '@/platform/announce';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { singleDataAction } from '@/store/slices/notice';
import { refreshProfile, storeAccountInfo } from '@/store/user/profile';
import { updateUser } from '@/store/user/storedUser';
import type { StampState } from './AttendanceStamp';
import {
  type Days,
  loadAttendance,
  reloadAttendance,
  scoreOf,
  stampToday,
} from './attendanceRecord';

/** The user's attendance, which is loaded at each visit, and the buttons that change it. */
export function useAttendance() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId = '', token = '', score, class: level } = useAppSelector(({ account }) => account);
  const language = useAppSelector(({ setting }) => setting.language);
  const { ATTENDANCE_SCHEMA, USER_SCHEMA, NOTICE_SCHEMA, TRELPING_SCHEMA_NEW } = useSchemaNames();
  const { busy, start } = useTask();
  const cooldown = useCooldown(STORAGE_KEYS.ATTENDANCE_RELOAD_AT, ATTENDANCE_RELOAD_COOLDOWN);
  const session = { userId, token };
  const navigation = useNavigation();

  /** Rejects if no clock can be asked: then the services can't be asked either. */
  const isClockRight = async (): Promise<boolean> => {
    const clock = await fetchDateTimeSync(STORAGE_KEYS.SERVER_CLOCK_KEY);
    if (!clock) throw new RequestError('No time source has answered');
    // `success` is true when the clock is wrong. The alert closes the app, and a user who has left the page may
    // be filling in a form by now.
    if (clock.success && navigation.isFocused()) showClockAlert();
    return !clock.success;
  };

  const last = useRef<Promise<unknown>>(Promise.resolve());
  /**
   * Requests wait for each other: the late answer to an earlier one could otherwise hide a new stamp. With a
   * wrong clock there is no request and no result.
   */
  const enqueue = <Result>(
    work: (schema: AttendanceSchema) => Promise<Result>,
  ): Promise<Result | undefined> => {
    const result = last.current.then(async () =>
      ATTENDANCE_SCHEMA && (await isClockRight()) ? work(ATTENDANCE_SCHEMA) : undefined,
    );
    last.current = result.catch(() => undefined);
    return result;
  };
  /** For a button. */
  const run = (work: (schema: AttendanceSchema) => Promise<void>) =>
    start(() => enqueue(work).catch((error) => showRequestError(dispatch, error)));

  const keepScore = async (counted: number) => {
    if (counted !== score) await updateUser(dispatch, userId, { score: counted }, USER_SCHEMA);
  };
  const [days, setDays] = useState<Days>();
  const show = async (record: AttendanceRecord) => {
    setDays(record.data);
    await keepScore(scoreOf(record));
  };

  const today = useCheckInDay();
  const load = () =>
    enqueue(async (schema) => {
      const record = await loadAttendance(session, schema);
      await show(record);
      return record;
    });
  const subject = ATTENDANCE_SCHEMA && `${ATTENDANCE_SCHEMA} ${today}`;
  const attendance: Fetched<AttendanceRecord | undefined> = useFetched(subject, load, {
    // Until the stamp is known, the page itself says why it isn't.
    tell: (error) => attendance.answer && showRequestError(dispatch, error),
  });

  const reload = () =>
    run(async (schema) => {
      const record = await reloadAttendance(session, schema);
      attendance.set(record);
      await show(record);
      await cooldown.start();
      await refreshProfile(dispatch, session, TRELPING_SCHEMA_NEW, USER_SCHEMA);
    });

  /** Fetches new notices. The game shows them at the next visit. */
  const lookForNotices = async () => {
    const { hasNotice } = await fetchNotices(NOTICE_SCHEMA, language);
    if (hasNotice) dispatch(singleDataAction(true));
  };

  const checkIn = () =>
    run(async (schema) => {
      const otpKey = await makeOtpKey(userId);
      if (!otpKey) return showMessage(dispatch, 'otp-warning');
      const { record, info } = await stampToday(session, otpKey, schema);
      attendance.set(record);
      setDays(record.data);
      const counted = scoreOf(record);
      // For users who can't see the stamp go into the calendar.
      announce(`${t('Attendance')}: ${t('Success')}. ${t('Attendance_Score')}: ${counted}`);
      const profile = { ...info.profile, score: counted };
      const changed = { ...info, profile };
      await storeAccountInfo(dispatch, userId, changed, TRELPING_SCHEMA_NEW, USER_SCHEMA);
      lookForNotices();
    });

  const showStored = useEffectEvent(async () => {
    const { data } = (await storedAttendance(ATTENDANCE_SCHEMA)) ?? {};
    if (!data) return;
    setDays((shown) => shown ?? data);
    // The days since the last visit count too.
    await keepScore(await mathScore(ATTENDANCE_SCHEMA));
  });
  useEffect(() => {
    if (ATTENDANCE_SCHEMA) {
      showStored().catch((error) => logFailure('reading the stored attendance', error));
    }
  }, [ATTENDANCE_SCHEMA]);

  const stampOfToday = (): StampState => {
    // A disabled account has the class -1.
    if (level === -1 || score === 0) return 'barred';
    // Only the services know whether today is still open.
    if (!attendance.answer) return 'unknown';
    return attendance.answer.enabled ? 'open' : 'done';
  };
  return {
    today,
    score,
    days: days ?? NO_DAYS,
    stamp: stampOfToday(),
    /** Why the stamp is unknown, if the last request has failed. */
    failure: attendance.failure,
    checkIn,
    reload,
    secondsToReload: cooldown.secondsLeft,
    isWaiting: busy,
  };
}

export type Attendance = ReturnType<typeof useAttendance>;

const NO_DAYS: Days = {};
