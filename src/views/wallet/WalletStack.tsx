/*
 * Puts the wallet's screens into one native stack that starts on WalletHomeScreen. The names given
 * here are the ones callers navigate to, such as TransferScreen and ExchangeScreen from the assets
 * list, so a renamed route must change there and in Routes as well.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import {
  AssetsListScreen,
  CKovaTransferScreen,
  DorvikTransferScreen,
  ExchangeScreen,
  TokenizingScreen,
  TransferScreen,
  TrelpingInfoPage,
  TrelpingScreen,
  WalletHomeScreen,
} from './walletScreens';

/**
 * Made once, outside the component: a navigator created during render would be a new component
 * type each time, and React would remount it and lose the open pages.
 */
const Stack = createNativeStackNavigator<Routes>();

export default function WalletStack() {
  return (
    <Stack.Navigator
      initialRouteName="WalletHomeScreen"
      screenLayout={screenLayout}
      screenOptions={usePageOptions()}
    >
      <Stack.Screen name="WalletHomeScreen" component={WalletHomeScreen} />
      <Stack.Screen name="TrelpingScreen" component={TrelpingScreen} />
      <Stack.Screen name="TrelpingInfoPage" component={TrelpingInfoPage} />
      <Stack.Screen name="TransferScreen" component={TransferScreen} />
      <Stack.Screen name="ExchangeScreen" component={ExchangeScreen} />
      <Stack.Screen name="AssetsListScreen" component={AssetsListScreen} />
      <Stack.Screen name="DorvikTransferScreen" component={DorvikTransferScreen} />
      <Stack.Screen name="CKovaTransferScreen" component={CKovaTransferScreen} />
      <Stack.Screen name="TokenizingScreen" component={TokenizingScreen} />
    </Stack.Navigator>
  );
}
