import { ImageBackground, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { WALK_REWARD_DOL } from '@/config/game/gameConstants';
import { SECTIONS_PER_DAY, STEPS_PER_SECTION } from '@/config/game/walk';
import { fontSize, fontWeight } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { walkBlue, walkMax } from '@/views/velmo/components/gameIcons';
import { formatSteps } from './formatSteps';
import { useWalkClaim } from './useWalkClaim';
import { WalkAnimation } from './WalkAnimation';
import { RING_SIZE, WalkRing } from './WalkRing';

/** Shows the steps towards the next reward, and becomes a button that claims it once there are enough. */
export function WalkClaimWidget() {
  const { t } = useTranslation();
  const { claimed, claimableSteps, canClaim, claim } = useWalkClaim();
  if (canClaim) {
    return (
      <PressArea
        accessibilityLabel={t('spoken.claim', { reward: `${WALK_REWARD_DOL} Dol` })}
        onPress={claim}
      >
        <WalkAnimation />
      </PressArea>
    );
  }
  const isFull = claimed === SECTIONS_PER_DAY;
  return (
    <WalkRing claimed={claimed}>
      <ImageBackground source={isFull ? walkMax : walkBlue} style={styles.badge}>
        <AppText maxFontSizeMultiplier={1.2} style={styles.steps}>
          {isFull
            ? formatSteps(claimed * STEPS_PER_SECTION)
            : Math.min(claimableSteps, STEPS_PER_SECTION)}
        </AppText>
      </ImageBackground>
    </WalkRing>
  );
}

const BADGE = 0.6 * RING_SIZE;

const styles = StyleSheet.create({
  badge: { width: BADGE, height: BADGE, alignItems: 'center' },
  // Below the sign in the upper half of the picture.
  steps: {
    marginTop: 0.48 * BADGE,
    fontSize: fontSize.heading,
    lineHeight: 22,
    fontWeight: fontWeight.strong,
  },
});
