import { View, type ViewProps } from 'react-native';

export interface DirectionViewProps extends ViewProps {
  direction: 'ltr' | 'rtl';
}

/** Lays out all that it holds in this direction, whatever the direction around it. */
export function DirectionView({ direction, style, ...view }: DirectionViewProps) {
  return <View {...view} style={[{ direction }, style]} />;
}
