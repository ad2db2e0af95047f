import { View } from 'react-native';
import type { DirectionViewProps } from './DirectionView';

/** Lays out all that it holds in this direction, whatever the direction around it. */
export function DirectionView({ direction, ...view }: DirectionViewProps) {
  const mark = { dir: direction };
  return <View {...view} {...mark} />;
}
