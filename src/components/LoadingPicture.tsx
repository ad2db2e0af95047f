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
export function ScreenOnItsWay() {
  const isLate = useLongWait(true);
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
