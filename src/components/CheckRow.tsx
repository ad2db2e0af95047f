import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, radius, spacing } from '@/config/theme';
import { AppText } from './AppText';
import { PressArea } from './PressArea';

interface CheckRowProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** Already translated. */
  label: string;
  /** One of several answers, of which the user picks one. */
  isRadio?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A checkbox with its label, or a radio button. */
export const CheckRow = ({ checked, onChange, label, isRadio, style }: CheckRowProps) => (
  <PressArea
    accessibilityRole={isRadio ? 'radio' : 'checkbox'}
    aria-checked={checked}
    onPress={() => onChange(!checked)}
    style={[styles.row, style]}
  >
    <View style={[styles.ring, checked && styles.checked]}>
      {checked && <View style={styles.dot} />}
    </View>
    <AppText size="small" style={styles.label}>
      {label}
    </AppText>
  </PressArea>
);

const RING = 22;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-start' },
  ring: {
    width: RING,
    height: RING,
    marginEnd: spacing.small,
    borderWidth: 2,
    borderRadius: radius.full,
    borderColor: colors.quiet,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: colors.action },
  dot: {
    width: RING / 2,
    height: RING / 2,
    borderRadius: radius.full,
    backgroundColor: colors.action,
  },
  label: { flexShrink: 1 },
});
