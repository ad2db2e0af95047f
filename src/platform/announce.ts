import { AccessibilityInfo } from 'react-native';

/**
 * Has a screen reader say what has just appeared. Android tells changes inside of a view with an
 * `accessibilityLiveRegion`, but not a view that appears with its text.
 */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
