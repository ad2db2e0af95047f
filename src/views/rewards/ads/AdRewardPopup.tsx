import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import { colors, radius } from '@/config/theme';
import reward from '@/static/images/ads/akova/reward.png';
import glow from '@/static/images/ads/score/background-score.png';

const GROWING_MS = 2000;

/** A reward in a pulsing light, which tells that it can be claimed. */
export function AdRewardPopup() {
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const moveTo = (toValue: number) =>
      Animated.timing(pulse, {
        toValue,
        duration: GROWING_MS,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      });
    const beat = Animated.loop(Animated.sequence([moveTo(1), moveTo(0)]));
    beat.start();
    return () => beat.stop();
  }, [pulse]);

  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 1.3] });
  return (
    <View style={styles.container}>
      <View style={styles.dim} />
      <Animated.Image source={glow} style={[styles.glow, { transform: [{ scale }] }]} />
      <Image source={reward} style={styles.reward} />
    </View>
  );
}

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
  glow: { position: 'absolute', width: 320, height: 320 },
  reward: { width: 150, height: 150 },
});
