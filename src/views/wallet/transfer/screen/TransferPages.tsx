/*
 * Puts the form and the history of one coin on two tabs below a common header. The coin comes in
 * as a prop and goes on to both pages, so the screens of the different coins share all of this.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import type { TransferTabs } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';
import { TabPage, TOP_TABS } from '@/views/wallet/components/TabPage';
import { WalletHeader } from '@/views/wallet/components/WalletHeader';
import { WalletTabBar } from '@/views/wallet/components/WalletTabBar';
import { TransferForm } from '@/views/wallet/transfer/form/TransferForm';
import { TransferHistory } from '@/views/wallet/transfer/TransferHistory';
import type { TransferKind } from '@/views/wallet/transfer/transferKinds';

/**
 * Made once, outside the component: a navigator created while rendering would be a new component
 * each time, and its pages would lose their state.
 */
const Tab = createBottomTabNavigator<TransferTabs>();

/** Sends one kind of coin, and shows its history. */
export function TransferPages({ kind }: { kind: TransferKind }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  useHideToastOnLeave();
  // The keys have to be the names of the screens below. The form also navigates by the name
  // `TransferHistory`.
  const labels = { TransferForm: t('send'), TransferHistory: t('history') };
  // Wraps the bar to hand it the translated labels.
  const tabBar = (bar: BottomTabBarProps) => <WalletTabBar {...bar} labels={labels} />;
  // The screens take functions as children, so `kind` reaches the pages as a prop and not as a
  // route parameter.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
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
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
