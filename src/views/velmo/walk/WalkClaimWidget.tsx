import { ImageBackground } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { WALK_REWARD_DOL } from '@/config/game/gameConstants';
import { SECTIONS_PER_DAY, STEPS_PER_SECTION } from '@/config/game/walk';
import { fontSize, fontWeight } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { walkBlue, walkMax } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { formatSteps } from './formatSteps';
import { useWalkClaim } from './useWalkClaim';
import { WalkAnimation } from './WalkAnimation';
import { ringSize, WalkRing } from './WalkRing';

/** Shows the steps towards the next reward, and becomes a button that claims it once there are enough. */
export function WalkClaimWidget() {
  const styles = stylesFor(useGameMetrics());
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

const stylesFor = sizedStyles((metrics: GameMetrics) => {
  const size = 0.6 * ringSize(metrics);
  return {
    badge: { width: size, height: size, alignItems: 'center' },
    // Below the sign in the upper half of the picture.
    steps: {
      marginTop: 0.48 * size,
      fontSize: fontSize.heading,
      lineHeight: 22,
      fontWeight: fontWeight.strong,
    },
  };
});
