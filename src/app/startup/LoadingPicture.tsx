import { Image, StyleSheet, View } from 'react-native';
import { Ground } from '@/components/Ground';
import loading from '@/static/images/loading.gif';

/** What the app shows while it starts. */
export function LoadingPicture() {
  return (
    <View style={styles.window}>
      <Ground lit />
      <Image accessibilityLabel="Velmora" source={loading} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 50, height: 50 },
});
