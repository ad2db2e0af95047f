/*
 * Puts a header and a tab navigator with two pages, the form and the histories, over the
 * background. The history page is handed the navigator's props, since it reads its coin from the
 * route and writes it back with `setParams`. The form takes no props and so doesn't depend on the
 * route.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenBackground } from '@/components/ScreenBackground';
import type { ExchangeTabs } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';
import { TabPage, TOP_TABS } from '@/views/wallet/components/TabPage';
import { WalletHeader } from '@/views/wallet/components/WalletHeader';
import { WalletTabBar } from '@/views/wallet/components/WalletTabBar';
import { ExchangeHistoryTab } from './ExchangeHistoryTab';
import { ExchangeFormTab } from './form/ExchangeFormTab';

const Tab = createBottomTabNavigator<ExchangeTabs>();

/** Exchanges one kind of coin for another, and shows the histories of the kinds. */
export default function ExchangeScreen() {
  const { t } = useTranslation();
  // The inset becomes the padding of the whole screen, which keeps the header out from under the
  // status bar.
  const { top } = useSafeAreaInsets();
  // The keys are the names of the two tabs below, so a renamed tab needs its label renamed too.
  const labels = { ExchangeForm: t('exHeader'), ExchangeHistory: t('history') };
  // Made on every render, so the bar gets the current translations.
  const tabBar = (bar: BottomTabBarProps) => <WalletTabBar {...bar} labels={labels} />;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScreenBackground />
      <WalletHeader text={t('exHeader')} />
      <Tab.Navigator {...TOP_TABS} tabBar={tabBar}>
        <Tab.Screen name="ExchangeForm">
          {() => (
            <TabPage>
              <ExchangeFormTab />
            </TabPage>
          )}
        </Tab.Screen>
        <Tab.Screen name="ExchangeHistory">
          {(page) => (
            <TabPage>
              <ExchangeHistoryTab {...page} />
            </TabPage>
          )}
        </Tab.Screen>
      </Tab.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
