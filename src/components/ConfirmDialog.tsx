import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { ModalWindow } from '@/platform/ModalWindow';
import type { PopupButtons } from '@/store/slices/popup';
import { AppText } from './AppText';
import { confirmModalStyles as styles } from './confirmModalStyles';
import { PressArea } from './PressArea';

interface ConfirmDialogProps {
  visible: boolean;
  /** What the dialog asks. */
  children: ReactNode;
  buttons: PopupButtons;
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
