import { Image, StyleSheet, type TextInputProps, View } from 'react-native';
import { colors, controlSize, fontFamily, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { TextInput } from '@/platform/TextInput';
import checkIcon from '@/static/images/icon/Check.png';

/** One field of a form, as its screen holds it. */
export interface InputFieldState {
  value: string;
  /** Empty while nothing is wrong. */
  error: string | readonly string[];
  /** True once the screen's check has passed; screens write it either way. */
  isValid?: boolean;
  isvalid?: boolean;
}

interface IconTextInputProps
  extends Pick<TextInputProps, 'secureTextEntry' | 'keyboardType' | 'textContentType' | 'testID'> {
  value: InputFieldState;
  /** Already translated; it also names the field to a screen reader. */
  placeholder?: string;
  onChangeText: (text: string) => void;
  onEndEditing: () => void;
  autoCompleteType?: TextInputProps['autoComplete'];
}

/** A field with a red border while something is wrong, and a check mark once all is right. */
export function IconTextInput({
  value: { value, error, isValid, isvalid },
  placeholder,
  onEndEditing,
  autoCompleteType,
  ...input
}: IconTextInputProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.touched}>
      <View style={[styles.SectionStyle, error.length > 0 && styles.wrong]} />
      <TextInput
        {...input}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={colors.quiet}
        accessibilityLabel={placeholder}
        autoComplete={autoCompleteType}
        autoCapitalize="none"
        returnKeyType="done"
        onEndEditing={() => onEndEditing()}
        style={styles.input}
      />
      {(isValid || isvalid) && (
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={t('Verified')}
          style={styles.contentImage}
        >
          <Image source={checkIcon} style={styles.ImageStyle} />
        </View>
      )}
    </View>
  );
}

/** The field looks lower than a thumb needs; it takes touches a little above and below itself. */
const HEIGHT = 40;
const BEYOND = (controlSize.touch - HEIGHT) / 2;

const styles = StyleSheet.create({
  touched: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '90%',
    minHeight: controlSize.touch,
    margin: 10 - BEYOND,
  },
  SectionStyle: {
    position: 'absolute',
    top: BEYOND,
    bottom: BEYOND,
    start: 0,
    end: 0,
    zIndex: -1,
    borderRadius: 7,
    backgroundColor: colors.raised,
  },
  wrong: { borderWidth: 1, borderColor: colors.danger },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: controlSize.touch,
    paddingHorizontal: spacing.block,
    paddingVertical: spacing.small,
    fontFamily,
    fontSize: 15,
    color: colors.text,
  },
  contentImage: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  ImageStyle: { width: 16, height: 16 },
});
