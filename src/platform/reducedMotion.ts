import { useMemo, useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { type Motion, stillMotion } from './motion';

let isReduced = false;
const listeners = new Set<() => void>();

async function read() {
  isReduced = await AccessibilityInfo.isReduceMotionEnabled();
  for (const tell of listeners) tell();
}
// Where it can't be read, everything moves as usual.
const readIfPossible = () => read().catch(() => undefined);
readIfPossible();
// What the event brings isn't the same on phones and in browsers.
AccessibilityInfo.addEventListener('reduceMotionChanged', readIfPossible);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Whether the user has told the phone or the browser to move less. Scenes then keep still. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);

/** The motion as the user wants it. */
export function useAllowedMotion(motion: Motion | undefined): Motion | undefined {
  const isStill = useReducedMotion();
  return useMemo(() => (motion && isStill ? stillMotion(motion) : motion), [motion, isStill]);
}
