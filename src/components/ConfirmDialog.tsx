import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { ModalWindow } from '@/platform/ModalWindow';
import { AppText } from './AppText';
import { confirmModalStyles as styles } from './confirmModalStyles';
import { PressArea } from './PressArea';

export interface ModalButton {
  text: string | null;
  onPress: (() => void) | null;
  /** Laid over the button's own look. */
  style?: StyleProp<ViewStyle>;
}

interface ConfirmDialogProps {
  visible: boolean;
  /** What the dialog asks. */
  children: ReactNode;
  buttons: {
    cancel?: ModalButton;
    confirm: ModalButton & { disabled?: boolean };
    /** Shows the labels as they are written instead of in capitals. */
    isCamelcase?: boolean;
  };
  /** Called once the dialog has gone from the screen. */
  onHidden?: () => void;
}

/** Asks for a decision. It closes only when its owner hides it: back key and backdrop do nothing. */
export function ConfirmDialog({ visible, children, buttons, onHidden }: ConfirmDialogProps) {
  const { cancel, confirm, isCamelcase } = buttons;
  const label = isCamelcase ? styles.btnText2 : styles.btnText;
  return (
    <ModalWindow visible={visible} onHidden={onHidden}>
      <KeyboardAvoidingView behavior="padding" style={styles.container}>
        <View accessibilityViewIsModal style={styles.modalBackground}>
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
            {children}
          </ScrollView>
          <View style={styles.btnGroup}>
            {cancel && (
              <PressArea
                onPress={cancel.onPress}
                style={[styles.btn, styles.btnCancel, cancel.style]}
              >
                <AppText style={[label, styles.textCancel]}>{cancel.text}</AppText>
              </PressArea>
            )}
            <PressArea
              disabled={confirm.disabled}
              onPress={confirm.onPress}
              style={[
                styles.btn,
                confirm.disabled ? styles.btnConfirmDis : [styles.btnConfirm, confirm.style],
              ]}
            >
              <AppText style={[label, confirm.disabled && styles.textConfirmDis]}>
                {confirm.text}
              </AppText>
            </PressArea>
          </View>
        </View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}
