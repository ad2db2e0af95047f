import { createContext, useContext } from 'react';
import { View } from 'react-native';
import type { DirectionViewProps } from './DirectionView';

/** Windows stand beside the app in the page, so they must be told the direction. */
const Direction = createContext<'ltr' | 'rtl'>('ltr');

/** Lays out all that it holds from left to right or from right to left. */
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
