/*
 * Renders one history record as four columns: its kind, its detail, its reward and its change. The
 * kind decides the form of the reward: the currency kind shows a single line of Dol with a plus
 * sign, and other kinds show the item above its Dol. The same kind sets the row height in
 * historyRowHeight, which is exported so that the height can be had without rendering the row.
 * Sizes depend on the window metrics, which the row and each Reward read for themselves.
 */
import { memo } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import type { GameHistoryRecord } from '@/api/contract/gameRecords';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { HISTORY_CURRENCY_KIND, ITEM_NAMES } from '@/config/game/gameIds';
import { spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { GameColumns } from '@/views/velmo/components/GameColumns';
import { iconDol } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import line from '@/views/velmo/static/history/lineHistory.png';
import { GAME_ITEMS } from '@/views/velmo/tables/items';

interface GameHistoryRowProps {
  /**
   * The row is memoised, so a changed record must arrive as a new object; one changed in place
   * would not be drawn again.
   */
  itemHistory: GameHistoryRecord;
}

/**
 * Four equal shares, one per cell. The rewards style below relies on this with its width / 4.
 */
export const HISTORY_COLUMNS = [1, 1, 1, 1];

/** Something that happened in the game, and what it brought or cost. */
export const GameHistoryRow = memo(({ itemHistory }: GameHistoryRowProps) => {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  // The empty default lets the capitalising below work on a record without a detail.
  const { kind, detail = '', reward, change } = itemHistory;
  const amount = formatNumber(reward?.amount);
  // If no item in the table matches, the reward column of a row that is not of the currency kind
  // stays empty, its Dol included.
  const item = GAME_ITEMS.find(({ id }) => id === reward?.itemId);
  return (
    <View
      accessible
      testID="gameHistoryRow"
      style={[styles.row, { height: historyRowHeight(itemHistory, metrics) }]}
    >
      <GameColumns shares={HISTORY_COLUMNS} style={styles.cells}>
        <AppText size="tiny" maxFontSizeMultiplier={1.2} weight="strong">
          {kind}
        </AppText>
        <AppText size="tiny" maxFontSizeMultiplier={1.2} numberOfLines={3} style={styles.detail}>
          {detail.charAt(0).toUpperCase() + detail.slice(1)}
        </AppText>
        <View style={styles.rewards}>
          {kind === HISTORY_CURRENCY_KIND ? (
            <Reward picture={iconDol} name="Dol" text={`+${amount}`} />
          ) : (
            item && (
              <>
                <Reward picture={item.imageUrl} name={ITEM_NAMES[item.type]} text="Item" />
                <Reward picture={iconDol} name="Dol" text={`${amount}`} />
              </>
            )
          )}
        </View>
        <AppText size="tiny" maxFontSizeMultiplier={1.2} weight="strong" tone={toneOf(change)}>
          {change > 0 ? `+${change}` : change}
        </AppText>
      </GameColumns>
      <Image source={line} style={styles.line} />
    </View>
  );
});

/**
 * Matches the sign in the last column: 5 is written as +5 in the action tone, -5 keeps its own
 * minus in the danger tone, and 0 is quiet and has no sign.
 */
function toneOf(change: number) {
  if (change > 0) return 'action';
  return change < 0 ? 'danger' : 'quiet';
}

interface RewardProps {
  picture: ImageSourcePropType;
  /** What the picture shows. */
  name: string;
  /**
   * The visible text. For an item it is just the word Item, while its actual name goes into the
   * label of the picture.
   */
  text: string;
}

const Reward = ({ picture, name, text }: RewardProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View style={styles.reward}>
      <Image source={picture} accessibilityLabel={name} style={styles.picture} />
      <AppText size="tiny" maxFontSizeMultiplier={1.2}>
        {text}
      </AppText>
    </View>
  );
};

/** Rows with an item are taller, since they show two lines. */
export const historyRowHeight = ({ kind }: GameHistoryRecord, { heightW }: GameMetrics): number =>
  (kind === HISTORY_CURRENCY_KIND ? 11 : 16.5) * (heightW / 150);

/**
 * With a width of 360 and a heightW of 600 the picture is min(32.7, 28.6) = 28.6. Two of them take
 * 57.1 of the 66 that historyRowHeight gives a row with an item (16.5 * 600 / 150). Raising the
 * picture size or lowering that factor uses up the remaining room.
 */
const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => {
  // On a low phone too, two of them fit into a row.
  const picture = Math.min(width / 11, heightW / 21);
  return {
    row: { width, alignItems: 'center' },
    cells: { flex: 1, alignSelf: 'stretch' },
    detail: { textAlign: 'center' },
    // As wide as the column, so that the pictures of all rows stand below each other.
    rewards: { width: width / 4, paddingStart: spacing.small },
    reward: { flexDirection: 'row', alignItems: 'center', gap: spacing.hair },
    picture: { width: picture, height: picture, resizeMode: 'contain' },
    line: { width: 0.9 * width, height: 3 },
  };
});
