import { View, type ViewProps } from 'react-native';

export interface DirectionViewProps extends ViewProps {
  /** When it is not given, the direction is that of the surrounding views. */
  direction?: 'ltr' | 'rtl';
}

/** Lays out its children from left to right or from right to left. */
export function DirectionView({ direction, style, ...view }: DirectionViewProps) {
  return <View {...view} style={[{ direction }, style]} />;
}
