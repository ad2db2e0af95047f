import { useEffect, useEffectEvent } from 'react';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';
import { useCountdownSeconds } from './useCountdownSeconds';

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Lets a button rest for a while after a press, also in the next run of the app: the time of the press
 * is kept under `stampKey`.
 */
export function useRest(stampKey: string, length: number) {
  const [secondsLeft, setSecondsLeft] = useCountdownSeconds(0);

  const restore = useEffectEvent((stamp: string | null) => {
    const left = Number(stamp) + length - nowInSeconds();
    // A stamp from the future was made with a wrong clock.
    if (left > 0) setSecondsLeft(Math.min(left, length));
  });
  useEffect(() => {
    keyValueStore
      .get(stampKey)
      .then(restore, (error) => logFailure('reading the last press', error));
  }, [stampKey]);

  return {
    secondsLeft,
    begin: () => {
      setSecondsLeft(length);
      return keyValueStore.set(stampKey, String(nowInSeconds()));
    },
    /** Lets the button be pressed again at once. */
    end: () => {
      setSecondsLeft(0);
      return keyValueStore.remove(stampKey);
    },
  };
}
