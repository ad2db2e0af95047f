import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Keeps the app upright. A device that refuses turns as it likes. */
export function lockOrientation(): void {
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);
}
