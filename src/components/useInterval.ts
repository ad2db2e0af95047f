import { useEffect, useEffectEvent } from 'react';

/** Calls back every so many ms while the screen shows; null rests. A new callback keeps the beat. */
export function useInterval(callback: () => void, delayMs: number | null): void {
  const tick = useEffectEvent(callback);

  useEffect(() => {
    if (delayMs === null) return;
    const ticker = setInterval(() => tick(), delayMs);
    return () => clearInterval(ticker);
  }, [delayMs]);
}
