import { useEffect } from 'react';
import { logFailure } from '@/helpers/logFailure';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { useCountdown } from './useCountdown';

/** A press works even if a full phone can't store its time. The cooldown then ends with the app. */
const logUnstored = (error: unknown) => logFailure('storing the time of a press', error);

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Disables a button for some seconds after a press, also after a restart of the app: the time of the press
 * is stored under `stampKey`.
 */
export function useCooldown(stampKey: string, seconds: number) {
  const [secondsLeft, setSecondsLeft] = useCountdown(0);

  useEffect(() => {
    keyValueStore.get(stampKey).then(
      (stamp) => {
        // A stamp from the future was made with a wrong clock.
        const passed = Math.max(nowInSeconds() - Number(stamp), 0);
        setSecondsLeft(Math.max(seconds - passed, 0));
      },
      (error) => logFailure('reading the last press', error),
    );
  }, [stampKey, seconds, setSecondsLeft]);

  return {
    secondsLeft,
    start: () => {
      setSecondsLeft(seconds);
      return keyValueStore.set(stampKey, String(nowInSeconds())).catch(logUnstored);
    },
    /** Enables the button again at once. */
    reset: () => {
      setSecondsLeft(0);
      return keyValueStore.remove(stampKey).catch(logUnstored);
    },
  };
}
