import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HistoryRow } from '@/api/contract/records';
import { HistoryList } from '@/components/history/HistoryList';
import { LoadingModal } from '@/components/LoadingModal';
import { useUserKind } from '@/components/useUserKind';
import type { ExchangeTabs } from '@/config/routes';
import { SETTLEMENT_ROW } from '@/config/textConstants';
import { spacing } from '@/config/theme';
import {
  assetKindIndex,
  GKOVA_INDEX,
  KOVA_SIGN,
  WALLET_ASSET_KINDS,
} from '@/config/walletAssetKinds';
import { useTranslation } from '@/locales/useTranslation';
import { HistoryTools } from '@/views/wallet/components/HistoryTools';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import { KindPicker } from '@/views/wallet/exchange/KindPicker';
import { useOpenList } from '@/views/wallet/exchange/useOpenList';
import { CKovaTxDetailModal } from '@/views/wallet/settlement/CKovaTxDetailModal';
import { useExchangeHistory } from './useExchangeHistory';

const KINDS = ['aKova', 'bKova', 'lKova', 'gKova', 'rKova', 'zibu'];
const NON_KYC_KINDS = ['gKova', 'zibu'];

const isSettlement = ({ type }: HistoryRow) => type === SETTLEMENT_ROW;

type ExchangeHistoryProps = BottomTabScreenProps<ExchangeTabs, 'ExchangeHistory'>;

/** The history of one kind of coin. The route says which, so other pages can open it at any. */
export function ExchangeHistoryTab({ navigation, route }: ExchangeHistoryProps) {
  const { t } = useTranslation();
  const { isNonKycUser } = useUserKind();
  const coinId = route.params?.coin.coinId ?? GKOVA_INDEX;
  const kind = WALLET_ASSET_KINDS[coinId]?.name ?? '';
  const history = useExchangeHistory(coinId);
  const menu = useOpenList<'kinds'>();
  const [isAsking, setIsAsking] = useState(false);
  const chooseKind = (name: string) => {
    menu.close();
    navigation.setParams({ coin: { coinId: assetKindIndex(name) } });
  };

  return (
    <View style={styles.page}>
      <View onStartShouldSetResponder={menu.closeOnTouch} style={styles.tools}>
        <KindPicker
          isNamed
          label={t('history')}
          kind={kind}
          options={(isNonKycUser ? NON_KYC_KINDS : KINDS).filter((name) => name !== kind)}
          isOpen={menu.openList === 'kinds'}
          toggle={() => menu.toggle('kinds')}
          choose={chooseKind}
        />
        <View onStartShouldSetResponderCapture={menu.closeOnTouch} style={styles.buttons}>
          <HistoryTools
            cooldownSeconds={history.cooldownSeconds}
            onRefresh={history.refresh}
            onDownload={() => setIsAsking(true)}
          />
        </View>
      </View>
      <View onStartShouldSetResponderCapture={menu.closeOnTouch} style={styles.page}>
        <HistoryList
          // A new list is empty until it has read its own rows, so no kind shows those of another.
          key={coinId}
          schema={history.schema}
          symbol={KOVA_SIGN}
          isOpenable={isSettlement}
          onOpen={history.openRow}
        />
      </View>
      <WalletConfirmDialog
        isVisible={isAsking}
        title={t('history')}
        message={t('contentLoadTs')}
        asksPassword={false}
        cancel={{ text: t('No'), onPress: () => setIsAsking(false) }}
        confirm={{
          text: t('Yes'),
          onPress: () => {
            setIsAsking(false);
            history.download();
          },
        }}
      />
      {history.detail && (
        <CKovaTxDetailModal
          showDetails={history.showsDetail}
          setShowDetails={history.setShowsDetail}
          item={history.detail}
        />
      )}
      <LoadingModal isLoading={history.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Its list lies over the history.
  tools: {
    flexDirection: 'row',
    alignItems: 'center',
    zIndex: 1,
    paddingHorizontal: spacing.side,
    paddingTop: spacing.small,
  },
  buttons: { flex: 1, alignItems: 'flex-end' },
});
