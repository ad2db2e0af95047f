import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, controlSize, fontSize, radius, spacing } from '@/config/theme';

interface RegisterButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  /** Wins over the button's own ground and border. */
  btnStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const RegisterButton = ({
  title,
  disabled = false,
  btnStyle,
  ...press
}: RegisterButtonProps) => (
  <PressArea
    {...press}
    disabled={disabled}
    style={[styles.button, disabled && styles.waiting, btnStyle]}
  >
    <AppText weight="strong" style={[styles.title, disabled && styles.quiet]}>
      {title}
    </AppText>
  </PressArea>
);

const styles = StyleSheet.create({
  button: {
    minHeight: controlSize.button,
    paddingHorizontal: spacing.block,
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.action,
    backgroundColor: colors.action,
  },
  waiting: { borderColor: colors.disabled, backgroundColor: colors.disabled },
  title: {
    fontSize: fontSize.body,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: colors.onAction,
  },
  quiet: { color: colors.onDisabled },
});
