import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Image, type ImageSourcePropType } from 'react-native';

interface HoppingPictureProps {
  source: ImageSourcePropType;
  size: number;
  /** The balance that the picture stands for. */
  value: number | undefined;
  /** Whether the user sees the header. Only then does the picture move. */
  isSeen: boolean;
  /** Lies on the picture. */
  children?: ReactNode;
}

const HOP = 7;

/** Hops once when its balance grows. */
export function HoppingPicture({ source, size, value, isSeen, children }: HoppingPictureProps) {
  const [lift] = useState(() => new Animated.Value(0));
  const last = useRef(value);

  useEffect(() => {
    const hasGrown = value !== undefined && last.current !== undefined && value > last.current;
    last.current = value;
    if (!hasGrown || !isSeen) return;
    const move = (toValue: number, duration: number, easing: (part: number) => number) =>
      Animated.timing(lift, { toValue, duration, easing, useNativeDriver: true });
    Animated.sequence([
      move(-HOP, 130, Easing.out(Easing.quad)),
      move(0, 220, Easing.bounce),
    ]).start();
  }, [value, isSeen, lift]);

  return (
    <Animated.View style={{ transform: [{ translateY: lift }] }}>
      <Image source={source} fadeDuration={0} style={{ width: size, height: size }} />
      {children}
    </Animated.View>
  );
}
