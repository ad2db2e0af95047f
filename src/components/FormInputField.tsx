import type { ComponentProps } from 'react';
import { Image, StyleSheet } from 'react-native';
import { colors } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { PASSWORD_MISMATCH, passwordError } from '@/rules/passwordRules';
import checkIcon from '@/static/images/icon/Check.png';
import failIcon from '@/static/images/icon/Check_fail.png';
import dropdownIcon from '@/static/images/icon/Dropdown.png';
import { FieldCheckButton } from './FieldCheckButton';
import { type InputFieldState, typing } from './fieldState';
import { TextField } from './TextField';

/** What stands at the end of a field. */
export const R_TYPE_CHECK = 'check';
export const R_TYPE_CONFIRM = 'confirm';
export const R_TYPE_DROPDOWN = 'dropdown';

type InputProps = Pick<
  ComponentProps<typeof TextField>,
  | 'autoComplete'
  | 'children'
  | 'icon'
  | 'keyboardType'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'ref'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'testID'
  | 'textAlign'
  | 'textContentType'
>;

interface FormInputFieldProps extends InputProps {
  valueObj: InputFieldState;
  setValue: (state: InputFieldState) => void;
  /** Called after `setValue`, with the text as typed. */
  onChange?: (text: string) => void;
  onEndEditting?: () => void;
  password?: boolean;
  editable?: boolean;
  margin?: number;
  /** Wins over the colour of a field that can't be edited. */
  inputColor?: string;
  /** Wins over the colours of the border. */
  bottomLineColor?: string;
  r_type?: string;
  /** The check button: its title, whether the check has been run, and what runs it. */
  r_title?: string;
  checked?: boolean;
  toggleRight?: () => void;
  unCheckBgColor?: string;
  checkIDButtonTestID?: string;
  /** The password that this field repeats. */
  passwordObj?: InputFieldState;
}

/**
 * The usual field of a form, to stand in a `FieldGroup`. The page keeps the state, and checks the value
 * when the user leaves the field.
 */
export function FormInputField({
  valueObj: { value, error, isValid },
  setValue,
  onChange,
  onEndEditting,
  password = false,
  editable = true,
  margin,
  inputColor,
  bottomLineColor,
  r_type,
  r_title,
  checked = false,
  toggleRight,
  unCheckBgColor,
  checkIDButtonTestID,
  passwordObj,
  children,
  ...input
}: FormInputFieldProps) {
  const { t } = useTranslation();
  const change = (text: string, typed: string) => {
    setValue(typing(text));
    onChange?.(typed);
  };

  return (
    <TextField
      {...input}
      value={value}
      onChangeText={change}
      onEndEditing={onEndEditting}
      editable={editable}
      secureTextEntry={password}
      error={isValid ? undefined : messageText(t, error)}
      lineColor={bottomLineColor}
      style={Boolean(margin) && { margin }}
      textStyle={[!editable && styles.readOnly, inputColor !== undefined && { color: inputColor }]}
    >
      {editable && r_type === R_TYPE_CHECK && (
        <FieldCheckButton
          toggleRight={toggleRight}
          check={checked}
          error={error}
          isValid={isValid}
          r_title={r_title}
          unCheckBgColor={unCheckBgColor}
          testID={checkIDButtonTestID}
        />
      )}
      {editable && r_type === R_TYPE_CONFIRM && value !== '' && (
        <RepeatMark matches={repeats(value, passwordObj?.value ?? '')} />
      )}
      {editable && r_type === R_TYPE_DROPDOWN && <DropdownIcon />}
      {children}
    </TextField>
  );
}

export const DropdownIcon = () => <Image source={dropdownIcon} />;

function RepeatMark({ matches }: { matches: boolean }) {
  const { t } = useTranslation();
  return (
    <Image
      source={matches ? checkIcon : failIcon}
      accessible
      accessibilityRole="image"
      accessibilityLabel={matches ? t('Verified') : t(PASSWORD_MISMATCH)}
      style={styles.mark}
    />
  );
}

const repeats = (value: string, password: string) => value === password && !passwordError(value);

const styles = StyleSheet.create({
  readOnly: { color: colors.danger },
  mark: { width: 16, height: 16 },
});
