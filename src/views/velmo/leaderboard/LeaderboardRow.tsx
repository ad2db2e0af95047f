import { memo } from 'react';
import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { STEPS_PER_SECTION } from '@/config/game/walk';
import { colors, fontWeight } from '@/config/theme';
import { GameColumns } from '@/views/velmo/components/GameColumns';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import line from '@/views/velmo/static/history/lineHistory.png';
import first from '@/views/velmo/static/leaderboard/icon-top1.png';
import second from '@/views/velmo/static/leaderboard/icon-top2.png';
import third from '@/views/velmo/static/leaderboard/icon-top3.png';
import { RANK_TIERS } from '@/views/velmo/tables/ranks';
import type { LeaderboardRow } from './ranking';

interface RowProps {
  item: LeaderboardRow;
  /** The user's own row below the list. */
  mine?: boolean;
}

/** How the columns share the width, in the rows and in the headings above them. */
export const THREE_COLUMNS = [1, 1, 1];
export const FOUR_COLUMNS = [17, 35, 19, 29];

/** For the list by ranks. */
export const LeaderboardRowA = memo(({ item, mine }: RowProps) => (
  <Row item={item} mine={mine} hasTier last={item.value} />
));

/** For the list by steps. */
export const LeaderboardRowB = memo(({ item }: RowProps) => (
  <Row
    item={item}
    last={item.walkCount === undefined ? undefined : item.walkCount * STEPS_PER_SECTION}
  />
));

/** For the list by Dol. */
export const LeaderboardRowC = memo(({ item }: RowProps) => <Row item={item} last={item.value} />);

const MEDALS = [first, second, third];

interface CellsProps extends RowProps {
  hasTier?: boolean;
  /** What the last column shows. */
  last: number | undefined;
}

function Row({ item, mine, hasTier, last }: CellsProps) {
  const styles = stylesFor(useGameMetrics());
  const { index = 0, name = '', position, status } = item;
  const medal = MEDALS[index - 1];
  const tier = RANK_TIERS[(item.tier ?? 0) - 1];
  const text = [styles.text, mine && styles.mine];
  return (
    <View testID={mine ? 'ownRow' : 'leaderboardRow'}>
      <GameColumns shares={hasTier ? FOUR_COLUMNS : THREE_COLUMNS} style={styles.band}>
        {medal ? (
          <Image source={medal} accessibilityLabel={`${index}`} style={styles.picture} />
        ) : (
          <AppText maxFontSizeMultiplier={1.2} style={text}>
            {index > 0 && (mine ? position : index)}
          </AppText>
        )}
        <AppText numberOfLines={1} maxFontSizeMultiplier={1.2} style={text}>
          {name.charAt(0).toUpperCase() + name.slice(1)}
        </AppText>
        {hasTier && (
          <View style={styles.picture}>
            {tier && (
              <>
                <Image
                  source={tier.imageUrl}
                  accessibilityLabel={tier.name}
                  style={styles.picture}
                />
                <AppText maxFontSizeMultiplier={1} style={[text, styles.step]}>
                  {tier.number}
                </AppText>
              </>
            )}
          </View>
        )}
        <AppText maxFontSizeMultiplier={1.2} style={text}>
          {last}
        </AppText>
      </GameColumns>
      {status && !mine && <Image source={line} style={styles.line} />}
    </View>
  );
}

const LINE_HEIGHT = 3;

const bandHeight = ({ heightW }: GameMetrics) => (7 * heightW) / 135;

/** With the line below it. */
export const rowHeight = (metrics: GameMetrics): number => bandHeight(metrics) + LINE_HEIGHT;

const stylesFor = sizedStyles((metrics: GameMetrics) => {
  // Lower than the row, also in a low window and on an unfolded phone.
  const picture = Math.min(metrics.width / 12, bandHeight(metrics) - 4);
  return {
    band: { height: bandHeight(metrics) },
    picture: { width: picture, height: picture },
    text: { fontSize: 13, textAlign: 'center' },
    mine: { color: colors.action, fontWeight: fontWeight.strong },
    step: { position: 'absolute', start: picture, bottom: 5, fontSize: 10 },
    line: { width: 0.9 * metrics.width, height: LINE_HEIGHT },
  };
});
