import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';

/**
 * Counts down to 0, one a second. Setting the count starts a full second. It stands still while the phone sleeps:
 * `useCountdown` follows the clock.
 */
export function useCountdownSeconds(
  initialSeconds: number,
): [seconds: number, setSeconds: Dispatch<SetStateAction<number>>] {
  const [seconds, setSeconds] = useState(initialSeconds);

  useEffect(() => {
    if (seconds <= 0) return;
    const step = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(step);
  }, [seconds]);

  return [seconds, setSeconds];
}
