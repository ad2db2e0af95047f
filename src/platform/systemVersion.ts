import { Platform } from 'react-native';

/** Android's API level. */
export const apiLevel = (): number => Number(Platform.Version);

/** The first number of the system's release, such as 14. */
export const releaseNumber = (): number =>
  Platform.OS === 'android' ? Number.parseInt(Platform.constants.Release, 10) : apiLevel();
