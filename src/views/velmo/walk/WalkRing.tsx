import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SECTIONS_PER_DAY } from '@/config/game/walk';
import { colors } from '@/config/theme';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';

export const RING_SIZE = GAME_METRICS.width / 2 - 50;

const BAND = 15;
const DIVIDER = 1;
/** The way around the inner edge of the band, shared out among the sections. */
const LENGTH = (Math.PI * (RING_SIZE - 2 * BAND)) / SECTIONS_PER_DAY - DIVIDER;

/** A ring with a part for each section of the day. Claimed ones are lit. */
export function WalkRing({ claimed, children }: PropsWithChildren<{ claimed: number }>) {
  const lit = claimed === SECTIONS_PER_DAY ? styles.fullDay : styles.claimed;
  return (
    <View style={styles.ring}>
      {placements.map((placement, at) => (
        <View
          key={placement.angle}
          style={[styles.section, placement.style, at < claimed && lit]}
        />
      ))}
      {children}
    </View>
  );
}

const placements = Array.from({ length: SECTIONS_PER_DAY }, (_, at) => {
  const angle = `${((at + 0.5) * 360) / SECTIONS_PER_DAY}deg`;
  const outwards = (BAND - RING_SIZE) / 2;
  return { angle, style: { transform: [{ rotate: angle }, { translateY: outwards }] } };
});

const styles = StyleSheet.create({
  ring: { width: RING_SIZE, height: RING_SIZE, alignItems: 'center', justifyContent: 'center' },
  section: {
    position: 'absolute',
    width: LENGTH,
    height: BAND,
    borderRadius: 4,
    backgroundColor: colors.line,
  },
  claimed: { backgroundColor: colors.action },
  fullDay: { backgroundColor: colors.coin },
});
