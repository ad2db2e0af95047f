import { type ComponentProps, type ComponentRef, type ReactNode, type Ref, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, controlSize, fontSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { TextInput } from '@/platform/TextInput';
import { cleanPassword } from '@/rules/passwordRules';
import { AppText } from './AppText';

export type FieldInput = ComponentRef<typeof TextInput>;

type InputProps = ComponentProps<typeof TextInput>;

interface TextFieldProps
  extends Omit<InputProps, 'onBlur' | 'onChangeText' | 'onEndEditing' | 'onFocus' | 'style'> {
  /** To move the focus here. */
  ref?: Ref<FieldInput>;
  /** Gets a password without its blanks, and after it the text as it was typed. */
  onChangeText: (text: string, typed: string) => void;
  onEndEditing?: () => void;
  /** Already translated. Without an `accessibilityLabel` it also names the field to a screen reader. */
  placeholder?: string;
  /** What is wrong, already translated: the border turns red, and a screen reader tells why. */
  error?: string;
  icon?: ImageSourcePropType;
  /** Stands after the text. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Wins over the border's own colours. */
  lineColor?: string;
}

/**
 * What every field is made of: its border shows focus and errors, and a password loses its blanks.
 * Forms take `FormInputField`, or `IconTextInput` on the account's pages.
 */
export function TextField({
  onChangeText,
  onEndEditing,
  error,
  icon,
  children,
  style,
  textStyle,
  lineColor,
  ...input
}: TextFieldProps) {
  const { fontFamily } = useTranslation();
  const [isFocused, setIsFocused] = useState(false);
  const { placeholder, secureTextEntry, value } = input;
  const isWrong = !!error;
  return (
    <View style={[styles.row, style]}>
      <View
        style={[
          styles.box,
          isWrong && styles.wrong,
          isFocused && styles.focused,
          isFocused && !isWrong && styles.typing,
          lineColor !== undefined && { borderColor: lineColor },
        ]}
      />
      {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <View style={styles.entry}>
        {/* Phones cut a long placeholder off. This text in its place takes as many lines as it needs. */}
        <AppText aria-hidden style={[styles.text, textStyle, styles.hint]}>
          {(!value && placeholder) || ' '}
        </AppText>
        <TextInput
          {...(secureTextEntry ? PASSWORD : PLAIN)}
          accessibilityLabel={placeholder}
          accessibilityHint={error || undefined}
          placeholderTextColor={colors.clear}
          autoCapitalize="none"
          autoCorrect={false}
          underlineColorAndroid={colors.clear}
          {...input}
          onChangeText={(typed) =>
            onChangeText(secureTextEntry ? cleanPassword(typed) : typed, typed)
          }
          onEndEditing={() => onEndEditing?.()}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={[styles.text, styles.typed, { fontFamily }, textStyle]}
        />
      </View>
      {children}
    </View>
  );
}

/** For the phone's keyboard and password manager; a page can say more. */
const PLAIN: InputProps = { textContentType: 'none', returnKeyType: 'done' };
const PASSWORD: InputProps = {
  textContentType: 'password',
  autoComplete: 'current-password',
  returnKeyType: 'done',
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.small,
    minHeight: controlSize.input,
    paddingHorizontal: spacing.block,
  },
  // A view of its own, so that a thicker border doesn't move the text.
  box: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.line,
    backgroundColor: colors.raised,
  },
  wrong: { borderColor: colors.danger },
  focused: { borderWidth: 2 },
  typing: { borderColor: colors.action },
  icon: { width: 24, height: 24 },
  // A touch anywhere in the row's height opens the keyboard.
  entry: { flex: 1, minWidth: 0, alignSelf: 'stretch', justifyContent: 'center' },
  text: { paddingHorizontal: 0, fontSize: fontSize.body, color: colors.text },
  typed: { ...StyleSheet.absoluteFill, paddingVertical: 0 },
  hint: { paddingVertical: spacing.hair, color: colors.quiet },
});
