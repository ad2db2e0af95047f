import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { controlSize } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { closeModal } from './gameIcons';

interface ClosableFrameProps {
  /** Without it the window has no cross. */
  onClose: (() => void) | undefined;
}

/**
 * Puts a cross above the corner of a window. It comes after the window, since a screen reader begins with the
 * first element.
 */
export function ClosableFrame({ onClose, children }: PropsWithChildren<ClosableFrameProps>) {
  const { t } = useTranslation();
  return (
    <View style={styles.frame}>
      {children}
      {onClose && (
        <PressArea
          accessibilityLabel={t('Close')}
          testID="closeGameModal"
          onPress={onClose}
          style={styles.area}
        >
          <Image source={closeModal} style={styles.cross} />
        </PressArea>
      )}
    </View>
  );
}

const SIZE = 20;
/** The area for the thumb is larger than the cross, but the cross keeps its place. */
const MARGIN = (controlSize.touch - SIZE) / 2;
const ABOVE = 30 + MARGIN;

const styles = StyleSheet.create({
  // The frame holds the cross too: a screen reader's finger finds nothing outside of its parent's edges.
  frame: { flexShrink: 1, marginTop: -ABOVE, paddingTop: ABOVE },
  area: { position: 'absolute', top: 0, end: -MARGIN },
  cross: { width: SIZE, height: SIZE },
});
