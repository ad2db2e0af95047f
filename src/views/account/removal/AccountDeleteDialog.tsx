import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { colors, spacing } from '@/config/theme';
import trash from '@/static/images/account/acc-remove.png';
import { PasswordField } from '@/views/account/passwordPrompt/PasswordField';
import type { PasswordPromptModalProps } from '@/views/account/passwordPrompt/PasswordPromptModal';

interface AccountDeleteDialogProps extends PasswordPromptModalProps {
  title: string;
  confirmText: string;
}

/** Asks for the password before an account is removed. `usePasswordPrompt` gives most of its props. */
export const AccountDeleteDialog = ({
  title,
  confirmText,
  visible,
  opening,
  message,
  setKeyInput,
  buttons: { cancel, confirm },
}: AccountDeleteDialogProps) => (
  <ConfirmDialog
    visible={visible}
    buttons={{ cancel, confirm: { ...confirm, text: confirmText, style: styles.remove } }}
  >
    <View style={styles.title}>
      <Image source={trash} style={styles.icon} />
      <DialogTitle style={styles.titleText}>{title}</DialogTitle>
    </View>
    <AppText accessibilityLiveRegion="polite" style={confirmModalStyles.message}>
      {message}
    </AppText>
    <PasswordField key={opening} label={message} onChange={setKeyInput} />
  </ConfirmDialog>
);

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.small,
  },
  icon: { width: 25, height: 25, marginBottom: spacing.small },
  titleText: { color: colors.danger },
  remove: { backgroundColor: colors.danger, borderColor: colors.danger },
});
