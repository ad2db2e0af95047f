import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { motion } from '@/config/theme';
import loading from '@/static/images/loading.gif';
import { Ground } from './Ground';
import { useTimeout } from './useTimeout';

/** What the app shows while it starts. */
export const LoadingPicture = () => (
  <View style={styles.window}>
    <Ground lit />
    <Ring />
  </View>
);

/** The same for a screen that opens later. Most come at once, so the ring waits a moment. */
export function ScreenOnItsWay() {
  const [isLate, setIsLate] = useState(false);
  useTimeout(() => setIsLate(true), motion.usual);
  return (
    <View style={styles.window}>
      <Ground />
      {isLate && <Ring />}
    </View>
  );
}

const Ring = () => <Image accessibilityLabel="Velmora" source={loading} style={styles.ring} />;

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 50, height: 50 },
});
