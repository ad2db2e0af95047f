import type { ReactNode } from 'react';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { PasswordPromptModal } from '@/views/account/passwordPrompt/PasswordPromptModal';
import { usePasswordPrompt } from '@/views/account/passwordPrompt/usePasswordPrompt';

interface WalletConfirmDialogProps {
  isVisible: boolean;
  /** The texts are already translated. */
  title: string;
  message: string;
  /** What is asked for in detail. */
  children?: ReactNode;
  cancel: { text: string; onPress: () => void };
  confirm: { text: string; onPress: (password: string) => void };
  /** False for what costs little and needs no password; it is then an empty text. */
  asksPassword?: boolean;
}

/** Asks a question, then for the password. The caller hides the dialog in both callbacks. */
export function WalletConfirmDialog({
  isVisible,
  title,
  message,
  children,
  cancel,
  confirm,
  asksPassword = true,
}: WalletConfirmDialogProps) {
  const [askPassword, prompt] = usePasswordPrompt(confirm.onPress);
  const { buttons } = prompt;
  const leavePrompt = () => {
    buttons.cancel.onPress();
    cancel.onPress();
  };
  const accept = () => (asksPassword ? askPassword() : confirm.onPress(''));
  return (
    <>
      <ConfirmDialog
        visible={isVisible && !prompt.visible}
        isTall={children !== undefined}
        buttons={{ cancel, confirm: { text: confirm.text, onPress: accept } }}
      >
        <DialogTitle>{title}</DialogTitle>
        <AppText style={confirmModalStyles.message}>{message}</AppText>
        {children}
      </ConfirmDialog>
      <PasswordPromptModal
        {...prompt}
        buttons={{ ...buttons, cancel: { ...buttons.cancel, onPress: leavePrompt } }}
      />
    </>
  );
}
