import { type PropsWithChildren, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { motion } from '@/config/theme';
import { AnimatedView } from '@/platform/AnimatedView';
import type { Motion } from '@/platform/motion';

interface FadeInProps {
  /** In ms. With it, content that is often gone after a moment doesn't flash. */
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

/** Fades its children in when it is first drawn, and again with another `key`. */
export function FadeIn({ delay = 0, style, children }: PropsWithChildren<FadeInProps>) {
  const [appearing] = useState(() => fadingIn(delay));
  return (
    <AnimatedView motion={appearing} style={style}>
      {children}
    </AnimatedView>
  );
}
