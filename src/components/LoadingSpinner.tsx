import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/locales/useTranslation';
import loading from '@/static/images/loading.gif';
import { ScreenBackground } from './ScreenBackground';
import { useDelayedLoading } from './useDelayedLoading';

/** The splash screen: what the app shows while it starts. */
export const AppSpinner = () => (
  <View style={styles.window}>
    <ScreenBackground lit />
    <Image accessibilityLabel="Velmora" source={loading} style={styles.spinner} />
  </View>
);

/** For a screen whose code is still loading. */
export const ScreenSpinner = () => (
  <View style={styles.window}>
    <ScreenBackground />
    <DelayedSpinner />
  </View>
);

/** For a part of a screen that waits for its first answer. */
export const SectionSpinner = () => (
  <View style={styles.window}>
    <DelayedSpinner />
  </View>
);

const DelayedSpinner = () => useDelayedLoading(true) && <Spinner />;

function Spinner() {
  const { t } = useTranslation();
  return (
    <Image
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('processing')}
      source={loading}
      style={styles.spinner}
    />
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 50, height: 50 },
});
