import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type FieldInput, TextField } from '@/components/TextField';
import { motion, spacing } from '@/config/theme';

interface PasswordFieldProps {
  label: string;
  onChange: (text: string) => void;
}

/** The password field of a dialog, which takes the focus as soon as the dialog shows. */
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
