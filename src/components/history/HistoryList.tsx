import { ScrollView, StyleSheet, View } from 'react-native';
import type { HistoryRow } from '@/api/contract/records';
import { EmptyNote } from '@/components/EmptyNote';
import { Paginator } from '@/components/Paginator';
import { PressArea } from '@/components/PressArea';
import type { Knowledge } from '@/components/useFetched';
import { spacing } from '@/config/theme';
import type { HistorySchema } from '@/database/history';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { TransactionRow } from './TransactionRow';
import { PAGE_LENGTH, useHistoryPage } from './useHistoryPage';

interface HistoryListProps extends Knowledge {
  schema: HistorySchema | undefined;
  /** Where the history's sync point is stored. */
  syncKey: string | undefined;
  /** Whether the page has the button that fetches the whole history. */
  hasDownload?: boolean;
  symbol: string;
  /** Whether a row can be opened. */
  isOpenable?: (row: HistoryRow) => boolean;
  onOpen?: (row: HistoryRow) => void;
}

/** The history of a coin as this phone has it, ten rows a page. */
export function HistoryList({
  schema,
  syncKey,
  hasDownload,
  symbol,
  isOpenable,
  onOpen,
  ...knowledge
}: HistoryListProps) {
  const { t } = useTranslation();
  const { userId, created = 0 } = useAppSelector(({ account }) => account);
  const { shown, page, open } = useHistoryPage(schema, syncKey);
  if (!shown) return null;
  const { rows, total, since } = shown;
  if (total === 0) {
    const lines = [t('emptyHistory.fromNow')];
    if (hasDownload) lines.push(t('emptyHistory.earlier', { all: t('All').trim() }));
    // Only a phone that has the history since the account was made knows that it is empty.
    return <EmptyNote {...knowledge} text={since > created ? lines.join('\n') : undefined} />;
  }
  return (
    <View style={styles.whole}>
      {/* A new page begins at its top. */}
      <ScrollView key={shown.page} contentContainerStyle={styles.rows}>
        {rows.map((row) => {
          const line = <TransactionRow item={row} from={row.from === userId} symbol={symbol} />;
          if (!isOpenable?.(row)) {
            return (
              <View key={row.hash} accessible>
                {line}
              </View>
            );
          }
          return (
            <PressArea key={row.hash} onPress={() => onOpen?.(row)} style={styles.openable}>
              {line}
            </PressArea>
          );
        })}
      </ScrollView>
      {total > PAGE_LENGTH && (
        <Paginator
          key={total}
          total={total}
          limit={PAGE_LENGTH}
          max={6}
          active={page}
          receiver={open}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, paddingBottom: spacing.small },
  rows: { paddingTop: spacing.medium, paddingHorizontal: spacing.side },
  openable: { alignItems: 'stretch' },
});
