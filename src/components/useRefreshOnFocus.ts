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
export function useRefreshOnFocus(callback: () => void): void {
  const isFocused = useIsFocused();
  const refresh = useEffectEvent(callback);
  // A phone that wakes up has no network for a moment, and the check of its clock would close the app.
  const refreshOnline = useEffectEvent(() =>
    resolveHost(REACHABILITY_HOST).then(refresh, (error) => logFailure('waking up', error)),
  );
  useEffect(() => {
    if (!isFocused) return;
    refresh();
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') refreshOnline();
    });
    let timer: ReturnType<typeof setTimeout>;
    const scheduleNextDay = () => {
      const now = Date.now();
      const nextDay = () => {
        refreshOnline();
        scheduleNextDay();
      };
      timer = setTimeout(nextDay, startOfDay(now) + DAY_MS + OTP_WINDOW_START - now);
    };
    scheduleNextDay();
    return () => {
      listener.remove();
      clearTimeout(timer);
    };
  }, [isFocused]);
}
