import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import { sliding } from './fightMotion';

interface AnimatedBarProps {
  width: number;
  height: number;
  color: string;
  /** The filled share, from 0 to 1. The bar moves from the old share to this one. */
  share: number;
  oldShare?: number;
  /** How long that takes, in ms. */
  duration: number;
  /** Lies above the bar. */
  children?: ReactNode;
}

/** A progress bar that moves from its old value to the new one. */
export function AnimatedBar({
  width,
  height,
  color,
  share,
  oldShare = 0,
  duration,
  children,
}: AnimatedBarProps) {
  const { direction } = useTranslation();
  // Memoized, because each new object starts the movement again.
  const motion = useMemo(() => {
    // One pixel more, or the round end of an empty bar would show at the edge.
    const empty = (direction === 'rtl' ? 1 : -1) * (width + 1);
    const placeOf = (filled: number) => (1 - filled) * empty;
    return sliding(placeOf(oldShare), placeOf(share), duration);
  }, [oldShare, share, width, duration, direction]);
  const size = { width, height, borderRadius: height / 2 };
  return (
    <View style={[styles.track, size]}>
      <AnimatedView motion={motion} style={[size, { backgroundColor: color }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden', backgroundColor: colors.raised },
});
