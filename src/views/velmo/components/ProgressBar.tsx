import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, radius } from '@/config/theme';

interface ProgressBarProps {
  /** Read out by screen readers. */
  label: string;
  /** Takes 0 for an empty bar, and 1 or more for a full one. */
  value: number;
  color: string;
  /** Gives the bar its width. */
  style?: StyleProp<ViewStyle>;
}

/** The game's progress bar. That of a fight, which moves, is `AnimatedBar`. */
export function ProgressBar({ label, value, color, style }: ProgressBarProps) {
  const percent = Math.round(100 * Math.min(Math.max(value, 0), 1));
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.track, style]}
    >
      <View style={[styles.filled, { width: `${percent}%`, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 10,
    borderRadius: radius.full,
    overflow: 'hidden',
    backgroundColor: colors.raised,
  },
  filled: { height: '100%', borderRadius: radius.full },
});
