import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Ground } from '@/components/Ground';
import { LoadingModal } from '@/components/LoadingModal';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useTask } from '@/components/useTask';
import type { TransferTabs } from '@/config/routes';
import { showRequestError } from '@/helpers/errors';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { HistoryTools } from '@/views/wallet/components/HistoryTools';
import { TabPage, TOP_TABS } from '@/views/wallet/components/TabPage';
import { useHistoryRefresh } from '@/views/wallet/components/useHistoryRefresh';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import { WalletHeader } from '@/views/wallet/components/WalletHeader';
import { WalletTabBar } from '@/views/wallet/components/WalletTabBar';
import { TransferForm } from '@/views/wallet/transfer/form/TransferForm';
import { TransferHistory } from '@/views/wallet/transfer/history/TransferHistory';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';
import { useWallet } from '@/views/wallet/transfer/useWallet';
import { useFullHistory } from './useFullHistory';

const Tab = createBottomTabNavigator<TransferTabs>();

/** Sends one kind of coin, and shows its history. */
export function TransferPages({ kind }: { kind: TransferKind }) {
  const { top } = useSafeAreaInsets();
  const { busy, fullHistory, tabBar } = useTransferPages(kind);
  useHideToastOnLeave();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Ground />
      <WalletHeader text={`${kind.name} transfer`} />
      <Tab.Navigator {...TOP_TABS} tabBar={tabBar}>
        <Tab.Screen name="TransferForm">
          {() => (
            <TabPage>
              <TransferForm kind={kind} />
            </TabPage>
          )}
        </Tab.Screen>
        <Tab.Screen name="TransferHistory">
          {() => (
            <TabPage>
              <TransferHistory kind={kind} />
            </TabPage>
          )}
        </Tab.Screen>
      </Tab.Navigator>
      <WalletConfirmDialog {...fullHistory.question} />
      <LoadingModal isLoading={busy} />
    </View>
  );
}

function useTransferPages(kind: TransferKind) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const wallet = useWallet(kind);
  const { busy, start } = useTask();

  /** Changes the stored history; the list then shows it. */
  const run = (task: () => Promise<void>) =>
    start(() =>
      task().then(
        () => void dispatch(walletActions.refreshHistory()),
        (error) => showRequestError(dispatch, error),
      ),
    );
  const { cooldownSeconds, refresh } = useHistoryRefresh(wallet);
  const fullHistory = useFullHistory(wallet, run);

  const labels = { TransferForm: t('send'), TransferHistory: t('history') };
  const tools = {
    TransferHistory: (
      <HistoryTools
        cooldownSeconds={cooldownSeconds}
        onRefresh={() => run(refresh)}
        onDownload={fullHistory.open}
      />
    ),
  };
  const tabBar = (bar: BottomTabBarProps) => (
    <WalletTabBar {...bar} labels={labels} tools={tools} />
  );
  return { busy, fullHistory, tabBar };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
