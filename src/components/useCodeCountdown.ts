import { useState } from 'react';
import { CODE_LIFE_MS } from '@/api/contract/signInRoutes';
import { useInterval } from './useInterval';

/** The whole seconds that a code mailed just now has left; the clock counts on while the app sleeps. */
export function useCodeCountdown(): number {
  const [start] = useState(Date.now);
  const [now, setNow] = useState(start);
  const seconds = Math.max(Math.ceil((start + CODE_LIFE_MS - now) / 1000), 0);
  useInterval(() => setNow(Date.now()), seconds > 0 ? 1000 : null);
  return seconds;
}

const twoDigits = (count: number) => String(count).padStart(2, '0');

export const formatCountdown = (seconds: number): { m: string; s: string } => ({
  m: twoDigits(Math.floor(seconds / 60)),
  s: twoDigits(seconds % 60),
});
