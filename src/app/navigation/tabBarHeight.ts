import { isIos } from '@/platform/platformName';

/** The height of the main tab bar, without what the phone's own buttons take below it. */
export const TAB_BAR_HEIGHT = isIos() ? 80 : 55;
