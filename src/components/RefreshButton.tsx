import { Image, StyleSheet } from 'react-native';
import { BLOCKED_COLOR, BLOCKED_TEXT_COLOR } from '@/config/colorPalette';
import { colors, spacing } from '@/config/theme';
import loading from '@/static/images/loading.gif';
import refreshIcon from '@/static/images_v2/transfer/refresh.png';
import { AppText } from './AppText';
import { ToolButton } from './ToolButton';
import { useDelayedLoading } from './useDelayedLoading';

interface RefreshButtonProps {
  /** What it refreshes, for those who can't see its picture. */
  label: string;
  onPress: () => void;
  /** How long it stays disabled after the last press. */
  cooldownSeconds?: number;
  /** Whether the request of the last press is under way. */
  isBusy?: boolean;
  /** As low as a badge, to stand in a row of them. */
  isSmall?: boolean;
}

/** Fetches what is new in a list. It is disabled while it works, and during its cooldown. */
export function RefreshButton({
  label,
  onPress,
  cooldownSeconds = 0,
  isBusy = false,
  isSmall = false,
}: RefreshButtonProps) {
  const isSlow = useDelayedLoading(isBusy);
  const isCoolingDown = cooldownSeconds > 0;
  return (
    <ToolButton
      accessibilityLabel={label}
      disabled={isCoolingDown || isBusy}
      onPress={onPress}
      style={[isSmall && styles.small, isCoolingDown && styles.disabled]}
    >
      {isCoolingDown ? (
        <AppText
          size={isSmall ? 'tiny' : 'body'}
          maxFontSizeMultiplier={1.2}
          style={styles.seconds}
        >
          {cooldownSeconds}s
        </AppText>
      ) : (
        <Image
          source={isSlow ? loading : refreshIcon}
          style={isSmall ? styles.smallIcon : styles.icon}
        />
      )}
    </ToolButton>
  );
}

const styles = StyleSheet.create({
  small: {
    width: 'auto',
    minWidth: 32,
    height: 24,
    minHeight: 24,
    paddingHorizontal: spacing.hair,
    backgroundColor: colors.raised,
  },
  disabled: { backgroundColor: BLOCKED_COLOR },
  seconds: { color: BLOCKED_TEXT_COLOR },
  icon: { width: 25, height: 25 },
  smallIcon: { width: 22, height: 22 },
});
