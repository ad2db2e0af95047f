import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

interface EntranceProps {
  /** How its child comes into view. */
  way: keyof typeof ways;
  delay?: number;
}

const steps = (...outputRange: number[]) => ({
  inputRange: outputRange.map((_, at) => at / (outputRange.length - 1)),
  outputRange,
});

/** The size and the place of the child on its way. */
const ways = {
  pop: { duration: 320, scale: steps(0.3, 1.18, 1), translateX: steps(0, 0) },
  shake: { duration: 620, scale: steps(1, 1), translateX: steps(0, -12, 12, -9, 9, -4, 0) },
  fall: { duration: 320, scale: steps(1.7, 0.94, 1), translateX: steps(0, 0) },
} as const;

export function Entrance({ way, delay = 0, children }: PropsWithChildren<EntranceProps>) {
  const [progress] = useState(() => new Animated.Value(0));
  const { duration, scale, translateX } = ways[way];

  useEffect(() => {
    const easing = Easing.out(Easing.quad);
    const run = { toValue: 1, duration, delay, easing, useNativeDriver: true };
    const animation = Animated.timing(progress, run);
    animation.start();
    return () => animation.stop();
  }, [progress, duration, delay]);

  const opacity = progress.interpolate({
    inputRange: [0, 0.3],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const transform = [
    { translateX: progress.interpolate(translateX) },
    { scale: progress.interpolate(scale) },
  ];
  return <Animated.View style={{ opacity, transform }}>{children}</Animated.View>;
}
