/*
 * Shows a round in two states. Once announced, it has the icon, the player's share and an empty
 * bar; when isDecided turns true, the bar fills up to the score and the outcome appears beside it.
 * The score is worked out here from both strengths by the functions of the timeline, so the row
 * needs no result from outside.
 */
import { Image, type ImageSourcePropType, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { AnimatedView } from '@/platform/AnimatedView';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { AnimatedBar } from './AnimatedBar';
import { droppingIn } from './fightMotion';
import { isRoundWon, standingOf } from './fightTimeline';

interface RoundRowProps {
  icon: ImageSourcePropType;
  /** The ability that decides the round. */
  ability: string;
  /** How strong both fighters are in this round, in per cent. */
  own: number;
  rivals: number;
  /**
   * Until this is true, neither the score nor the outcome may be visible, although both are known
   * already.
   */
  isDecided: boolean;
}

/**
 * Changes the first letter only: "power" becomes "Power". An empty word stays empty.
 */
const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** One round. Its bar fills and its outcome drops in once it is decided. */
export function RoundRow({ icon, ability, own, rivals, isDecided }: RoundRowProps) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  // The score is 50 plus the lead: 60 against 40 gives 70, which fills the bar to 0.7.
  const standing = standingOf(own, rivals);
  // A score of exactly 50 wins, so a tie goes to the player.
  const isWon = isRoundWon(standing);
  // The share is never shown below 5%, so an own value of 2 reads as 5%. The score still uses the
  // 2.
  return (
    <View style={styles.row}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.lines}>
        <AppText size="small" maxFontSizeMultiplier={1.2}>
          {`${capitalized(ability)}: your share is ${Math.max(own, 5)}%`}
        </AppText>
        <View style={styles.line}>
          <AppText size="tiny" tone="quiet" maxFontSizeMultiplier={1.2}>
            Score
          </AppText>
          <AnimatedBar
            width={0.48 * metrics.width}
            height={18}
            color={colors.second}
            share={isDecided ? standing / 100 : 0}
            duration={1000}
          >
            <View style={styles.middle} />
            {isDecided && (
              <AppText
                maxFontSizeMultiplier={1.2}
                style={styles.standing}
              >{`${standing}%`}</AppText>
            )}
          </AnimatedBar>
          {isDecided && (
            <AnimatedView motion={droppingIn}>
              <AppText maxFontSizeMultiplier={1.2} weight="bold" tone={isWon ? 'action' : 'danger'}>
                {isWon ? 'You won' : 'You lost'}
              </AppText>
            </AnimatedView>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The line has a fixed height of 22, so the row doesn't grow when the outcome drops in. The
 * score's line height equals the bar's 18, which centres the text in it. At a width of 400 the
 * icon would be 47 high, but a heightW of 600 limits it to 42.
 */
const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: {
    width: width / 8.5,
    height: width / 8.5,
    // On an unfolded phone, three of them would be higher than their place.
    maxHeight: 0.07 * heightW,
    marginEnd: spacing.medium,
    resizeMode: 'contain',
  },
  lines: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, height: 22 },
  middle: {
    position: 'absolute',
    start: '50%',
    width: 1,
    height: '100%',
    backgroundColor: colors.quiet,
  },
  standing: {
    position: 'absolute',
    start: spacing.small,
    fontSize: fontSize.tiny,
    lineHeight: 18,
    fontWeight: fontWeight.strong,
  },
}));
