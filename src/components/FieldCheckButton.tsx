import { StyleSheet, View } from 'react-native';
import { colors, controlSize, fontSize, fontWeight, spacing } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { AnnouncedText } from './AnnouncedText';
import { buttonLooks } from './AppButton';
import { AppText } from './AppText';
import { PressArea } from './PressArea';

interface FieldCheckButtonProps {
  toggleRight?: () => void;
  /** Whether the check has been run. */
  check: boolean;
  error: string;
  isValid: boolean;
  r_title?: string;
  /** The background while the button can be pressed. */
  unCheckBgColor?: string;
  testID?: string;
}

/** Starts the check of a field's value, and shows its result. */
export function FieldCheckButton({
  toggleRight,
  check,
  error,
  isValid,
  r_title,
  unCheckBgColor,
  testID,
}: FieldCheckButtonProps) {
  const { t } = useTranslation();
  const wrong = error.length > 0;
  if (!check && isValid) {
    return (
      <PressArea testID={testID} onPress={toggleRight}>
        <Chip look="ready" title={r_title} ground={unCheckBgColor} />
      </PressArea>
    );
  }
  if (check && isValid)
    return wrong ? null : <Chip look="passed" title="V" spoken={t('Verified')} />;
  if (check && wrong) return <Chip look="failed" title="X" spoken={messageText(t, error)} />;
  return (
    <View accessible accessibilityRole="button" aria-disabled>
      <Chip look="idle" title={r_title} />
    </View>
  );
}

interface ChipProps {
  look: keyof typeof looks;
  title?: string;
  /** What a screen reader says instead of the title. */
  spoken?: string;
  ground?: string;
}

function Chip({ look, title, spoken, ground }: ChipProps) {
  const { container, label } = looks[look];
  // The page shows a message when a check has failed, but not when it has passed.
  const Words = look === 'passed' ? AnnouncedText : AppText;
  return (
    <View style={[styles.chip, container, ground !== undefined && { backgroundColor: ground }]}>
      <Words accessibilityLabel={spoken} style={[styles.title, label]}>
        {title}
      </Words>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: controlSize.touch,
    // Burmese lines are twice as high as others, and still have to lie inside the field.
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: spacing.block,
    paddingVertical: 2,
    borderRadius: 10,
  },
  title: {
    fontSize: fontSize.small,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  failed: { backgroundColor: colors.danger },
});

const { submit, disabled } = buttonLooks;

const looks = {
  idle: disabled,
  ready: submit,
  passed: submit,
  failed: { container: styles.failed, label: submit.label },
};
