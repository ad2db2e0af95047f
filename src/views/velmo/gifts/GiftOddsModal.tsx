/*
 * Shows the table of gift tiers with their chances inside a GiftCard, under a short explanation.
 * The rows come straight from GIFT_TIERS, in the order of that list, so a change there shows here
 * without further work. Closing clears the flag in the store that GiftBox sets.
 */
import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { GIFT_COIN, GIFT_TIERS } from '@/config/game/giftTiers';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { GameButton } from '@/views/velmo/components/GameButton';
import { iconGift } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GiftCard } from './GiftCard';

/** Lists what a gift can hold, and how likely that is. */
export default function GiftOddsModal() {
  // The metrics size both the card and its button. The button takes 30 per cent of the width but
  // at least 120: a width of 390 would give 117, so it gets 120, and one of 500 gives 150.
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <GiftCard
      title="Lucky gift"
      onClose={() => dispatch(gameActions.showRandomBoxPopup(false))}
      style={styles.card}
      // There are no rewarded advertisements yet, so there is no gift to get.
      action={
        <GameButton disabled height={40} width={Math.max(0.3 * metrics.width, 120)}>
          {` ${t('get-item')} `}
        </GameButton>
      }
    >
      <AppText style={styles.explanation}>
        {`${t('lucky-box-intro-1')}\n${t('lucky-box-intro-2')}`}
      </AppText>
      <View style={styles.table}>
        <View style={[styles.row, styles.head]}>
          <AppText caption style={styles.picture}>
            Gift
          </AppText>
          <AppText caption style={styles.name}>
            Size
          </AppText>
          <AppText caption style={styles.chance}>
            Chance
          </AppText>
        </View>
        {GIFT_TIERS.map(({ gift, irrvName, percentage }) => (
          <View key={irrvName} style={styles.row}>
            <View style={styles.picture}>
              {gift === GIFT_COIN && <Image source={iconGift} style={styles.gift} />}
            </View>
            <AppText style={styles.name}>{irrvName}</AppText>
            <AppText weight="strong" style={styles.chance}>{`${percentage}%`}</AppText>
          </View>
        ))}
      </View>
    </GiftCard>
  );
}

/**
 * The columns share a row as 1 to 2 to 1. The head uses the same three styles as the rows, which
 * keeps the captions above their figures, and a tier without a picture still draws its empty cell
 * for the same reason. The card is never wider than 360, and on narrow screens it leaves a small
 * margin on both sides.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  card: {
    width: Math.min(360, width - 2 * spacing.small),
    height: 600,
  },
  explanation: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: colors.quiet },
  table: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', height: 48 },
  head: { height: 28 },
  picture: { flex: 1 },
  gift: { width: 40, height: 40, resizeMode: 'contain' },
  name: { flex: 2 },
  chance: { flex: 1, textAlign: 'right' },
}));
