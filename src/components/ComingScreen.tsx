import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { Ground } from '@/components/Ground';

/** Holds the place of a screen that a coming version brings. */
export function ComingScreen({ name }: { name: string }) {
  return (
    <View style={styles.screen}>
      <Ground />
      <AppText tone="quiet" style={styles.line}>{`${name} is on its way.`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { textAlign: 'center' },
});
