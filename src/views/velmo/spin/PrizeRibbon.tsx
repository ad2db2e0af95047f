import { ImageBackground, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { JACKPOT_TEXT } from '@/config/game/gameIds';
import { colors, fontWeight } from '@/config/theme';
import { AnimatedView } from '@/platform/AnimatedView';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';
import ribbon from '@/views/velmo/static/game/bg-result.png';
import { dropping, WINDOW } from './reelMotion';

/** Tells the prize of the last spin, in the words of the service. */
export const PrizeRibbon = ({ result }: { result: string | undefined }) => (
  <ImageBackground source={ribbon} resizeMode="stretch" style={styles.ribbon}>
    <AnimatedView
      motion={result ? dropping : undefined}
      accessibilityLiveRegion="polite"
      testID="spinResult"
    >
      <AppText
        numberOfLines={1}
        maxFontSizeMultiplier={1}
        style={[styles.text, result === JACKPOT_TEXT && styles.jackpot]}
      >
        {result ?? 'Good luck!'}
      </AppText>
    </AnimatedView>
  </ImageBackground>
);

const styles = StyleSheet.create({
  ribbon: {
    // Above the light of a jackpot.
    zIndex: 1,
    width: WINDOW,
    height: GAME_METRICS.heightW / 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // The band is a little above the middle of the picture, because its ends hang down.
    paddingBottom: GAME_METRICS.heightW / 15 / 9,
  },
  text: { fontSize: 17, lineHeight: 22, fontWeight: fontWeight.strong },
  jackpot: { color: colors.coin },
});
