import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import check from '@/static/images/icon/Check.png';

interface AccountTileProps {
  icon: ImageSourcePropType;
  /** Already translated. */
  label: string;
  /** Without it the tile can't be pressed. */
  onPress?: () => void;
  /** Nothing is left to do there, so it can't be pressed any more. */
  isDone?: boolean;
  /** For a page with many other things. */
  isSmall?: boolean;
}

const IN_TWO_LINES = { numberOfLines: 2 } as const;
/** With smaller letters if need be: a single word would be broken anywhere. */
const IN_ONE_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true } as const;

/** Leads to a page where the user looks after one thing of the account. */
export function AccountTile({
  icon,
  label,
  onPress,
  isDone = false,
  isSmall = false,
}: AccountTileProps) {
  const { t } = useTranslation();
  const disabled = isDone || !onPress;
  const look = isDone ? looks.done : looks[disabled ? 'disabled' : 'open'];
  return (
    <PressArea
      disabled={disabled}
      // A screen reader doesn't see the check.
      accessibilityLabel={isDone ? `${label}, ${t('registerComplete.title')}` : undefined}
      onPress={onPress}
      style={[styles.tile, isSmall && styles.smallTile, look.tile]}
    >
      <Image
        source={icon}
        style={[styles.icon, isSmall && styles.smallIcon, disabled && styles.faint]}
      />
      <AppText
        {...(/\s/.test(label) ? IN_TWO_LINES : IN_ONE_LINE)}
        size={isSmall ? 'small' : undefined}
        tone={look.label}
        style={styles.label}
      >
        {label}
      </AppText>
      {isDone && <Image source={check} style={[styles.check, isSmall && styles.smallCheck]} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    gap: spacing.small,
    minHeight: 88,
    padding: spacing.small,
    borderWidth: 1,
    borderRadius: radius.control,
  },
  smallTile: { gap: 2, minHeight: 55, paddingVertical: spacing.hair },
  open: { borderColor: colors.raised, backgroundColor: colors.raised },
  done: { borderColor: colors.line, backgroundColor: colors.clear },
  disabled: { borderColor: colors.disabled, backgroundColor: colors.disabled },
  icon: { width: 30, height: 30 },
  smallIcon: { width: 20, height: 20 },
  faint: { opacity: 0.6 },
  label: { textAlign: 'center' },
  check: { position: 'absolute', top: spacing.small, end: spacing.small, width: 20, height: 20 },
  smallCheck: { width: 14, height: 14 },
});

const looks = {
  open: { tile: styles.open, label: 'text' },
  done: { tile: styles.done, label: 'quiet' },
  disabled: { tile: styles.disabled, label: 'onDisabled' },
} as const;
