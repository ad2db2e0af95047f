import { Image, StyleSheet } from 'react-native';
import { BLOCKED_COLOR, BLOCKED_TEXT_COLOR } from '@/config/colorPalette';
import loading from '@/static/images/loading.gif';
import refreshIcon from '@/static/images_v2/transfer/refresh.png';
import { AppText } from './AppText';
import { ToolButton } from './ToolButton';
import { useLongWait } from './useLongWait';

interface RefreshButtonProps {
  /** What it refreshes, for those who can't see its picture. */
  label: string;
  onPress: () => void;
  /** How long it still rests after the last press. */
  cooldownSeconds?: number;
  /** Whether the request of the last press is under way. */
  isBusy?: boolean;
}

/** Fetches what is new in a list. It can't be pressed while it works or rests. */
export function RefreshButton({
  label,
  onPress,
  cooldownSeconds = 0,
  isBusy = false,
}: RefreshButtonProps) {
  const isSlow = useLongWait(isBusy);
  const isResting = cooldownSeconds > 0;
  return (
    <ToolButton
      accessibilityLabel={label}
      disabled={isResting || isBusy}
      onPress={onPress}
      style={isResting && styles.resting}
    >
      {isResting ? (
        <AppText size="body" maxFontSizeMultiplier={1.2} style={styles.seconds}>
          {cooldownSeconds}s
        </AppText>
      ) : (
        <Image source={isSlow ? loading : refreshIcon} style={styles.icon} />
      )}
    </ToolButton>
  );
}

const styles = StyleSheet.create({
  resting: { backgroundColor: BLOCKED_COLOR },
  seconds: { color: BLOCKED_TEXT_COLOR },
  icon: { width: 25, height: 25 },
});
