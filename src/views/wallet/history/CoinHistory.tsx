import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HistoryRow } from '@/api/contract/records';
import { HistoryList } from '@/components/history/HistoryList';
import { LoadingModal } from '@/components/LoadingModal';
import { SETTLEMENT_ROW } from '@/config/textConstants';
import { WALLET_SYNC_KEYS } from '@/config/walletAssetKinds';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import { CKovaTxDetailModal } from '@/views/wallet/settlement/CKovaTxDetailModal';
import { HistoryBar } from './HistoryBar';
import { type FetchWholeHistory, type HistoryKind, useCoinHistory } from './useCoinHistory';

interface CoinHistoryProps {
  kind: HistoryKind;
  fetchWhole: FetchWholeHistory;
  /** Says which coin it is, or lets the user choose. */
  children: ReactNode;
}

const isSettlement = ({ type }: HistoryRow) => type === SETTLEMENT_ROW;

/** The history of one coin. A settlement opens to show its days. */
export function CoinHistory({ kind, fetchWhole, children }: CoinHistoryProps) {
  const history = useCoinHistory(kind, fetchWhole);
  const { schema, knowledge, detail } = history;
  return (
    <View style={styles.page}>
      <HistoryBar
        cooldownSeconds={history.cooldownSeconds}
        onRefresh={history.refresh}
        onDownload={history.askToDownload}
      >
        {children}
      </HistoryBar>
      <View style={styles.page}>
        <HistoryList
          // A new list is empty until it has read its own rows, so no coin shows those of another.
          key={schema}
          {...knowledge}
          schema={schema}
          syncKey={WALLET_SYNC_KEYS[kind.index]}
          hasDownload
          symbol={kind.sign}
          isOpenable={isSettlement}
          onOpen={history.openSettlement}
        />
      </View>
      <WalletConfirmDialog {...history.question} />
      {detail && (
        <CKovaTxDetailModal
          showDetails={history.showsDetail}
          setShowDetails={history.setShowsDetail}
          item={detail}
        />
      )}
      <LoadingModal isLoading={history.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
