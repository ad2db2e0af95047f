import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { INPUT_TEXT_COLOR } from '@/config/colorPalette';
import { colors, fontFamily, motion } from '@/config/theme';
import { TextInput } from '@/platform/TextInput';
import type { PopupButtons } from '@/store/slices/popup';

interface PasswordPromptModalProps {
  visible: boolean;
  /** Already translated. */
  message: string;
  /** Called with the whole text at every change; opening and closing report nothing. */
  setKeyInput: (text: string) => void;
  buttons: Required<Pick<PopupButtons, 'cancel' | 'confirm'>>;
}

/** Asks for the password. `usePasswordPrompt` is the owner that it needs. */
export const PasswordPromptModal = ({
  visible,
  message,
  setKeyInput,
  buttons,
}: PasswordPromptModalProps) => (
  <ConfirmDialog visible={visible} buttons={buttons}>
    <AppText accessibilityLiveRegion="polite" style={confirmModalStyles.message}>
      {message}
    </AppText>
    <PasswordField label={message} onChange={setKeyInput} />
  </ConfirmDialog>
);

function PasswordField({ label, onChange }: { label: string; onChange: (text: string) => void }) {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // A phone opens no keyboard for a field whose window is still on its way.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), motion.usual);
    return () => clearTimeout(timer);
  }, []);
  return (
    <TextInput
      ref={field}
      onChangeText={onChange}
      accessibilityLabel={label}
      secureTextEntry
      autoCorrect={false}
      autoCapitalize="none"
      autoComplete="current-password"
      textContentType="password"
      testID="passwordPrompt"
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    alignSelf: 'center',
    width: 200,
    minHeight: 35,
    marginTop: 15,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 7,
    borderColor: colors.line,
    backgroundColor: colors.raised,
    fontFamily,
    fontSize: 16,
    textAlign: 'center',
    color: INPUT_TEXT_COLOR,
  },
});
