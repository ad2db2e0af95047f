import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { needsAttendanceCheckIn } from '@/api/attendanceChecks';
import { useCheckInDay } from '@/components/useCheckInDay';
import { useSchemaNames } from '@/database';
import { useTurn } from '@/platform/openWindows';
import { releaseNumber } from '@/platform/systemVersion';
import { useSession } from '@/store/useSession';
import { IsDrawerOpen } from './drawer/IsDrawerOpen';

/**
 * The user and the day of the last reminder, since one a day is enough. The page can't remember it: it is
 * unmounted whenever the user goes back to the game.
 */
let lastReminder: string | undefined;

/** The day whose check-in the user is reminded of, if it is still due. */
export function useCheckInReminder(): string | undefined {
  const { userId, token } = useSession();
  const { ATTENDANCE_SCHEMA, isNonKycUser } = useSchemaNames();
  const isFocused = useIsFocused();
  // On small windows and old phones the coach mark would cover what it points to.
  const fitsCoachMark = useWindowDimensions().height >= 500 && releaseNumber() >= 7;
  const isDrawerOpen = useContext(IsDrawerOpen);
  const today = useCheckInDay();
  const [reminder, setReminder] = useState<{ day: string; isShown: boolean }>();
  // It would lie over the drawer, which is no window of its own.
  const hasTurn = useTurn(reminder?.isShown === false && !isDrawerOpen);
  if (reminder && hasTurn) setReminder({ ...reminder, isShown: true });

  useEffect(() => {
    if (!isFocused || !fitsCoachMark || !ATTENDANCE_SCHEMA || isNonKycUser) return;
    let isCurrent = true;
    needsAttendanceCheckIn(userId, token, ATTENDANCE_SCHEMA).then((isDue) => {
      if (!isCurrent) return;
      const wasReminded = lastReminder === `${userId} ${today}`;
      setReminder((last) => {
        if (!isDue) return undefined;
        if (last?.day === today) return last;
        return wasReminded ? undefined : { day: today, isShown: false };
      });
    });
    return () => {
      isCurrent = false;
      // The user may check in before the next visit.
      setReminder((last) => (last?.isShown ? last : undefined));
    };
  }, [userId, token, ATTENDANCE_SCHEMA, isNonKycUser, isFocused, fitsCoachMark, today]);

  const shownOn = reminder?.isShown ? reminder.day : undefined;
  useEffect(() => {
    if (shownOn) lastReminder = `${userId} ${shownOn}`;
  }, [userId, shownOn]);
  return shownOn;
}
