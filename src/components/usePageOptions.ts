import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useReducedMotion } from '@/platform/reducedMotion';

/**
 * The `screenOptions` of every stack: the pages have headers of their own. For users who want less motion they fade
 * in. Phones would move them all the same.
 */
export const usePageOptions = (): NativeStackNavigationOptions => ({
  headerShown: false,
  animation: useReducedMotion() ? 'fade' : 'default',
});
