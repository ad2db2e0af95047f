/*
 * Draws a labelled switch whose state belongs to the caller. A press only calls `onPress`; once
 * the caller passes a new `isOn`, `SwitchTrack` changes the track's colour at once and slides the
 * thumb to the other end.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, motion, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useReducedMotion } from '@/platform/reducedMotion';
import { AppText } from './AppText';
import { PressArea } from './PressArea';

interface ToggleProps {
  label: string;
  isOn: boolean;
  onPress: () => void;
  /** Fills its row, with the switch at the end. */
  isWide?: boolean;
}

/** A switch with its label. Both can be pressed, since the switch alone is small. */
export const Toggle = ({ label, isOn, onPress, isWide }: ToggleProps) => (
  <PressArea
    accessibilityRole="switch"
    accessibilityLabel={label}
    aria-checked={isOn}
    onPress={onPress}
    style={[styles.area, isWide && styles.wide]}
  >
    <AppText maxFontSizeMultiplier={isWide ? undefined : 1.2} style={styles.label}>
      {label}
    </AppText>
    <SwitchTrack isOn={isOn} />
  </PressArea>
);

/** The switch itself, for pieces with labels of their own. `size` is that of its thumb. */
export function SwitchTrack({ isOn, size = 14 }: { isOn: boolean; size?: number }) {
  const { direction } = useTranslation();
  // Kept in state, so that one animated value lasts through all renders. It starts at the current
  // position, so a switch that is on at first doesn't slide in.
  const [place] = useState(() => new Animated.Value(isOn ? 1 : 0));
  const duration = useReducedMotion() ? 0 : motion.quick;
  useEffect(() => {
    // The native driver can run this because only `transform` depends on the value.
    Animated.timing(place, { toValue: isOn ? 1 : 0, duration, useNativeDriver: true }).start();
  }, [isOn, place, duration]);
  // The thumb rests at the start of the track, which is the right side in a right-to-left
  // language, so there it has to move left.
  const translateX = place.interpolate({
    inputRange: [0, 1],
    outputRange: [0, direction === 'rtl' ? -size : size],
  });
  return (
    <View style={[styles.track, { width: 2 * (size + EDGE) }, isOn && styles.on]}>
      <Animated.View
        style={[styles.thumb, { width: size, height: size, transform: [{ translateX }] }]}
      />
    </View>
  );
}

/**
 * Counts in both the track's padding and its width: with a thumb of 14 the track is 32 wide, which
 * leaves 28 inside, so a move of 14 ends exactly at the far edge.
 */
const EDGE = 2;

const styles = StyleSheet.create({
  area: { flexDirection: 'row', gap: spacing.small },
  wide: { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', justifyContent: 'space-between' },
  label: { flexShrink: 1, fontSize: 15 },
  track: { padding: EDGE, borderRadius: radius.full, backgroundColor: colors.line },
  on: { backgroundColor: colors.action },
  thumb: { borderRadius: radius.full, backgroundColor: colors.text },
});
