import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import type { TokenizingTabs } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';
import { TabPage, TOP_TABS } from '@/views/wallet/components/TabPage';
import { WalletHeader } from '@/views/wallet/components/WalletHeader';
import { WalletTabBar } from '@/views/wallet/components/WalletTabBar';
import { TokenizingHistoryTab } from './history/TokenizingHistoryTab';
import { useTokenizingHistory } from './history/useTokenizingHistory';
import { TokenizingFormTab } from './TokenizingFormTab';

const Tab = createBottomTabNavigator<TokenizingTabs>();

/** Turns coins into tokens at an outside address, and shows what was turned before. */
export default function TokenizingScreen() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const history = useTokenizingHistory();
  useHideToastOnLeave();

  const labels = { TokenizingForm: t('Tokenizing'), TokenizingHistory: t('history') };
  const tabBar = (bar: BottomTabBarProps) => <WalletTabBar {...bar} labels={labels} />;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
      <WalletHeader text={t('Tokenizing')} />
      <Tab.Navigator {...TOP_TABS} tabBar={tabBar}>
        <Tab.Screen name="TokenizingForm">
          {({ navigation }) => (
            <TabPage>
              <TokenizingFormTab
                tokenizeSuccess={(coin) => {
                  history.showNew(coin);
                  // The outcome may come late, and must not take the user away from another page.
                  if (navigation.isFocused()) navigation.navigate('TokenizingHistory');
                }}
              />
            </TabPage>
          )}
        </Tab.Screen>
        <Tab.Screen name="TokenizingHistory">
          {() => (
            <TabPage>
              <TokenizingHistoryTab history={history} />
            </TabPage>
          )}
        </Tab.Screen>
      </Tab.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
