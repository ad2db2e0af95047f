import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

interface LoadingBarProps {
  /** 0 for an empty bar, and 1 or more for a full one. */
  value: number;
  width: number;
  height: number;
  /** How long the value stays the same. The bar takes as long to follow, so that it never stops. */
  stepMs: number;
}

/** The progress bar of a loading screen. */
export function LoadingBar({ value, width, height, stepMs }: LoadingBarProps) {
  const { t, direction } = useTranslation();
  const filled = Math.min(value, 1);
  const [shown] = useState(() => new Animated.Value(filled));

  useEffect(() => {
    const glide = { toValue: filled, duration: stepMs, easing: Easing.linear };
    Animated.timing(shown, { ...glide, useNativeDriver: true }).start();
  }, [filled, stepMs, shown]);

  const empty = direction === 'rtl' ? width : -width;
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [empty, 0] });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('processing')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled * 100)}
      style={[styles.progressBar, { width, height }]}
    >
      <Animated.View style={[styles.filled, { width, transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  progressBar: { borderRadius: radius.full, overflow: 'hidden', backgroundColor: colors.raised },
  filled: { height: '100%', borderRadius: radius.full, backgroundColor: colors.action },
});
