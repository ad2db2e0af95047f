/*
 * Picks one of three looks for the button below the stage, purely from its props: claim, countdown
 * or watch. The parent owns the loading state and the seconds, and hears of a press through
 * onClaim.
 */
import { Image, ImageBackground, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, fontWeight } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import watchOn from '@/static/images/ads/ads-active.png';
import watchOff from '@/static/images/ads/ads-disable.png';
import plate from '@/static/images/ads/ads-disable-1.png';
import get from '@/static/images/ads/get.png';

interface AdRewardButtonProps {
  isComplete: boolean;
  isLoading: boolean;
  secondsLeft: number;
  onClaim: () => void;
}

/** Claims a complete reward. Before that it offers the next advertisement, or counts down to it. */
export function AdRewardButton(props: AdRewardButtonProps) {
  const { isComplete, isLoading, secondsLeft, onClaim } = props;
  const { t } = useTranslation();
  // Completeness is tested before the cooldown, so with 30 seconds left a complete reward can
  // still be claimed.
  if (isComplete) {
    return (
      <PressArea accessibilityLabel={t('get-item')} disabled={isLoading} onPress={onClaim}>
        <Image source={get} style={[styles.size, isLoading && styles.faint]} />
      </PressArea>
    );
  }
  // The countdown can arrive as 0 or less, and both mean that it is over. While it runs, a plain
  // picture without a press area is drawn.
  if (secondsLeft > 0) {
    return (
      <ImageBackground source={plate} style={[styles.size, styles.plate]}>
        <AppText style={styles.seconds}>{secondsLeft}s</AppText>
      </ImageBackground>
    );
  }
  // No advertisement network is connected, so the button has nothing to open.
  return (
    <PressArea accessibilityLabel={t('watch-btn-text')} disabled={isLoading}>
      <Image source={isLoading ? watchOff : watchOn} style={styles.size} />
    </PressArea>
  );
}

/**
 * All three looks share one size, so the page does not move when they change.
 */
const styles = StyleSheet.create({
  size: { width: 120, height: 65 },
  faint: { opacity: 0.5 },
  plate: { alignItems: 'center', justifyContent: 'center' },
  seconds: { fontSize: fontSize.heading, fontWeight: fontWeight.strong, color: colors.onDisabled },
});
