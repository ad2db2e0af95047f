import { useState } from 'react';
import { CODE_LIFE_MS } from '@/api/contract/signInRoutes';
import { useInterval } from './useInterval';

/**
 * The seconds until a code that was sent just now expires. They follow the clock, since timers stop
 * while the app is in the background.
 */
export function useCodeCountdown(lifeMs = CODE_LIFE_MS): number {
  const [start] = useState(Date.now);
  const [now, setNow] = useState(start);
  const seconds = Math.max(Math.ceil((start + lifeMs - now) / 1000), 0);
  useInterval(() => setNow(Date.now()), seconds > 0 ? 1000 : null);
  return seconds;
}

const twoDigits = (count: number) => String(count).padStart(2, '0');

export const formatCountdown = (seconds: number): { m: string; s: string } => ({
  m: twoDigits(Math.floor(seconds / 60)),
  s: twoDigits(seconds % 60),
});
