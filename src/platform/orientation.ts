import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Keeps the app upright, on devices that allow it. */
export function lockOrientation(): void {
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);
}
