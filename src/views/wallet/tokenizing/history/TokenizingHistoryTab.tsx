import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import type { TokenizingHistoryRow } from '@/api/contract/tokenizingRoutes';
import { infoIcon } from '@/components/commonIcons';
import { EmptyNote } from '@/components/EmptyNote';
import { TransactionRow } from '@/components/history/TransactionRow';
import { LoadingModal } from '@/components/LoadingModal';
import { PressArea } from '@/components/PressArea';
import { spacing } from '@/config/theme';
import { useAppSelector } from '@/store';
import { HistoryBar } from '@/views/wallet/history/HistoryBar';
import { CoinChoice } from '@/views/wallet/tokenizing/CoinChoice';
import { COIN_SIGNS, shortText } from '@/views/wallet/tokenizing/coins';
import { STATES, TokenizingTxDetailModal } from './TokenizingTxDetailModal';
import type { TokenizingHistory } from './useTokenizingHistory';

/** All that the user has tokenized of one coin. */
export function TokenizingHistoryTab({ history }: { history: TokenizingHistory }) {
  const userId = useAppSelector(({ account }) => account.userId) ?? '';
  const { coin, choose, rows, knowledge, isLoading } = history;
  const [detail, setDetail] = useState<TokenizingHistoryRow | null>(null);

  return (
    <View style={styles.page}>
      <HistoryBar cooldownSeconds={history.cooldownSeconds} onRefresh={history.refresh}>
        <CoinChoice coin={coin} onChoose={choose} />
      </HistoryBar>
      <FlatList
        // The other coin's list begins at its top.
        key={coin}
        data={rows}
        keyExtractor={({ rowDate }) => String(rowDate)}
        renderItem={({ item: row }) => (
          <PressArea onPress={() => setDetail(row)} style={styles.row}>
            <View style={styles.line}>
              <TransactionRow
                from
                symbol={COIN_SIGNS[coin]}
                item={{
                  hash: row.txId,
                  from: userId,
                  to: shortText(row.address, 5),
                  amount: row.amount,
                  created: row.rowDate,
                  memo: STATES[row.status],
                }}
              />
            </View>
            <Image source={infoIcon} style={styles.icon} />
          </PressArea>
        )}
        // While a new request is being fetched, the list is no longer known to be empty.
        ListEmptyComponent={isLoading ? null : <EmptyNote {...knowledge} />}
        contentContainerStyle={styles.rows}
      />
      <TokenizingTxDetailModal coin={coin} row={detail} pressClose={() => setDetail(null)} />
      <LoadingModal isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingHorizontal: spacing.side, paddingBottom: spacing.side },
  row: { flexDirection: 'row', gap: spacing.small },
  line: { flex: 1 },
  icon: { width: 16, height: 16 },
});
