import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Ground } from '@/components/Ground';
import { LoadingModal } from '@/components/LoadingModal';
import { screenLayout } from '@/components/screenLayout';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { useTask } from '@/components/useTask';
import type { TransferTabs } from '@/config/routes';
import { colors } from '@/config/theme';
import { showRequestError } from '@/helpers/errors';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { walletActions } from '@/store/actionCreators';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import { WalletHeader } from '@/views/wallet/components/WalletHeader';
import { TransferForm } from '@/views/wallet/transfer/form/TransferForm';
import { TransferHistory } from '@/views/wallet/transfer/history/TransferHistory';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';
import { useWallet } from '@/views/wallet/transfer/useWallet';
import { HistoryTools } from './HistoryTools';
import { TransferTabBar } from './TransferTabBar';
import { useFullHistory } from './useFullHistory';
import { useHistoryRefresh } from './useHistoryRefresh';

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
      <Tab.Navigator
        tabBar={tabBar}
        // The back key leaves the screen, as the arrow does.
        backBehavior="none"
        screenLayout={screenLayout}
        screenOptions={SCREEN_OPTIONS}
      >
        <Tab.Screen name="TransferForm">
          {() => (
            <Page>
              <TransferForm kind={kind} />
            </Page>
          )}
        </Tab.Screen>
        <Tab.Screen name="TransferHistory">
          {() => (
            <Page>
              <TransferHistory kind={kind} />
            </Page>
          )}
        </Tab.Screen>
      </Tab.Navigator>
      <WalletConfirmDialog {...fullHistory.question} />
      <LoadingModal isLoading={busy} />
    </View>
  );
}

/** Both pages stay mounted on the same background, so the one that is closed has to be hidden. */
const Page = ({ children }: PropsWithChildren) => (
  <View style={[styles.page, !useIsFocused() && styles.closed]}>{children}</View>
);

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
    <TransferTabBar {...bar} labels={labels} tools={tools} />
  );
  return { busy, fullHistory, tabBar };
}

const SCREEN_OPTIONS = {
  headerShown: false,
  tabBarPosition: 'top',
  sceneStyle: { backgroundColor: colors.clear },
} as const;

const styles = StyleSheet.create({ page: { flex: 1 }, closed: { display: 'none' } });
