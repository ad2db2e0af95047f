import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import { useUserKind } from '@/components/useUserKind';
import type { Routes } from '@/config/routes';
import { MainDrawer } from './MainDrawer';
import { profilePages } from './profilePages';
import {
  AdRewardPage,
  GameRoot,
  HomeScreen,
  KycStack,
  LandScreen,
  LuckyBoxGuideScreen,
  ReferralRewardPage,
  ScoreNoticeListPage,
  SettingsPage,
} from './screens';

const Stack = createNativeStackNavigator<Routes>();

/** The home page and what opens above it. Only verified users have a drawer around their home. */
export function MainStackNavigator() {
  const { isNonKycUser } = useUserKind();
  return (
    <Stack.Navigator
      initialRouteName="Home"
      screenLayout={screenLayout}
      screenOptions={usePageOptions()}
    >
      <Stack.Screen name="Home" component={isNonKycUser ? HomeScreen : MainDrawer} />
      <Stack.Screen name="Kyc" component={KycStack} />
      <Stack.Screen name="Land" component={LandScreen} />
      <Stack.Screen name="LuckyBoxGuide" component={LuckyBoxGuideScreen} />
      <Stack.Screen name="Referral" component={ReferralRewardPage} />
      <Stack.Screen name="RewardedAd" component={AdRewardPage} />
      <Stack.Screen name="Game" component={GameRoot} />
      <Stack.Screen name="ScoreAd" component={ScoreNoticeListPage} />
      <Stack.Screen name="Settings" component={SettingsPage} />
      {profilePages}
    </Stack.Navigator>
  );
}
