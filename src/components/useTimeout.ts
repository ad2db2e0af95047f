import { useEffect, useEffectEvent } from 'react';

/** Calls back once, so many ms after the delay was given; null, or leaving the screen, calls it off. */
export function useTimeout(callback: () => void, delayMs: number | null): void {
  const act = useEffectEvent(callback);

  useEffect(() => {
    if (delayMs === null) return;
    const timer = setTimeout(() => act(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
}
