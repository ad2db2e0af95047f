import { Image, StyleSheet, View } from 'react-native';
import { buttonLooks } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, controlSize, fontWeight, radius, spacing } from '@/config/theme';
import shutter from '@/static/kycAction/iconShutter.png';

interface KycButtonProps {
  /** Already translated. */
  title: string;
  onPress: () => void;
  disabled?: boolean;
}

export const KycFilledButton = (button: KycButtonProps) => (
  <LabelledButton {...button} look={buttonLooks[button.disabled ? 'disabled' : 'submit']} />
);

export const KycOutlineButton = (button: KycButtonProps) => (
  <LabelledButton {...button} look={buttonLooks.cancel} />
);

const LabelledButton = ({
  title,
  onPress,
  disabled,
  look,
}: KycButtonProps & { look: (typeof buttonLooks)['submit' | 'cancel' | 'disabled'] }) => (
  // The flow's callbacks take a step, which the event of the press must not be.
  <PressArea disabled={disabled} onPress={() => onPress()} style={[styles.button, look.container]}>
    <AppText style={[styles.content, look.label]}>{title}</AppText>
  </PressArea>
);

/** Takes the photo. `label` is for those who can't see the picture. */
export const KycShutterButton = ({
  label,
  onPress,
  disabled,
}: Omit<KycButtonProps, 'title'> & { label: string }) => (
  <PressArea
    accessibilityLabel={label}
    disabled={disabled}
    onPress={() => onPress()}
    style={[styles.cameraContainer, buttonLooks[disabled ? 'disabled' : 'submit'].container]}
  >
    <Image source={shutter} style={[styles.shutter, disabled && styles.resting]} />
  </PressArea>
);

/** For a page with little room. No page has one yet. */
export const KycSmallButton = ({ onPress }: Pick<KycButtonProps, 'onPress'>) => (
  <PressArea onPress={() => onPress()}>
    <View style={[styles.small, buttonLooks.submit.container]}>
      <AppText style={[styles.content, buttonLooks.submit.label]}>OK</AppText>
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  button: {
    // Grows with a long label rather than break it.
    minWidth: 150,
    flexShrink: 1,
    paddingHorizontal: spacing.small,
    minHeight: controlSize.button,
    borderWidth: 1,
    borderRadius: radius.control,
  },
  content: {
    fontSize: 15,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  cameraContainer: { width: 135, height: controlSize.button, borderRadius: radius.control },
  shutter: { width: 34, height: 34 },
  resting: { tintColor: colors.onDisabled },
  small: { width: 80, minHeight: 30, justifyContent: 'center', borderRadius: radius.full },
});
