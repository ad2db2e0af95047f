import { useEffect, useEffectEvent } from 'react';

/** Calls back once after the delay. `null` cancels the call, and so does leaving the screen. */
export function useTimeout(callback: () => void, delayMs: number | null): void {
  const act = useEffectEvent(callback);

  useEffect(() => {
    if (delayMs === null) return;
    const timer = setTimeout(() => act(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
}
