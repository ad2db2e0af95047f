import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { ModalWindow } from '@/platform/ModalWindow';
import type { PopupButtons } from '@/store/slices/popup';
import { AppButton, BUTTON_TYPE } from './AppButton';
import { confirmModalStyles as styles } from './confirmModalStyles';

interface ConfirmDialogProps {
  visible: boolean;
  /** What the dialog asks. */
  children: ReactNode;
  buttons: PopupButtons;
  /** Lets the box use the window's height, for a dialog that lists something. */
  isTall?: boolean;
  /** Called once the dialog has faded out. */
  onHidden?: () => void;
}

/** Asks for a decision. Neither the back key nor a press beside it closes it. */
export function ConfirmDialog({
  visible,
  children,
  buttons,
  isTall,
  onHidden,
}: ConfirmDialogProps) {
  const { cancel, confirm, isCamelcase } = buttons;
  const shared = { size: 'dialog', lowerCase: isCamelcase } as const;
  return (
    <ModalWindow visible={visible} onHidden={onHidden}>
      <KeyboardAvoidingView behavior="padding" style={styles.container}>
        <View accessibilityViewIsModal style={[styles.modalBackground, isTall && styles.tall]}>
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
            {children}
          </ScrollView>
          <View style={styles.btnGroup}>
            {cancel && (
              <AppButton
                {...shared}
                type={BUTTON_TYPE.cancel}
                title={cancel.text}
                onPress={cancel.onPress}
                bgStyle={cancel.style}
              />
            )}
            <AppButton
              {...shared}
              type={confirm.disabled ? BUTTON_TYPE.disabled : BUTTON_TYPE.submit}
              title={confirm.text}
              onPress={confirm.onPress}
              bgStyle={!confirm.disabled && confirm.style}
            />
          </View>
        </View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}
