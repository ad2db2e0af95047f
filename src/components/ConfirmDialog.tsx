import { type ReactNode, useContext } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ModalWindow } from '@/platform/ModalWindow';
import type { PopupButtons } from '@/store/slices/popup';
import { AboveKeyboard } from './AboveKeyboard';
import { AppButton, BUTTON_TYPE } from './AppButton';
import { dialogStylesFor, confirmModalStyles as styles } from './confirmModalStyles';
import { useLargeText } from './useLargeText';

interface DialogCardProps {
  /** What the dialog asks. */
  children: ReactNode;
  buttons: PopupButtons;
  /** Lets the box use the window's height, for a dialog that lists or explains something. */
  isTall?: boolean;
}

interface ConfirmDialogProps extends DialogCardProps {
  visible: boolean;
  /** Called once the dialog has faded out. */
  onHidden?: () => void;
  /** Called by the back key. Without it only the buttons close the dialog. */
  onBack?: () => void;
}

/** Asks for a decision, or tells something that the user has to confirm. */
export const ConfirmDialog = ({ visible, onHidden, onBack, ...card }: ConfirmDialogProps) => (
  <ModalWindow visible={visible} onHidden={onHidden} onRequestClose={onBack}>
    <DialogCard {...card} />
  </ModalWindow>
);

/** The dialog itself, for a place that is not above the whole app. */
export function DialogCard({ children, buttons, isTall }: DialogCardProps) {
  const { cancel, confirm, isCamelcase } = buttons;
  const shared = { size: 'dialog', lowerCase: isCamelcase } as const;
  // Enlarged texts rarely fit. With the buttons at their end, nobody agrees before a warning has come into sight.
  const isLarge = useLargeText();
  const { modalBackground } = dialogStylesFor(useWindowDimensions());
  const insets = useContext(SafeAreaInsetsContext);
  const choice = (
    <View style={[styles.btnGroup, isLarge && styles.btnsBelowText]}>
      {cancel && (
        <AppButton
          {...shared}
          type={cancel.disabled ? BUTTON_TYPE.disabled : BUTTON_TYPE.cancel}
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
  );
  return (
    <AboveKeyboard
      style={[styles.container, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}
    >
      <View accessibilityViewIsModal style={[modalBackground, isTall && styles.tall]}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
          {children}
          {isLarge && choice}
        </ScrollView>
        {!isLarge && choice}
      </View>
    </AboveKeyboard>
  );
}
