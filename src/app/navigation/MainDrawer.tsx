import type { NavigationProp } from '@react-navigation/native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenLayout } from '@/components/screenLayout';
import type { Routes } from '@/config/routes';
import { createDrawerNavigator } from '@/views/home/drawer/createDrawerNavigator';
import { DrawerContent } from '@/views/home/drawer/DrawerContent';
import { ProfileStack } from './ProfileStack';
import {
  AboutKycPage,
  FaqPage,
  HomeScreen,
  KycDirectWithdrawPage,
  SettingsPage,
  TermsPage,
  WebsitePage,
  WhitepaperPage,
} from './screens';

const Drawer = createDrawerNavigator<Routes>();

/** The tab bar stays below the drawer's pages, and has already left room for the phone's own buttons. */
function AboveTabBar({ children }: PropsWithChildren) {
  const insets = useSafeAreaInsets();
  return <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>;
}

const pageLayout = ({ children }: { children: ReactElement }) => (
  <AboveTabBar>{screenLayout({ children })}</AboveTabBar>
);

/** The home page with a drawer that leads to further pages, for users with identity verification. */
export function MainDrawer(props: { navigation: NavigationProp<Routes> }) {
  return (
    <Drawer.Navigator
      initialRouteName="DrawerHome"
      screenLayout={screenLayout}
      drawerContent={() => <DrawerContent {...props} />}
    >
      <Drawer.Screen name="DrawerHome" component={HomeScreen} />
      <Drawer.Group screenLayout={pageLayout}>
        <Drawer.Screen name="DrawerProfile" component={ProfileStack} />
        <Drawer.Screen name="DrawerWhitepaper" component={WhitepaperPage} />
        <Drawer.Screen name="DrawerWebsite" component={WebsitePage} />
        <Drawer.Screen name="DrawerTerms" component={TermsPage} />
        <Drawer.Screen name="DrawerFaq" component={FaqPage} />
        <Drawer.Screen name="DrawerSettings" component={SettingsPage} />
        <Drawer.Screen name="DrawerAboutKyc" component={AboutKycPage} />
        <Drawer.Screen name="DrawerKycDirectWithdraw" component={KycDirectWithdrawPage} />
      </Drawer.Group>
    </Drawer.Navigator>
  );
}
