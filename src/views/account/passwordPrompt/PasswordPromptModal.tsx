import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { DialogTitle } from '@/components/DialogTitle';
import { type FieldInput, TextField } from '@/components/TextField';
import { motion, spacing } from '@/config/theme';
import type { PopupButtons } from '@/store/slices/popup';

export interface PasswordPromptModalProps {
  visible: boolean;
  /** Counts the openings. Each has an empty field, also if the last prompt is still fading out. */
  opening: number;
  /** Already translated. */
  message: string;
  /** Called with the whole password at every change. */
  setKeyInput: (text: string) => void;
  buttons: Required<Pick<PopupButtons, 'cancel' | 'confirm'>>;
}

/** Asks for the password. `usePasswordPrompt` gives all its props. */
export const PasswordPromptModal = ({
  visible,
  opening,
  message,
  setKeyInput,
  buttons,
}: PasswordPromptModalProps) => (
  <ConfirmDialog visible={visible} buttons={buttons}>
    <DialogTitle accessibilityLiveRegion="polite">{message}</DialogTitle>
    <PasswordField key={opening} label={message} onChange={setKeyInput} />
  </ConfirmDialog>
);

interface PasswordFieldProps {
  label: string;
  onChange: (text: string) => void;
}

export function PasswordField({ label, onChange }: PasswordFieldProps) {
  const field = useRef<FieldInput>(null);
  const [text, setText] = useState('');
  // Android opens no keyboard for a field whose window has not appeared yet.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), motion.usual);
    return () => clearTimeout(timer);
  }, []);
  return (
    <TextField
      ref={field}
      value={text}
      onChangeText={(password) => {
        setText(password);
        onChange(password);
      }}
      accessibilityLabel={label}
      secureTextEntry
      testID="passwordPrompt"
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: { marginTop: spacing.small },
});
