import { type PropsWithChildren, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { motion } from '@/config/theme';
import { MovingView } from '@/platform/MovingView';
import type { Motion } from '@/platform/motion';

interface AppearingProps {
  /** In ms. What is often gone again after a moment comes later, so that nothing flashes. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
}

const HIDDEN = { opacity: 0 };

const fadingIn = (delay: number): Motion => ({
  steps: [
    { from: HIDDEN, to: HIDDEN, ms: delay },
    { from: HIDDEN, to: {}, ms: motion.usual },
  ],
});

/** Fades its children in when it is first drawn. Another `key` lets them appear anew. */
export function Appearing({ delay = 0, style, children }: PropsWithChildren<AppearingProps>) {
  const [appearing] = useState(() => fadingIn(delay));
  return (
    <MovingView motion={appearing} style={style}>
      {children}
    </MovingView>
  );
}
