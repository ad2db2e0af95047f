import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { colors, controlSize, fontWeight, radius, spacing } from '@/config/theme';
import { typedDigits } from '@/helpers/typedAmount';
import { DirectionView } from '@/platform/DirectionView';
import { TextInput } from '@/platform/TextInput';
import { AppText } from './AppText';

/** How many characters a mailed code has. */
export const CODE_LENGTH = 6;

/** The code after a change. A pasted code may come with other signs, and replaces what was typed before it. */
export function codeAfter(typed: string, before: string): string {
  const text = typedDigits(typed);
  const added = text.startsWith(before) ? text.slice(before.length) : text;
  return (added.length >= CODE_LENGTH ? added : text).slice(0, CODE_LENGTH);
}

interface CodeInputProps {
  value: string;
  onChange: (code: string) => void;
  /** Already translated; it names the field to a screen reader. */
  label: string;
  testID?: string;
}

/**
 * The field for a one-time code: six cells, and over them one invisible input, so that a code can be
 * pasted.
 */
export function CodeInput({ value, onChange, label, testID }: CodeInputProps) {
  const [focused, setFocused] = useState(false);

  const change = (typed: string) => {
    const code = codeAfter(typed, value);
    onChange(code);
    if (code.length === CODE_LENGTH) Keyboard.dismiss();
  };

  return (
    // A code is read from left to right in every language.
    <DirectionView direction="ltr" style={styles.whole}>
      <View aria-hidden style={styles.cells}>
        {Array.from({ length: CODE_LENGTH }, (_, at) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place.
            key={at}
            style={[
              styles.cell,
              focused && at === Math.min(value.length, CODE_LENGTH - 1) && styles.next,
            ]}
          >
            <AppText maxFontSizeMultiplier={1.2} style={styles.sign}>
              {value[at]}
            </AppText>
          </View>
        ))}
      </View>
      <TextInput
        value={value}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoFocus
        caretHidden
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="one-time-code"
        keyboardType="number-pad"
        accessibilityLabel={label}
        placeholderTextColor={colors.clear}
        testID={testID}
        style={styles.field}
      />
    </DirectionView>
  );
}

const styles = StyleSheet.create({
  whole: { marginHorizontal: spacing.side },
  cells: { flexDirection: 'row', gap: spacing.medium },
  cell: {
    flex: 1,
    height: controlSize.input,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.line,
    backgroundColor: colors.raised,
  },
  next: { borderColor: colors.action },
  sign: { fontSize: 24, lineHeight: 30, fontWeight: fontWeight.strong },
  // In such a small text any touch lands behind its end, where typing has to go on.
  field: { ...StyleSheet.absoluteFill, padding: 0, fontSize: 1, color: colors.clear },
});
