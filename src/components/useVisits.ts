import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { OTP_WINDOW_START, REACHABILITY_HOST } from '@/config/appConfig';
import { resolveHost } from '@/helpers/hostLookup';
import { logFailure } from '@/helpers/logFailure';
import { DAY_MS, startOfDay } from '@/rules/dates';

/**
 * Calls back when the page opens, when the user comes back to it from another app, and when the next
 * check-in becomes possible while the page is open.
 */
export function useVisits(callback: () => void): void {
  const isFocused = useIsFocused();
  const visit = useEffectEvent(callback);
  // A phone that wakes up has no network for a moment, and the check of its clock would close the app.
  const visitOnline = useEffectEvent(() =>
    resolveHost(REACHABILITY_HOST).then(visit, (error) => logFailure('waking up', error)),
  );
  useEffect(() => {
    if (!isFocused) return;
    visit();
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') visitOnline();
    });
    let timer: ReturnType<typeof setTimeout>;
    const awaitNextDay = () => {
      const now = Date.now();
      const nextDay = () => {
        visitOnline();
        awaitNextDay();
      };
      timer = setTimeout(nextDay, startOfDay(now) + DAY_MS + OTP_WINDOW_START - now);
    };
    awaitNextDay();
    return () => {
      listener.remove();
      clearTimeout(timer);
    };
  }, [isFocused]);
}
