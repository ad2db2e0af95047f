import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, controlSize, fontWeight, spacing } from '@/config/theme';
import { AppText } from './AppText';
import { PressArea } from './PressArea';

/** A form's button keeps the disabled look until the form can be sent. */
export const BUTTON_TYPE = { submit: 'submit', cancel: 'cancel', disabled: 'disabled' } as const;

export type ButtonType = (typeof BUTTON_TYPE)[keyof typeof BUTTON_TYPE];

interface AppButtonProps {
  /** Already translated. */
  title?: string;
  /** Without a type the button is disabled. */
  type?: ButtonType;
  onPress?: () => void;
  /** Shows the title as it is written instead of in capitals. */
  lowerCase?: boolean;
  bgStyle?: StyleProp<ViewStyle>;
  /** For the cancel look only. */
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A button takes an equal share of its row: put it into one, also when it stands alone. */
export function AppButton({
  title,
  type = BUTTON_TYPE.disabled,
  onPress,
  lowerCase = false,
  bgStyle,
  textStyle,
  testID,
}: AppButtonProps) {
  const look = looks[type];
  const disabled = type === BUTTON_TYPE.disabled;
  return (
    <PressArea
      disabled={disabled}
      onPress={onPress}
      testID={disabled ? undefined : testID}
      style={[styles.appButtonContainer, look.container, bgStyle]}
    >
      <AppText
        style={[
          styles.appButtonText,
          !lowerCase && styles.capitals,
          look.label,
          type === BUTTON_TYPE.cancel && textStyle,
        ]}
      >
        {title}
      </AppText>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  appButtonContainer: {
    flex: 1,
    minWidth: 60,
    minHeight: controlSize.button,
    marginHorizontal: 20,
    paddingHorizontal: spacing.small,
    paddingVertical: spacing.hair,
    borderWidth: 1,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  containerSubmit: { backgroundColor: colors.action, borderColor: colors.action },
  containerCancle: { backgroundColor: colors.clear, borderColor: colors.action },
  containerDisable: { backgroundColor: colors.disabled, borderColor: colors.disabled },
  appButtonText: {
    // A long word breaks rather than leave the button.
    maxWidth: '100%',
    fontSize: 15,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
  },
  capitals: { textTransform: 'uppercase' },
  appButtonSubmit: { color: colors.onAction },
  appButtonCalcel: { color: colors.action },
  appButtonDisable: { color: colors.onDisabled },
});

const looks = {
  submit: { container: styles.containerSubmit, label: styles.appButtonSubmit },
  cancel: { container: styles.containerCancle, label: styles.appButtonCalcel },
  disabled: { container: styles.containerDisable, label: styles.appButtonDisable },
};
