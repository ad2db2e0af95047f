import { useLayoutEffect, useRef, useState } from 'react';
import { useVisibleInterval } from './useVisibleInterval';

const SECOND = 1000;

/**
 * Counts seconds down to 0, whenever a count is set. It follows the clock, since timers stop while the
 * phone sleeps, and this one also while another screen is open.
 */
export function useCountdown(initialSeconds: number) {
  const [seconds, setSeconds] = useState(initialSeconds);
  const countedTo = useRef(0);
  const isOver = seconds === 0;

  useLayoutEffect(() => {
    if (!isOver) countedTo.current = Date.now();
  }, [isOver]);
  useVisibleInterval(
    () => {
      const passed = Math.round((Date.now() - countedTo.current) / SECOND);
      countedTo.current += passed * SECOND;
      // When the clock is set back, no time is added.
      setSeconds((left) => Math.max(left - Math.max(passed, 0), 0));
    },
    isOver ? null : SECOND,
  );

  return [seconds, setSeconds] as const;
}

const twoDigits = (count: number) => String(count).padStart(2, '0');

export const formatCountdown = (seconds: number): { m: string; s: string } => ({
  m: twoDigits(Math.floor(seconds / 60)),
  s: twoDigits(seconds % 60),
});
