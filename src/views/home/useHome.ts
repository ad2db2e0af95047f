import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Dimensions } from 'react-native';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useVisits } from '@/components/useVisits';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { useSchemaNames } from '@/database';
import { needsAttendanceCheckIn } from '@/helpers/attendanceChecks';
import { logFailure } from '@/helpers/logFailure';
import { getItem } from '@/helpers/storageService';
import { useFrontWindow } from '@/platform/openWindows';
import { releaseNumber } from '@/platform/systemVersion';
import { useBackKey } from '@/platform/useBackKey';
import { dateKey } from '@/rules/dates';
import { useAppDispatch, useAppSelector } from '@/store';
import { kycActions } from '@/store/slices/kyc';
import { isKycSwitchedOff } from '@/store/slices/setting';
import { ensureSettings, refreshClass } from './bookkeeping';
import { IsDrawerOpen } from './drawer/IsDrawerOpen';
import { type HomeWidget, homeWidget } from './homeWidget';

/** On small windows and old phones the coach mark would cover what it points to. */
const FITS_COACH_MARK = Dimensions.get('window').height >= 500 && releaseNumber() >= 7;

function useBookkeeping(): void {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.account);
  const schemas = useSchemaNames();
  const begin = useEffectEvent((names: typeof schemas) => {
    ensureSettings(dispatch, user, names);
    if (names.isNonKycUser) return;
    refreshClass(dispatch, user, names);
    dispatch(kycActions.deleteStateKyc());
  });
  useEffect(() => {
    // Until the kind of user is known, there are no tables to write to.
    if (schemas.isNonKycUser !== undefined) begin(schemas);
  }, [schemas]);
}

function useHomeWidget(): HomeWidget | undefined {
  const user = useAppSelector((state) => state.account);
  const isOff = useAppSelector(({ setting }) => isKycSwitchedOff(setting));
  const [widget, setWidget] = useState<HomeWidget>();
  useEffect(() => {
    if (user.isNonKycUser) return;
    let isCurrent = true;
    getItem(STORAGE_KEYS.HOME_WIDGET_COUNT).then(
      (stored) => {
        const jewelsWanted = Number.parseInt(stored ?? '', 10);
        if (isCurrent) setWidget(homeWidget(user, { now: Date.now(), jewelsWanted, isOff }));
      },
      (error) => logFailure('choosing the widget of the home page', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [user, isOff]);
  return widget;
}

/**
 * The user and the day of the last reminder, since one a day is enough. The page can't remember it: it is
 * unmounted whenever the user goes back to the game.
 */
let lastReminder: string | undefined;

/** The day whose check-in the user is reminded of, if it is still due. */
function useCheckInDue(): string | undefined {
  const { userId = '', token = '' } = useAppSelector((state) => state.account);
  const { ATTENDANCE_SCHEMA, isNonKycUser } = useSchemaNames();
  const isFocused = useIsFocused();
  const isWindowOpen = useFrontWindow() !== undefined;
  const isCovered = useContext(IsDrawerOpen) || isWindowOpen;
  const [today, setToday] = useState(() => dateKey(Date.now()));
  useVisits(() => setToday(dateKey(Date.now())));
  const [reminder, setReminder] = useState<{ day: string; isShown: boolean }>();
  // It would lie over the drawer, or over the offer to back up the key file, so it waits.
  if (reminder && !reminder.isShown && !isCovered) setReminder({ ...reminder, isShown: true });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new day has a check-in of its own.
  useEffect(() => {
    if (!isFocused || !FITS_COACH_MARK || !ATTENDANCE_SCHEMA || isNonKycUser) return;
    let isCurrent = true;
    needsAttendanceCheckIn(userId, token, ATTENDANCE_SCHEMA).then((isDue) => {
      if (!isCurrent) return;
      const day = dateKey(Date.now());
      const isNew = isDue && lastReminder !== `${userId} ${day}`;
      const fresh = isNew ? { day, isShown: false } : undefined;
      setReminder((last) => (isDue && last?.day === day ? last : fresh));
    });
    return () => {
      isCurrent = false;
      // The user may check in before the next visit.
      setReminder((last) => (last?.isShown ? last : undefined));
    };
  }, [userId, token, ATTENDANCE_SCHEMA, isNonKycUser, isFocused, today]);

  const shownOn = reminder?.isShown ? reminder.day : undefined;
  useEffect(() => {
    if (shownOn) lastReminder = `${userId} ${shownOn}`;
  }, [userId, shownOn]);
  return shownOn;
}

/** What the home page shows, besides the first work for a signed-in user. */
export function useHome() {
  // The home page is where every way back ends.
  useBackKey(() => true);
  useHideToastOnLeave();
  useBookkeeping();
  return {
    isNonKycUser: useAppSelector(({ account }) => account.isNonKycUser === true),
    isBusy: useAppSelector(({ kyc }) => kyc.loadingKyc === true),
    widget: useHomeWidget(),
    checkInDue: useCheckInDue(),
  };
}
