import type { PropsWithChildren } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { colors, radius, spacing } from '@/config/theme';
import { ModalWindow } from '@/platform/ModalWindow';
import { closeModal } from './gameIcons';
import { GAME_METRICS } from './gameLayout';

interface GameModalProps {
  visible: boolean;
  onClose: () => void;
  /** Called once the window has gone. Requests wait for it, so that no two windows are open. */
  onHidden?: () => void;
  /** Of the box with the content. */
  style?: StyleProp<ViewStyle>;
}

/** A box with free content and a cross above its corner, the only way out besides its own buttons. */
export function GameModal({
  visible,
  onClose,
  onHidden,
  style,
  children,
}: PropsWithChildren<GameModalProps>) {
  return (
    <ModalWindow visible={visible} onHidden={onHidden}>
      <View accessibilityViewIsModal style={styles.backdrop}>
        <View>
          <PressArea
            accessibilityLabel="Close"
            testID="closeGameModal"
            onPress={onClose}
            style={styles.close}
          >
            <Image source={closeModal} style={styles.cross} />
          </PressArea>
          <View style={[styles.box, style]}>{children}</View>
        </View>
      </View>
    </ModalWindow>
  );
}

const CROSS = 20;
/** The area around the cross is larger than the cross, but the cross keeps its place. */
const OFFSET = -12;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  close: { position: 'absolute', top: -30 + OFFSET, end: OFFSET, zIndex: 1 },
  cross: { width: CROSS, height: CROSS },
  box: {
    width: 0.9 * GAME_METRICS.width,
    padding: spacing.side,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.window,
    backgroundColor: colors.card,
  },
});
