import { createContext, useContext } from 'react';
import { View } from 'react-native';
import type { DirectionViewProps } from './DirectionView';

/** In the page a window is not inside the app's element, so it doesn't inherit the direction. */
const Direction = createContext<'ltr' | 'rtl'>('ltr');

/** Lays out its children from left to right or from right to left. */
export function DirectionView({ direction, ...view }: DirectionViewProps) {
  const around = useContext(Direction);
  const dir = direction ?? around;
  const mark = { dir };
  return (
    <Direction value={dir}>
      <View {...view} {...mark} />
    </Direction>
  );
}
