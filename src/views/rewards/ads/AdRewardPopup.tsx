/*
 * Draws three layers over the stage: a dimming sheet, a light that grows and shrinks, and the
 * reward on top. Only the light is inside the animated view, so the reward keeps its size.
 */
import { Image, StyleSheet, View } from 'react-native';
import { colors, radius } from '@/config/theme';
import { AnimatedView } from '@/platform/AnimatedView';
import { EASE_IN_OUT, type Motion } from '@/platform/motion';
import reward from '@/static/images/ads/akova/reward.png';
import glow from '@/static/images/ads/score/background-score.png';

const GROWING_MS = 2000;
const [small, large] = [{ scale: 1 }, { scale: 1.3 }];

/**
 * The second step starts at the scale where the first ends, so the light does not jump. One round
 * takes 4000 ms.
 */
const PULSE: Motion = {
  repeats: [
    { from: small, to: large, ms: GROWING_MS, easing: EASE_IN_OUT },
    { from: large, to: small, ms: GROWING_MS, easing: EASE_IN_OUT },
  ],
};

/** A reward in a pulsing light, which tells that it can be claimed. */
export const AdRewardPopup = () => (
  <View style={styles.container}>
    <View style={styles.dim} />
    <AnimatedView motion={PULSE} style={styles.glow}>
      <Image source={glow} style={styles.light} />
    </AnimatedView>
    <Image source={reward} style={styles.reward} />
  </View>
);

/**
 * At its largest the light measures 416, more than the container's height of 280, so the hidden
 * overflow cuts it at the rounded edge.
 */
const styles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    height: 280,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.card,
    overflow: 'hidden',
  },
  dim: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: 300,
    opacity: 0.8,
    backgroundColor: colors.ground,
  },
  glow: { position: 'absolute' },
  light: { width: 320, height: 320 },
  reward: { width: 150, height: 150 },
});
