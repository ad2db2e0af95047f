import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';

interface BarProps {
  width: number;
  height: number;
  color: string;
  /** The filled share, from 0 to 1. */
  share: Animated.Value | Animated.AnimatedInterpolation<number>;
  /** Lies above the bar. */
  children?: ReactNode;
}

export function Bar({ width, height, color, share, children }: BarProps) {
  const translateX = Animated.multiply(Animated.subtract(share, 1), width);
  const size = { width, height, borderRadius: height / 2 };
  return (
    <View style={[styles.track, size]}>
      <Animated.View style={[size, { backgroundColor: color, transform: [{ translateX }] }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden', backgroundColor: colors.raised },
});
