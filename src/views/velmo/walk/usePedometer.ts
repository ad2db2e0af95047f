import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { nonNegative } from '@/helpers/steps/safeNumbers';
import { NO_READING } from '@/helpers/steps/stepStore';
import { stepCounter } from '@/platform/stepCounter';

/** Whether anything counts steps here. So far no phone has a module for it. */
export function usePedometerAvailable(): boolean {
  const [isAvailable] = useState(stepCounter.isConnected);
  return isAvailable;
}

/**
 * The steps of the day as the phone counts them, and whether it has given a reading yet. `onFirst`
 * gets the first reading.
 */
export function usePedometerSince(
  isAllowed: boolean,
  onFirst: (steps: number) => void,
): [steps: number, hasReading: boolean] {
  const [steps, setSteps] = useState(NO_READING);
  const hasReading = useRef(false);
  const begin = useEffectEvent(onFirst);

  useEffect(() => {
    if (!isAllowed) return;
    stepCounter.startPedometerUpdatesFromDate(new Date().setHours(0, 0, 0, 0), (event) => {
      const counted = nonNegative(event?.numberOfSteps);
      if (!hasReading.current) {
        hasReading.current = true;
        begin(counted);
      }
      setSteps(counted);
    });
    return stepCounter.stopPedometerUpdates;
  }, [isAllowed]);

  return [steps, hasReading.current];
}
