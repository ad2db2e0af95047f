import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AttendanceRecord } from '@/api/contract/records';
import { fetchNotices } from '@/api/notices/fetchNotices';
import { useCooldown } from '@/components/useCooldown';
import { useRefreshOnFocus } from '@/components/useRefreshOnFocus';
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
  const [record, setRecord] = useState<AttendanceRecord>();
  const { busy, start } = useTask();
  const cooldown = useCooldown(STORAGE_KEYS.ATTENDANCE_RELOAD_AT, ATTENDANCE_RELOAD_COOLDOWN);
  const session = { userId, token };
  const navigation = useNavigation();

  const isClockRight = async (): Promise<boolean> => {
    // `success` is true when the clock is wrong.
    const isWrong = (await fetchDateTimeSync(STORAGE_KEYS.SERVER_CLOCK_KEY))?.success;
    // The alert closes the app, and a user who has left the page may be filling in a form by now.
    if (isWrong && navigation.isFocused()) showClockAlert();
    return !isWrong;
  };

  const last = useRef(Promise.resolve());
  /** Requests wait for each other: the late answer to an earlier one could otherwise hide a new stamp. */
  const enqueue = (work: (schema: AttendanceSchema) => Promise<void>): Promise<void> => {
    last.current = last.current
      .then(async () => {
        if (ATTENDANCE_SCHEMA && (await isClockRight())) await work(ATTENDANCE_SCHEMA);
      })
      .catch((error: unknown) => showRequestError(dispatch, error));
    return last.current;
  };

  const keepScore = async (counted: number) => {
    if (counted !== score) await updateUser(dispatch, userId, { score: counted }, USER_SCHEMA);
  };
  const show = async (loaded: AttendanceRecord) => {
    setRecord(loaded);
    await keepScore(scoreOf(loaded));
  };

  const load = () => enqueue(async (schema) => show(await loadAttendance(session, schema)));

  const reload = () =>
    enqueue(async (schema) => {
      await show(await reloadAttendance(session, schema));
      await cooldown.start();
      await refreshProfile(dispatch, session, TRELPING_SCHEMA_NEW, USER_SCHEMA);
    });

  /** Fetches new notices. The game shows them at the next visit. */
  const lookForNotices = async () => {
    const { hasNotice } = await fetchNotices(NOTICE_SCHEMA, language);
    if (hasNotice) dispatch(singleDataAction(true));
  };

  const checkIn = () =>
    enqueue(async (schema) => {
      const otpKey = await makeOtpKey(userId);
      if (!otpKey) return showMessage(dispatch, 'otp-warning');
      const { record: stamped, info } = await stampToday(session, otpKey, schema);
      setRecord(stamped);
      const counted = scoreOf(stamped);
      // For users who can't see the stamp go into the calendar.
      announce(`${t('Attendance')}: ${t('Success')}. ${t('Attendance_Score')}: ${counted}`);
      const profile = { ...info.profile, score: counted };
      const changed = { ...info, profile };
      await storeAccountInfo(dispatch, userId, changed, TRELPING_SCHEMA_NEW, USER_SCHEMA);
      lookForNotices();
    });

  const showStored = useEffectEvent(async () => {
    const { data } = (await storedAttendance(ATTENDANCE_SCHEMA)) ?? {};
    // Whether today is still open shows only once the services have told the date.
    if (!data) return;
    setRecord((shown) => shown ?? { success: true, data, enabled: false });
    // The days since the last visit count too.
    await keepScore(await mathScore(ATTENDANCE_SCHEMA));
  });
  useEffect(() => {
    if (ATTENDANCE_SCHEMA) {
      showStored().catch((error) => logFailure('reading the stored attendance', error));
    }
  }, [ATTENDANCE_SCHEMA]);

  useRefreshOnFocus(load);

  // A disabled account has the class -1.
  const isBarred = level === -1 || score === 0;
  return {
    score,
    days: record?.data ?? NO_DAYS,
    stamp: isBarred ? 'barred' : record?.enabled ? 'open' : 'done',
    checkIn: () => start(checkIn),
    reload: () => start(reload),
    secondsToReload: cooldown.secondsLeft,
    isWaiting: busy,
  } as const;
}

export type Attendance = ReturnType<typeof useAttendance>;

const NO_DAYS: Days = {};
