import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useAppSelector } from '@/store';
import type { RankTierRow } from '@/store/game/content';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { AnimatedBar } from './AnimatedBar';

interface RankProgressProps {
  /** The player's points after the fight, and how much it has changed them. */
  points: number;
  change: number;
  isWon: boolean;
}

/** The way from the player's rank to the next one. The bar moves from the old points to the new. */
export function RankProgress({ points, change, isWon }: RankProgressProps) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const rank = useAppSelector((state) => state.userVelmoReducer.rankUser);
  const max = rank?.maxValue ?? 0;
  // After a step up, the old points belong to the rank below, and the bar begins empty.
  const share = (reached: number) => (max ? Math.min(1, Math.max(0, reached / max)) : 0);
  return (
    <View style={styles.line}>
      <Tier {...rank} />
      <View style={styles.progress}>
        <AnimatedBar
          width={barWidth(metrics)}
          height={12}
          color={colors.coin}
          oldShare={share(points - change)}
          share={share(points)}
          duration={600}
        />
        <AppText size="small" maxFontSizeMultiplier={1.2} style={styles.points}>
          {`${formatNumber(points)}/${formatNumber(max)} `}
          <AppText tone={isWon ? 'action' : 'danger'}>{`(${isWon ? '+' : ''}${change})`}</AppText>
        </AppText>
      </View>
      <View style={styles.next}>
        <Tier {...rank?.rankNext} />
      </View>
    </View>
  );
}

const Tier = ({ imageUrl, name }: Partial<RankTierRow>) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View style={styles.tier}>
      <Image source={imageUrl} style={styles.shield} />
      <AppText size="tiny" tone="quiet" numberOfLines={1} maxFontSizeMultiplier={1.2}>
        {name}
      </AppText>
    </View>
  );
};

const barWidth = ({ width }: GameMetrics) => 0.42 * width;

const stylesFor = sizedStyles((metrics: GameMetrics) => ({
  line: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    marginVertical: spacing.block,
  },
  progress: {
    width: barWidth(metrics),
    alignItems: 'center',
    gap: spacing.hair,
    paddingTop: spacing.small,
  },
  points: { textAlign: 'center' },
  tier: { alignItems: 'center', minWidth: 66 },
  shield: { width: 40, height: 40 },
  next: { opacity: 0.5 },
}));
