import { useEffectEvent, useLayoutEffect } from 'react';
import { useInterval } from './useInterval';
import { useIsVisible } from './useIsVisible';

/**
 * For what only draws: calls back at this interval while the user sees the screen, and at once when they
 * come back to it. `null` pauses.
 */
export function useVisibleInterval(callback: () => void, delayMs: number | null): void {
  const isRunning = useIsVisible() && delayMs !== null;
  const draw = useEffectEvent(callback);
  // Before the screen is painted, so that no outdated figure flashes up.
  useLayoutEffect(() => {
    if (isRunning) draw();
  }, [isRunning]);
  useInterval(callback, isRunning ? delayMs : null);
}
