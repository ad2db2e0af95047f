import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { VectorAnimation } from '@/platform/VectorAnimation';
import loading from '@/views/velmo/static/lottie/loading.json';

/** Covers the game's screen while a request is under way: the last child of what it covers. */
export default function GameLoadingAnimation() {
  const { t } = useTranslation();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('processing')}
      accessibilityLiveRegion="polite"
      style={styles.animationLoading}
    >
      <VectorAnimation source={loading} style={styles.animation} />
    </View>
  );
}

const styles = StyleSheet.create({
  animationLoading: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  animation: { width: 120, height: 150 },
});
