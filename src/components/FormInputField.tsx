import { type ComponentProps, type ComponentRef, type Ref, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { colors, controlSize, fontFamily, fontSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { TextInput } from '@/platform/TextInput';
import { validatePassword } from '@/rules/passwordRules';
import checkIcon from '@/static/images/icon/Check.png';
import failIcon from '@/static/images/icon/Check_fail.png';
import dropdownIcon from '@/static/images/icon/Dropdown.png';
import eyeIcon from '@/static/images/icon/Eye.png';
import eyeOffIcon from '@/static/images/icon/Eye_off.png';
import { FieldCheckButton } from './FieldCheckButton';
import { PressArea } from './PressArea';

/** One field of a form, as its page holds it. */
export interface InputFieldState {
  value: string;
  /** Empty while nothing is wrong. */
  error: string | readonly string[];
  /** True only once the page's rule has accepted the value. */
  isValid: boolean;
}

export const EMPTY_FIELD: InputFieldState = { value: '', error: '', isValid: false };

/** The state after the page's rule: an error, or nothing for a good value. */
export const judged = (
  { value }: InputFieldState,
  error: InputFieldState['error'] | undefined,
): InputFieldState => ({ value, error: error ?? '', isValid: !error?.length });

/** What stands at the end of a field. */
export const R_TYPE_CHECK = 'check';
export const R_TYPE_CONFIRM = 'confirm';
export const R_TYPE_DROPDOWN = 'dropdown';

export type FieldInput = ComponentRef<typeof TextInput>;

type InputProps = Pick<
  ComponentProps<typeof TextInput>,
  | 'autoComplete'
  | 'keyboardType'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'testID'
  | 'textAlign'
  | 'textContentType'
>;

interface FormInputFieldProps extends InputProps {
  /** To move the focus here from the field before. */
  ref?: Ref<FieldInput>;
  valueObj: InputFieldState;
  setValue: (state: InputFieldState) => void;
  /** Called after `setValue`, with the text as typed. */
  onChange?: (text: string) => void;
  onEndEditting?: () => void;
  /** Already translated; it also names the field to a screen reader. */
  placeholder?: string;
  icon?: ImageSourcePropType;
  password?: boolean;
  editable?: boolean;
  margin?: number;
  /** Wins over the colour of a field that can't be edited. */
  inputColor?: string;
  /** Wins over the colour of an error. */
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
 * A form's line of text. The page keeps the state and judges it when editing ends; the field shows
 * the verdict by the colour of its line.
 */
export function FormInputField({
  valueObj,
  setValue,
  onChange,
  onEndEditting,
  placeholder,
  icon,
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
  ...input
}: FormInputFieldProps) {
  const { value, error, isValid } = valueObj;
  const [shown, setShown] = useState(false);
  const wrong = !isValid && error.length > 0;

  const change = (text: string) => {
    // No password has blanks: keyboards and pasting add them unasked.
    setValue({ value: password ? text.replace(/\s/g, '') : text, error: '', isValid: false });
    onChange?.(text);
  };

  return (
    <View
      style={[
        styles.row,
        wrong && styles.wrong,
        bottomLineColor !== undefined && { borderColor: bottomLineColor },
        Boolean(margin) && { margin },
      ]}
    >
      {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <TextInput
        {...(password ? PASSWORD_ENTRY : PLAIN_ENTRY)}
        {...input}
        value={value}
        onChangeText={change}
        onEndEditing={() => onEndEditting?.()}
        editable={editable}
        secureTextEntry={password && !shown}
        placeholder={placeholder}
        placeholderTextColor={colors.quiet}
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        underlineColorAndroid={colors.clear}
        style={[
          styles.input,
          !editable && styles.readOnly,
          inputColor !== undefined && { color: inputColor },
        ]}
      />
      {password && editable && (
        <PressArea
          accessibilityRole="switch"
          accessibilityLabel="Show password"
          aria-checked={shown}
          onPress={() => setShown(!shown)}
          style={styles.eye}
        >
          <Image source={shown ? eyeOffIcon : eyeIcon} style={styles.icon} />
        </PressArea>
      )}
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
      {editable && r_type === R_TYPE_CONFIRM && (
        <RepeatMark matches={repeats(value, passwordObj?.value ?? '')} />
      )}
      {editable && r_type === R_TYPE_DROPDOWN && <DropdownIcon />}
    </View>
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
      accessibilityLabel={matches ? t('Verified') : t('Validate_pw.not_match')}
      style={styles.mark}
    />
  );
}

const repeats = (value: string, password: string) =>
  value === password && validatePassword(value).length === 0;

/** What the phone's keyboard and its password manager make of a field, unless its page says more. */
const PLAIN_ENTRY: InputProps = { textContentType: 'none', returnKeyType: 'done' };
const PASSWORD_ENTRY: InputProps = {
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
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.line,
    backgroundColor: colors.raised,
  },
  wrong: { borderColor: colors.danger },
  icon: { width: 24, height: 24 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: controlSize.input - 2,
    paddingVertical: spacing.small,
    paddingHorizontal: 0,
    fontFamily,
    fontSize: fontSize.body,
    color: colors.text,
  },
  readOnly: { color: colors.danger },
  eye: { marginEnd: (24 - controlSize.touch) / 2 },
  mark: { width: 16, height: 16 },
});
