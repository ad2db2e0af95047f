import { Image, StyleSheet, View } from 'react-native';
import { colors, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import loadingPicture from '@/static/images/loading.gif';

/** Covers the screen while its request is under way. Only the screen itself ends it. */
export function LoadingModal({ isLoading = false }: { isLoading?: boolean }) {
  const { t } = useTranslation();
  return (
    <ModalWindow visible={isLoading}>
      <View style={styles.modalBackground}>
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={t('processing')}
          accessibilityLiveRegion="polite"
          style={styles.loadingWrapper}
        >
          <Image source={loadingPicture} resizeMode="contain" style={styles.picture} />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  modalBackground: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loadingWrapper: {
    width: 90,
    height: 90,
    borderRadius: radius.card,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.ground,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 50, height: 50 },
});
