import { ImageBackground } from 'react-native';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { JACKPOT_TEXT } from '@/config/game/gameIds';
import { colors, fontWeight } from '@/config/theme';
import { AnimatedView } from '@/platform/AnimatedView';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import ribbon from '@/views/velmo/static/game/bg-result.png';
import { dropping } from './reelMotion';

/** Tells the prize of the last spin, in the words of the service. */
export function PrizeRibbon({ result }: { result: string | undefined }) {
  const styles = stylesFor(useGameMetrics());
  const Words = result ? AnnouncedText : AppText;
  return (
    <ImageBackground source={ribbon} resizeMode="stretch" style={styles.ribbon}>
      <AnimatedView motion={result ? dropping : undefined} testID="spinResult">
        <Words
          numberOfLines={1}
          maxFontSizeMultiplier={1}
          style={[styles.text, result === JACKPOT_TEXT && styles.jackpot]}
        >
          {result ?? 'Good luck!'}
        </Words>
      </AnimatedView>
    </ImageBackground>
  );
}

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => ({
  ribbon: {
    // Above the light of a jackpot.
    zIndex: 1,
    width: width / 2,
    height: heightW / 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // The band is a little above the middle of the picture, because its ends hang down.
    paddingBottom: heightW / 15 / 9,
  },
  text: { fontSize: 17, lineHeight: 22, fontWeight: fontWeight.strong },
  jackpot: { color: colors.coin },
}));
