import { Platform } from 'react-native';

export type PlatformName = 'android' | 'ios';

/** The browser stands in for an Android phone everywhere. */
export const platformName = (): PlatformName => (Platform.OS === 'ios' ? 'ios' : 'android');

export const isAndroid = (): boolean => platformName() === 'android';
export const isIos = (): boolean => platformName() === 'ios';

/** Only here the app asks at start whether a newer version must be installed. */
export const checksVersionAtStart = isAndroid;

/** Only here a change of the window's size is reported as a change of orientation. */
export const reportsOrientation = isAndroid;
