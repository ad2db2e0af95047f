import { Image, StyleSheet } from 'react-native';
import { BLOCKED_COLOR, BLOCKED_TEXT_COLOR } from '@/config/colorPalette';
import { colors, fontSize } from '@/config/theme';
import refreshIcon from '@/static/images_v2/transfer/refresh.png';
import { AppText } from './AppText';
import { PressArea } from './PressArea';

interface RefreshButtonProps {
  /** What it refreshes, for those who can't see the picture. */
  label: string;
  /** While it rests, it shows the seconds that are left and can't be pressed. */
  secondsLeft: number;
  onPress: () => void;
}

export function RefreshButton({ label, secondsLeft, onPress }: RefreshButtonProps) {
  const isResting = secondsLeft > 0;
  return (
    <PressArea
      accessibilityLabel={label}
      disabled={isResting}
      hitSlop={SLOP}
      onPress={onPress}
      style={[styles.button, isResting && styles.resting]}
    >
      {isResting ? (
        <AppText style={styles.seconds}>{secondsLeft}s</AppText>
      ) : (
        <Image source={refreshIcon} style={styles.icon} />
      )}
    </PressArea>
  );
}

const SLOP = { top: 7, bottom: 7, left: 4, right: 4 };

const styles = StyleSheet.create({
  button: {
    width: 45,
    height: 30,
    minHeight: 30,
    borderRadius: 20,
    backgroundColor: colors.line,
  },
  resting: { backgroundColor: BLOCKED_COLOR },
  seconds: { fontSize: fontSize.body, color: BLOCKED_TEXT_COLOR },
  icon: { width: 25, height: 25 },
});
