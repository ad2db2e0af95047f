import { useEffect, useEffectEvent } from 'react';

/** Calls back at this interval until the screen is left; `null` pauses. */
export function useInterval(callback: () => void, delayMs: number | null): void {
  const tick = useEffectEvent(callback);

  useEffect(() => {
    if (delayMs === null) return;
    const ticker = setInterval(() => tick(), delayMs);
    return () => clearInterval(ticker);
  }, [delayMs]);
}
