import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { screenLayout } from '@/components/screenLayout';
import type { Routes } from '@/config/routes';
import { MainStackNavigator } from './MainStackNavigator';
import { MainTabBar } from './MainTabBar';
import { AttendanceNavigator, InvitedListStack, LandScreen, WalletStack } from './screens';

const Tab = createBottomTabNavigator<Routes>();

export default function MainTabNavigator() {
  return (
    <Tab.Navigator
      tabBar={(bar) => <MainTabBar {...bar} />}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false }}
    >
      <Tab.Screen name="HomeTab" component={MainStackNavigator} />
      <Tab.Screen name="WalletTab" component={WalletStack} />
      <Tab.Screen name="ReferralTab" component={InvitedListStack} />
      <Tab.Screen name="LandTab" component={LandScreen} />
      <Tab.Screen name="AttendanceTab" component={AttendanceNavigator} />
    </Tab.Navigator>
  );
}
