import { Image, StyleSheet, type TextInputProps, View } from 'react-native';
import { controlSize, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import checkIcon from '@/static/images/icon/Check.png';
import type { InputFieldState } from './fieldState';
import { TextField } from './TextField';

interface IconTextInputProps
  extends Pick<TextInputProps, 'secureTextEntry' | 'keyboardType' | 'textContentType' | 'testID'> {
  value: InputFieldState;
  /** Already translated. */
  placeholder?: string;
  onChangeText: (text: string) => void;
  onEndEditing: () => void;
  autoCompleteType?: TextInputProps['autoComplete'];
}

/** The field of the account's forms: its border turns red at an error, and a good value is ticked. */
export function IconTextInput({
  value: { value, error, isValid },
  onChangeText,
  autoCompleteType,
  ...input
}: IconTextInputProps) {
  const { t } = useTranslation();
  return (
    <TextField
      {...input}
      {...(autoCompleteType && { autoComplete: autoCompleteType })}
      value={value}
      onChangeText={(text) => onChangeText(text)}
      isWrong={error.length > 0}
      style={styles.touched}
      boxStyle={styles.SectionStyle}
      textStyle={styles.input}
    >
      {isValid && (
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={t('Verified')}
          style={styles.contentImage}
        >
          <Image source={checkIcon} style={styles.ImageStyle} />
        </View>
      )}
    </TextField>
  );
}

/** The field looks lower than a thumb needs; it takes touches a little above and below itself. */
const HEIGHT = 40;
const BEYOND = (controlSize.touch - HEIGHT) / 2;

const styles = StyleSheet.create({
  touched: {
    minHeight: controlSize.touch,
    marginVertical: 10 - BEYOND,
    marginHorizontal: spacing.formSide,
  },
  SectionStyle: { top: BEYOND, bottom: BEYOND, borderWidth: 0, borderRadius: 7 },
  input: { fontSize: 15 },
  contentImage: {
    width: 40,
    height: 40,
    marginEnd: -spacing.block,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ImageStyle: { width: 16, height: 16 },
});
