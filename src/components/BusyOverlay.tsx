import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import { AppText } from './AppText';
import { useIsInFront } from './useIsVisible';

export interface BusyOverlayProps {
  isBusy: boolean;
  /** Lets the back key end a long wait. */
  onRequestClose?: () => void;
}

/**
 * Lies over the screen while a request runs, and blocks it, but no other screen that the user has opened just
 * before. The child in the middle is an animation.
 */
export function BusyOverlay({
  isBusy,
  onRequestClose,
  children,
}: PropsWithChildren<BusyOverlayProps>) {
  const { t } = useTranslation();
  const isInFront = useIsInFront();
  return (
    <ModalWindow visible={isBusy && isInFront} isBusyOverlay onRequestClose={onRequestClose}>
      <View style={styles.window}>
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={t('processing')}
          accessibilityLiveRegion="polite"
          style={styles.plate}
        >
          {children}
          <AppText size="small" tone="quiet">
            {t('processing')}
          </AppText>
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  plate: {
    alignItems: 'center',
    gap: spacing.small,
    padding: spacing.side,
    borderRadius: radius.card,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.ground,
  },
});
