import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, radius, spacing } from '@/config/theme';
import check from '@/static/images/icon/Check.png';

interface AccountTileProps {
  icon: ImageSourcePropType;
  /** Already translated. */
  label: string;
  onPress: () => void;
  /** Nothing is left to do there, so it can't be pressed any more. */
  isDone?: boolean;
  testID?: string;
}

/** Leads to a page where the user looks after one thing of the account. */
export const AccountTile = ({ icon, label, onPress, isDone = false, testID }: AccountTileProps) => (
  <PressArea
    disabled={isDone}
    accessibilityState={{ disabled: isDone, checked: isDone }}
    onPress={onPress}
    testID={testID}
    style={[styles.tile, isDone && styles.done]}
  >
    <Image source={icon} style={[styles.icon, isDone && styles.doneIcon]} />
    <AppText numberOfLines={2} tone={isDone ? 'quiet' : 'text'} style={styles.label}>
      {label}
    </AppText>
    {isDone && <Image source={check} style={styles.check} />}
  </PressArea>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    gap: spacing.small,
    minHeight: 88,
    padding: spacing.small,
    borderWidth: 1,
    borderColor: colors.raised,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  done: { borderColor: colors.line, backgroundColor: colors.clear },
  icon: { width: 30, height: 30 },
  doneIcon: { opacity: 0.6 },
  label: { textAlign: 'center' },
  check: { position: 'absolute', top: spacing.small, end: spacing.small, width: 20, height: 20 },
});
