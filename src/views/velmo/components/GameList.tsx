import { type ReactElement, useMemo } from 'react';
import { FlatList, RefreshControl, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea, type PressAreaProps } from '@/components/PressArea';
import { useDelayedLoading } from '@/components/useDelayedLoading';
import { colors, motion, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { VectorAnimation } from '@/platform/VectorAnimation';
import loading from '@/views/velmo/static/lottie/loading.json';
import { FadeIn } from './FadeIn';
import { GameButton } from './GameButton';
import { GameColumns, type GameColumnsProps } from './GameColumns';
import type { ListRequest } from './useListRequest';

interface GameListProps<Row> {
  /** Undefined until the first answer has come. */
  rows: readonly Row[] | undefined;
  request: ListRequest;
  heightOf: (row: Row) => number;
  /** The room before the first row and after the last one. */
  room?: Pick<ViewStyle, 'paddingTop' | 'paddingBottom'>;
  children: (row: Row) => ReactElement;
}

/** More than any phone shows at once, so that no row comes later than the others. */
const FIRST_ROWS = 15;

/** Where each row lies. With this the list needs to draw only those in sight. */
function placesOf<Row>(rows: readonly Row[], heightOf: (row: Row) => number) {
  let offset = 0;
  return rows.map((row, index) => {
    const place = { index, offset, length: heightOf(row) };
    offset += place.length;
    return place;
  });
}

/** A list from the game's service, with pull-to-refresh. */
export function GameList<Row>({ rows, request, heightOf, room, children }: GameListProps<Row>) {
  const { isRefreshing, refresh } = request;
  const isSlow = useDelayedLoading(isRefreshing);
  const places = useMemo(() => placesOf(rows ?? [], heightOf), [rows, heightOf]);
  return (
    <FadeIn key={rows ? 'rows' : 'waiting'} delay={rows ? 0 : motion.usual} style={styles.list}>
      <FlatList
        data={rows}
        renderItem={({ item }) => children(item)}
        getItemLayout={(_, index) => places[index] ?? { index, offset: 0, length: 0 }}
        ListEmptyComponent={
          rows ? <AppText tone="quiet">Nothing here yet</AppText> : <Waiting request={request} />
        }
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            colors={[colors.action]}
            progressBackgroundColor={colors.raised}
          />
        }
        initialNumToRender={FIRST_ROWS}
        // Two screens ahead in each direction.
        windowSize={5}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          room,
          !rows?.length && styles.empty,
          isSlow && styles.outdated,
        ]}
      />
    </FadeIn>
  );
}

/** After a failure there is no list to pull, so the user gets a button. */
const Waiting = ({ request }: Pick<GameListProps<never>, 'request'>) => (
  <View style={styles.waiting}>
    <VectorAnimation source={loading} style={styles.animation} />
    {request.hasFailed && !request.isRefreshing && (
      <GameButton onPress={request.refresh}>Try again</GameButton>
    )}
  </View>
);

interface GameListHeadProps
  extends Pick<PressAreaProps, 'style'>,
    Pick<GameColumnsProps, 'shares'> {
  headings: readonly string[];
  fontSize: number;
  request: ListRequest;
}

/** The headings of the columns. A press on them refreshes the list, since browsers can't pull it. */
export function GameListHead({ headings, shares, fontSize, request, style }: GameListHeadProps) {
  const { t } = useTranslation();
  return (
    <PressArea
      accessibilityLabel={`${headings.join(' ')}, ${t('spoken.refreshList')}`}
      onPress={request.refresh}
      style={[styles.head, style]}
    >
      <GameColumns shares={shares}>
        {headings.map((heading) => (
          // The band has a fixed height, so its texts grow only a little with the setting of the phone.
          <AppText key={heading} tone="quiet" maxFontSizeMultiplier={1.2} style={{ fontSize }}>
            {heading}
          </AppText>
        ))}
      </GameColumns>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  outdated: { opacity: 0.5 },
  content: { alignItems: 'center' },
  empty: { flexGrow: 1, justifyContent: 'center' },
  waiting: { alignItems: 'center', gap: spacing.block },
  animation: { width: 96, height: 120 },
  head: { minHeight: 0, alignItems: 'stretch' },
});
