import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, motion, radius, spacing } from '@/config/theme';
import { AppText } from './AppText';
import { PressArea } from './PressArea';

interface ToggleProps {
  label: string;
  isOn: boolean;
  onPress: () => void;
}

/** A switch with its label. Both can be pressed, since the switch alone is small. */
export function Toggle({ label, isOn, onPress }: ToggleProps) {
  const [place] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    const slide = { toValue: isOn ? 1 : 0, duration: motion.quick, useNativeDriver: true };
    Animated.timing(place, slide).start();
  }, [isOn, place]);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, TRAVEL] });

  return (
    <PressArea
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={isOn}
      onPress={onPress}
      style={styles.area}
    >
      <AppText maxFontSizeMultiplier={1.2} style={styles.label}>
        {label}
      </AppText>
      <View style={[styles.track, isOn && styles.on]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
      </View>
    </PressArea>
  );
}

const THUMB = 14;
const EDGE = 2;
const TRAVEL = 14;

const styles = StyleSheet.create({
  area: { flexDirection: 'row', gap: spacing.small },
  label: { fontSize: 15 },
  track: {
    width: THUMB + TRAVEL + 2 * EDGE,
    padding: EDGE,
    borderRadius: radius.full,
    backgroundColor: colors.line,
  },
  on: { backgroundColor: colors.action },
  thumb: { width: THUMB, height: THUMB, borderRadius: radius.full, backgroundColor: colors.text },
});
