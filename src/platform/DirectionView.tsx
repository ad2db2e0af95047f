import { View, type ViewProps } from 'react-native';

export interface DirectionViewProps extends ViewProps {
  /** Without it the direction is that of the views around. */
  direction?: 'ltr' | 'rtl';
}

/** Lays out all that it holds from left to right or from right to left. */
export function DirectionView({ direction, style, ...view }: DirectionViewProps) {
  return <View {...view} style={[{ direction }, style]} />;
}
