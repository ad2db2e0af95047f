import { Image, StyleSheet, type TextInputProps, View } from 'react-native';
import { spacing } from '@/config/theme';
import { messageText } from '@/locales/messages';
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
      error={messageText(t, error)}
      style={styles.field}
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

const styles = StyleSheet.create({
  field: { marginTop: spacing.block, marginHorizontal: spacing.side },
  contentImage: {
    width: 40,
    height: 40,
    marginEnd: -spacing.block,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ImageStyle: { width: 16, height: 16 },
});
