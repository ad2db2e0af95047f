import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { AppText } from '@/components/AppText';
import { BottomFade } from '@/components/BottomFade';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { colors, radius, spacing } from '@/config/theme';
import { useAppSelector } from '@/store';
import { FadeIn } from '@/views/velmo/components/FadeIn';
import { GameList, GameListHead } from '@/views/velmo/components/GameList';
import { GamePage } from '@/views/velmo/components/GamePage';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GameHeader } from '@/views/velmo/header/GameHeader';
import { LeaderboardRowA, rowHeight } from './LeaderboardRow';
import {
  CATEGORIES,
  LEADERBOARDS,
  type Leaderboard,
  type LeaderboardCategory,
} from './leaderboards';
import type { LeaderboardRow } from './ranking';
import { useLeaderboard } from './useLeaderboard';

/** Three leaderboards: by steps, by ranks and by Dol. */
export default function LeaderboardScreen() {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const heightOf = useCallback(() => rowHeight(metrics) + GAP, [metrics]);
  const { category, choose, rows, own, request } = useLeaderboard();
  const { headings, columns, Row } = LEADERBOARDS[category];
  const userId = useAppSelector(({ account }) => account.userId);
  return (
    <GamePage
      header={
        <View style={styles.header}>
          <GameHeader name={GAME_SCREEN_NAMES.leaderboard} />
        </View>
      }
    >
      <View style={styles.title}>
        <View accessibilityRole="tablist" style={styles.categories}>
          {CATEGORIES.map((one) => (
            <CategoryButton key={one} category={one} isChosen={one === category} choose={choose} />
          ))}
        </View>
        <GameListHead
          headings={headings}
          shares={columns}
          fontSize={16}
          request={request}
          style={styles.head}
        />
      </View>
      <View style={styles.list}>
        <GameList
          rows={rows}
          request={request}
          heightOf={heightOf}
          room={own ? styles.aboveOwn : styles.whole}
        >
          {(item) => <ListedRow item={item} Row={Row} isOwn={item.name === userId} />}
        </GameList>
        {own && <BottomFade height={FADE} into="ground" />}
      </View>
      {own && (
        <FadeIn style={[styles.row, styles.own]}>
          <LeaderboardRowA item={own} mine />
        </FadeIn>
      )}
    </GamePage>
  );
}

interface ListedRowProps extends Pick<Leaderboard, 'Row'> {
  item: LeaderboardRow;
  isOwn: boolean;
}

const ListedRow = memo(({ item, Row, isOwn }: ListedRowProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View
      accessible
      style={[styles.row, { backgroundColor: item.color }, isOwn && styles.ownPlace]}
    >
      <Row item={item} />
    </View>
  );
});

interface CategoryButtonProps {
  category: LeaderboardCategory;
  isChosen: boolean;
  choose: (category: LeaderboardCategory) => void;
}

const CategoryButton = ({ category, isChosen, choose }: CategoryButtonProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <PressArea
      accessibilityRole="tab"
      aria-selected={isChosen}
      onPress={() => choose(category)}
      style={[styles.category, isChosen && styles.chosen]}
    >
      <AppText weight="strong" tone={isChosen ? 'onAction' : 'quiet'} maxFontSizeMultiplier={1.2}>
        {category}
      </AppText>
    </PressArea>
  );
};

const GAP = 6;
const FADE = 60;

const stylesFor = sizedStyles((metrics: GameMetrics) => {
  const { width, heightW } = metrics;
  return {
    // Its lower corners are round, so the colour of the title shows there.
    header: { backgroundColor: colors.card },
    title: { backgroundColor: colors.card, boxShadow: `0 2px 6px ${colors.shadow}` },
    categories: {
      flexDirection: 'row',
      alignSelf: 'center',
      justifyContent: 'space-between',
      gap: spacing.hair,
      width: 0.9 * width,
      paddingVertical: spacing.small,
    },
    category: {
      width: 100,
      flexShrink: 1,
      height: 35,
      minHeight: 0,
      borderWidth: 1,
      borderRadius: radius.full,
      borderColor: colors.line,
    },
    chosen: { borderColor: colors.action, backgroundColor: colors.action },
    head: {
      height: (heightW - heightW / 4.5) / 15,
      paddingHorizontal: 0.05 * width,
      borderTopWidth: 1,
      borderColor: colors.line,
    },
    list: { flex: 1 },
    whole: { paddingTop: GAP },
    // The last row can be scrolled out of the shade.
    aboveOwn: { paddingTop: GAP, paddingBottom: FADE },
    row: {
      width: 0.9 * width,
      height: rowHeight(metrics),
      marginBottom: GAP,
      borderRadius: 8,
      overflow: 'hidden',
    },
    ownPlace: { borderWidth: 1, borderColor: colors.action },
    own: {
      height: 50,
      alignSelf: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.action,
      backgroundColor: colors.raised,
    },
  };
});
