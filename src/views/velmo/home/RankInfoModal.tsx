import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, radius, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import type { RankEntry, RankTierRow } from '@/store/game/content';
import { GameModal } from '@/views/velmo/components/GameModal';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { ProgressBar } from '@/views/velmo/components/ProgressBar';
import { RANK_TIER_ICONS } from '@/views/velmo/tables/ranks';
import { HOME_MODALS, type HomeModalProps } from './homeModals';

/** Shows how far the player is on the way to the next rank, and all tiers. */
export function RankInfoModal({ status, handle }: HomeModalProps) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  const rank = useAppSelector((state) => state.userVelmoReducer.rankUser);
  return (
    <GameModal
      visible={status}
      onClose={() => handle(HOME_MODALS.rank)}
      name={t('spoken.aboutRank')}
      style={styles.body}
    >
      {rank && <OwnRank rank={rank} />}
      <View style={styles.tiers}>
        <AppText accessibilityRole="header" size="title" weight="strong">
          Ranks
        </AppText>
        <View style={styles.list}>
          {RANK_TIER_ICONS.map(({ id, name, imageUrl }) => (
            <View key={id} style={styles.tier}>
              <Image source={imageUrl} style={styles.tierIcon} />
              <AppText size="small" tone="quiet" maxFontSizeMultiplier={1.2}>
                {name}
              </AppText>
            </View>
          ))}
        </View>
      </View>
    </GameModal>
  );
}

function OwnRank({ rank }: { rank: RankEntry }) {
  const styles = stylesFor(useGameMetrics());
  const { name, imageUrl, maxValue, score = 0, rankNext } = rank;
  return (
    <View style={styles.own}>
      <Image source={imageUrl} style={styles.large} />
      <AppText size="title" weight="bold" style={styles.caption}>
        {name}
      </AppText>
      <View style={styles.way}>
        <Step tier={rank} />
        <View style={styles.progress}>
          <ProgressBar
            label="Rank"
            value={maxValue ? score / maxValue : 1}
            color={colors.coin}
            style={styles.bar}
          />
          <AppText size="small">
            {formatNumber(score)}/{formatNumber(maxValue)}
          </AppText>
        </View>
        {rankNext ? <Step tier={rankNext} /> : <AppText style={styles.top}>Top rank</AppText>}
      </View>
    </View>
  );
}

const Step = ({ tier: { imageUrl, number } }: { tier: Partial<RankTierRow> }) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View style={styles.step}>
      <Image source={imageUrl} style={styles.stepIcon} />
      <AppText size="body">{number}</AppText>
    </View>
  );
};

const TIERS_HEIGHT = 220;
/** As high as its two rows, so that the player's own rank keeps some room. */
const LOW_TIERS_HEIGHT = 186;

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => {
  // An unfolded phone is wider, but not higher, so its pictures are as large as on a wide phone.
  const pictures = Math.min(width, 430);
  // Of the box with the tiers: nine tenths of the window's.
  const boxWidth = 0.81 * width;
  return {
    body: {
      height: 550,
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: 0,
      paddingVertical: 16,
    },
    own: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
    // Gives way in a low window.
    large: { width: pictures / 3.5, height: pictures / 3.5, flexShrink: 1, resizeMode: 'contain' },
    caption: { textTransform: 'capitalize' },
    way: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
    step: { alignItems: 'center' },
    stepIcon: { width: pictures / 6, height: pictures / 6 },
    progress: { alignItems: 'center' },
    bar: { width: width / 2.5, marginVertical: spacing.medium },
    top: { width: width / 6, textAlign: 'center' },
    tiers: {
      width: boxWidth,
      height: heightW < 600 ? LOW_TIERS_HEIGHT : TIERS_HEIGHT,
      alignItems: 'center',
      paddingVertical: spacing.small,
      borderRadius: radius.window,
      backgroundColor: colors.raised,
    },
    list: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      alignContent: 'space-evenly',
    },
    tier: { width: boxWidth / 3.5, alignItems: 'center', marginVertical: 5 },
    tierIcon: { width: pictures / 8.6, height: pictures / 8.6 },
  };
});
