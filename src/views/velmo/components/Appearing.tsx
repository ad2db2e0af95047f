import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { motion } from '@/config/theme';

interface AppearingProps {
  /** In ms. What is often gone again after a moment comes later, so that nothing flashes. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
}

/** Fades its children in when it is first drawn. Another `key` lets them appear anew. */
export function Appearing({ delay = 0, style, children }: PropsWithChildren<AppearingProps>) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = { toValue: 1, duration: motion.usual, delay, useNativeDriver: true };
    Animated.timing(opacity, fade).start();
    return () => opacity.stopAnimation();
  }, [opacity, delay]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
