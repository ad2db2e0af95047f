import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';

const WIDTH = 0.7 * GAME_METRICS.width;
/** The value changes once in a second. The bar takes as long to follow, so that it never stops. */
const GLIDE_MS = 1000;

/** Takes 0 for an empty bar, and 1 or more for a full one. */
export function LoadingBar({ value }: { value: number }) {
  const { t } = useTranslation();
  const filled = Math.min(value, 1);
  const [shown] = useState(() => new Animated.Value(filled));

  useEffect(() => {
    const glide = { toValue: filled, duration: GLIDE_MS, easing: Easing.linear };
    Animated.timing(shown, { ...glide, useNativeDriver: true }).start();
  }, [filled, shown]);

  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [-WIDTH, 0] });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('processing')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled * 100)}
      style={styles.progressBar}
    >
      <Animated.View style={[styles.filled, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  progressBar: {
    width: WIDTH,
    height: 10,
    bottom: 0,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: colors.raised,
  },
  filled: { width: WIDTH, height: '100%', borderRadius: 5, backgroundColor: colors.action },
});
