import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import {
  BLOCKED_COLOR,
  BLOCKED_TEXT_COLOR,
  CANCEL_COLOR,
  CANCEL_TEXT_COLOR,
  CONFIRM_COLOR,
  CONFIRM_TEXT_COLOR,
} from '@/config/colorPalette';
import { controlSize, fontWeight, radius, spacing } from '@/config/theme';
import { AppText } from './AppText';
import { dialogStylesFor } from './confirmModalStyles';
import { PressArea } from './PressArea';

/** A form's button keeps the disabled look until the form can be sent. */
export const BUTTON_TYPE = { submit: 'submit', cancel: 'cancel', disabled: 'disabled' } as const;

type ButtonType = (typeof BUTTON_TYPE)[keyof typeof BUTTON_TYPE];

interface AppButtonProps {
  /** Already translated. */
  title?: string | null;
  /** Without a type the button is disabled. */
  type?: ButtonType;
  /**
   * `row` shares a row with other buttons, `page` stands alone and fills the page's width, `dialog` shares
   * the last row of a dialog.
   */
  size?: 'row' | 'page' | 'dialog';
  onPress?: (() => void) | null;
  /** Shows the title as it is written instead of in capitals. */
  lowerCase?: boolean;
  bgStyle?: StyleProp<ViewStyle>;
  /** For the cancel look only. */
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** The button of the whole app. A form with two of them takes `FormButtons`. */
export function AppButton({
  title,
  type = BUTTON_TYPE.disabled,
  size = 'row',
  onPress,
  lowerCase = false,
  bgStyle,
  textStyle,
  testID,
}: AppButtonProps) {
  const disabled = type === BUTTON_TYPE.disabled;
  const dialogStyles = dialogStylesFor(useWindowDimensions());
  return (
    <PressArea
      disabled={disabled}
      onPress={onPress}
      testID={disabled ? undefined : testID}
      style={[
        styles.button,
        size === 'dialog' ? dialogStyles.btn : styles[size],
        buttonLooks[type].container,
        bgStyle,
      ]}
    >
      <AppText
        style={[
          styles.appButtonText,
          !lowerCase && styles.capitals,
          buttonLooks[type].label,
          type === BUTTON_TYPE.cancel && textStyle,
        ]}
      >
        {title}
      </AppText>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: controlSize.button,
    paddingHorizontal: spacing.small,
    paddingVertical: spacing.hair,
    borderWidth: 1,
    borderRadius: radius.control,
    alignItems: 'center',
    justifyContent: 'center',
  },
  appButtonText: {
    // A long word breaks rather than leave the button.
    maxWidth: '100%',
    fontSize: 15,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
  },
  capitals: { textTransform: 'uppercase' },
  row: { flex: 1, minWidth: 60, marginHorizontal: 20 },
  page: { alignSelf: 'stretch' },
  containerSubmit: { backgroundColor: CONFIRM_COLOR, borderColor: CONFIRM_COLOR },
  containerCancle: { backgroundColor: CANCEL_COLOR, borderColor: CANCEL_TEXT_COLOR },
  containerDisable: { backgroundColor: BLOCKED_COLOR, borderColor: BLOCKED_COLOR },
  appButtonSubmit: { color: CONFIRM_TEXT_COLOR },
  appButtonCalcel: { color: CANCEL_TEXT_COLOR },
  appButtonDisable: { color: BLOCKED_TEXT_COLOR },
});

/** The colours of the types, for pieces with a shape of their own. */
export const buttonLooks = {
  submit: { container: styles.containerSubmit, label: styles.appButtonSubmit },
  cancel: { container: styles.containerCancle, label: styles.appButtonCalcel },
  disabled: { container: styles.containerDisable, label: styles.appButtonDisable },
};
