import { useEffect, useState } from 'react';

const SECOND = 1000;

/**
 * Counts seconds down to 0, whenever a count is set. It follows the clock, since timers stop while the
 * phone sleeps.
 */
export function useCountdown(initialSeconds: number) {
  const [seconds, setSeconds] = useState(initialSeconds);
  const isOver = seconds === 0;

  useEffect(() => {
    if (isOver) return;
    let countedTo = Date.now();
    const ticker = setInterval(() => {
      const passed = Math.round((Date.now() - countedTo) / SECOND);
      countedTo += passed * SECOND;
      // When the clock is set back, no time is added.
      setSeconds((left) => Math.max(left - Math.max(passed, 0), 0));
    }, SECOND);
    return () => clearInterval(ticker);
  }, [isOver]);

  return [seconds, setSeconds] as const;
}

const twoDigits = (count: number) => String(count).padStart(2, '0');

export const formatCountdown = (seconds: number): { m: string; s: string } => ({
  m: twoDigits(Math.floor(seconds / 60)),
  s: twoDigits(seconds % 60),
});
