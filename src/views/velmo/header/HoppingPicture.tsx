import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Image, type ImageSourcePropType } from 'react-native';

interface HoppingPictureProps {
  source: ImageSourcePropType;
  /** Says what the balance is where no text does. */
  label?: string;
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
export function HoppingPicture(props: HoppingPictureProps) {
  const { source, label, size, value, isSeen, children } = props;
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
      move(0, 170, Easing.in(Easing.quad)),
    ]).start();
  }, [value, isSeen, lift]);

  return (
    <Animated.View style={{ transform: [{ translateY: lift }] }}>
      <Image source={source} alt={label} fadeDuration={0} style={{ width: size, height: size }} />
      {children}
    </Animated.View>
  );
}
