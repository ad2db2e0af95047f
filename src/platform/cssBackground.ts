import type { ViewStyle } from 'react-native';

/** A style that paints CSS gradients, the first one on top. */
export const cssBackground = (gradients: readonly string[]): ViewStyle => ({
  experimental_backgroundImage: gradients.join(', '),
});
