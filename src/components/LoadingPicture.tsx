import { Image, StyleSheet, View } from 'react-native';
import loading from '@/static/images/loading.gif';
import { Ground } from './Ground';
import { useLongWait } from './useLongWait';

/** What the app shows while it starts. */
export const LoadingPicture = () => (
  <View style={styles.window}>
    <Ground lit />
    <Ring />
  </View>
);

/** The same for a screen that opens later. */
export const ScreenOnItsWay = () => (
  <View style={styles.window}>
    <Ground />
    <LateRing />
  </View>
);

/** For a part of a screen that waits for its first answer. */
export const PartOnItsWay = () => (
  <View style={styles.window}>
    <LateRing />
  </View>
);

const LateRing = () => useLongWait(true) && <Ring />;

const Ring = () => <Image accessibilityLabel="Velmora" source={loading} style={styles.ring} />;

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 50, height: 50 },
});
