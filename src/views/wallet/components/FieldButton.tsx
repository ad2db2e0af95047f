import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, fontWeight, spacing } from '@/config/theme';

interface FieldButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/** A button at the end of a field. */
export const FieldButton = ({ title, onPress, disabled = false, testID }: FieldButtonProps) => (
  <PressArea
    testID={testID}
    disabled={disabled}
    onPress={onPress}
    style={[fieldEnd.box, disabled ? styles.disabled : styles.ready]}
  >
    <AppText
      size="small"
      numberOfLines={1}
      adjustsFontSizeToFit
      tone={disabled ? 'onDisabled' : 'action'}
      style={styles.title}
    >
      {title}
    </AppText>
  </PressArea>
);

/** The box of everything that stands at the end of a field. */
export const fieldEnd = StyleSheet.create({
  row: { paddingEnd: spacing.hair },
  box: {
    // A long word makes it wider, before its letters shrink.
    minWidth: 80,
    maxWidth: 112,
    height: 40,
    minHeight: 40,
    paddingHorizontal: spacing.small,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

const styles = StyleSheet.create({
  ready: { backgroundColor: colors.line },
  disabled: { backgroundColor: colors.disabled },
  title: { fontWeight: fontWeight.strong, textTransform: 'uppercase' },
});
