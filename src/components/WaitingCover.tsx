/*
 * Holds up a window with a small busy plate in its middle while the page's flag is true. No state
 * is kept here: `isWaiting` goes straight to `ModalWindow`, so the page opens and closes the cover
 * by changing the flag. `onRequestClose` is handed on as it is, and the page must clear the flag
 * itself in its handler.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import { AppText } from './AppText';

export interface WaitingCoverProps {
  isWaiting: boolean;
  /** For a long wait: the back key ends it. */
  onRequestClose?: () => void;
}

/** Covers the screen while a request runs. The child in the middle shows that the app is busy. */
export function WaitingCover({
  isWaiting,
  onRequestClose,
  children,
}: PropsWithChildren<WaitingCoverProps>) {
  const { t } = useTranslation();
  // `accessible` joins the plate into one element for a screen reader, which then reads the label
  // in place of the separate parts within.
  return (
    <ModalWindow visible={isWaiting} isCover onRequestClose={onRequestClose}>
      <View style={styles.cover}>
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
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center' },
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
