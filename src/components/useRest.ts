import { useEffect } from 'react';
import { keyValueStore } from '@/helpers/keyValueStore';
import { logFailure } from '@/helpers/logFailure';
import { useCountdown } from './useCountdown';

/** A press counts also when a full phone can't keep its time: the button then rests in this run only. */
const notKept = (error: unknown) => logFailure('keeping the time of a press', error);

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Lets a button rest for a while after a press, also in the next run of the app: the time of the press
 * is kept under `stampKey`.
 */
export function useRest(stampKey: string, length: number) {
  const [secondsLeft, setSecondsLeft] = useCountdown(0);

  useEffect(() => {
    keyValueStore.get(stampKey).then(
      (stamp) => {
        // A stamp from the future was made with a wrong clock.
        const passed = Math.max(nowInSeconds() - Number(stamp), 0);
        setSecondsLeft(Math.max(length - passed, 0));
      },
      (error) => logFailure('reading the last press', error),
    );
  }, [stampKey, length, setSecondsLeft]);

  return {
    secondsLeft,
    begin: () => {
      setSecondsLeft(length);
      return keyValueStore.set(stampKey, String(nowInSeconds())).catch(notKept);
    },
    /** Lets the button be pressed again at once. */
    end: () => {
      setSecondsLeft(0);
      return keyValueStore.remove(stampKey).catch(notKept);
    },
  };
}
