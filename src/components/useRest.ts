import { useEffect, useState } from 'react';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';
import { useInterval } from './useInterval';

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Lets a button rest for a while after a press, also in the next run of the app: the time of the press
 * is kept under `stampKey`.
 */
export function useRest(stampKey: string, length: number) {
  const [pressed, setPressed] = useState(0);
  const [now, setNow] = useState(nowInSeconds);
  const secondsLeft = Math.max(pressed + length - now, 0);
  // Each tick reads the clock, because there are no ticks while the phone sleeps.
  useInterval(() => setNow(nowInSeconds()), secondsLeft > 0 ? 1000 : null);

  useEffect(() => {
    keyValueStore.get(stampKey).then(
      (stamp) => {
        const present = nowInSeconds();
        setNow(present);
        // A stamp from the future was made with a wrong clock.
        setPressed(Math.min(Number(stamp), present));
      },
      (error) => logFailure('reading the last press', error),
    );
  }, [stampKey]);

  return {
    secondsLeft,
    begin: () => {
      const present = nowInSeconds();
      setNow(present);
      setPressed(present);
      return keyValueStore.set(stampKey, String(present));
    },
    /** Lets the button be pressed again at once. */
    end: () => {
      setPressed(0);
      return keyValueStore.remove(stampKey);
    },
  };
}
