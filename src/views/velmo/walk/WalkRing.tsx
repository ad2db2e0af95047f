import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { sizedStyles } from '@/components/sizedStyles';
import { SECTIONS_PER_DAY } from '@/config/game/walk';
import { colors } from '@/config/theme';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';

export const ringSize = ({ width }: GameMetrics): number => width / 2 - 50;

const BAND = 15;
const DIVIDER = 1;

/** A ring with a part for each section of the day. Claimed ones are lit. */
export function WalkRing({ claimed, children }: PropsWithChildren<{ claimed: number }>) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const lit = claimed === SECTIONS_PER_DAY ? styles.fullDay : styles.claimed;
  const outwards = (BAND - ringSize(metrics)) / 2;
  return (
    <View style={styles.ring}>
      {angles.map((rotate, at) => (
        <View
          key={rotate}
          style={[
            styles.section,
            { transform: [{ rotate }, { translateY: outwards }] },
            at < claimed && lit,
          ]}
        />
      ))}
      {children}
    </View>
  );
}

const angles = Array.from(
  { length: SECTIONS_PER_DAY },
  (_, at) => `${((at + 0.5) * 360) / SECTIONS_PER_DAY}deg`,
);

const stylesFor = sizedStyles((metrics: GameMetrics) => {
  const size = ringSize(metrics);
  return {
    ring: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
    section: {
      position: 'absolute',
      // The way around the inner edge of the band, shared out among the sections.
      width: (Math.PI * (size - 2 * BAND)) / SECTIONS_PER_DAY - DIVIDER,
      height: BAND,
      borderRadius: 4,
      backgroundColor: colors.line,
    },
    claimed: { backgroundColor: colors.action },
    fullDay: { backgroundColor: colors.coin },
  };
});
