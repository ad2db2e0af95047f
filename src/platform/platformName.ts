import { Platform } from 'react-native';

type PlatformName = 'android' | 'ios';

/** The browser counts as an Android phone. */
export const platformName = (): PlatformName => (Platform.OS === 'ios' ? 'ios' : 'android');

export const isAndroid = (): boolean => platformName() === 'android';
export const isIos = (): boolean => platformName() === 'ios';

/** Whether the app asks at each start if a newer version must be installed. */
export const checksVersionAtStart = isAndroid;

/** Whether the store follows the window's orientation. */
export const reportsOrientation = isAndroid;
