/*
 * Signs in a demo account and then offers a button for each transfer screen. The opener is the
 * first screen of the stack and holds the buttons back until the sign-in has finished, so no
 * transfer screen opens from here before the store has the account and its token. Providers
 * supplies the same store to the screens that signIn writes to directly.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loginApi } from '@/api/loginApi';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { Ground } from '@/components/Ground';
import { screenLayout } from '@/components/screenLayout';
import { APP_VERSION } from '@/config/appConfig';
import type { Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { setLocalBoolean } from '@/helpers/storageService';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import CKovaTransferScreen from '@/views/wallet/transfer/screen/CKovaTransferScreen';
import DorvikTransferScreen from '@/views/wallet/transfer/screen/DorvikTransferScreen';
import TransferScreen from '@/views/wallet/transfer/screen/TransferScreen';
import { Providers } from './Providers';

const Stack = createNativeStackNavigator<Routes>();

/**
 * Each name serves as button title, key and route, so it must match a screen registered in Wallet.
 */
const SCREENS = ['TransferScreen', 'DorvikTransferScreen', 'CKovaTransferScreen'] as const;

/** Signs in a demo account of the local services: alice, or the one that `?user=` names. */
async function signIn() {
  const userId = new URLSearchParams(globalThis.location.search).get('user') ?? 'alice';
  // The password is derived from the user id, so an account named by `?user=` can sign in only if
  // its password follows the same pattern.
  const pass = `${userId}2026`;
  const { token = '' } = await loginApi({ userId, pass, fcmToken: '', appVersion: APP_VERSION });
  // Awaited before the account is dispatched, so the flag has been written by the time the store
  // changes and the buttons appear.
  await setLocalBoolean(STORAGE_KEYS.FULL_HISTORY_FLAG_KEY, true);
  store.dispatch(accountActions.updateAccount({ userId, token, isNonKycUser: false, class: 1 }));
}

function Opener() {
  const { navigate } = useNavigation<NavigationProp<Routes>>();
  const [isReady, setIsReady] = useState(false);
  // The empty dependency list ties the sign-in to mounting. The opener stays mounted beneath a
  // transfer screen, so coming back does not sign in again. If signIn rejects, isReady stays false
  // and no button is shown.
  useEffect(() => {
    signIn().then(() => setIsReady(true));
  }, []);
  return (
    <View style={styles.page}>
      <Ground />
      {isReady &&
        SCREENS.map((screen) => (
          <AppButton
            key={screen}
            title={screen}
            type={BUTTON_TYPE.cancel}
            size="page"
            lowerCase
            onPress={() => navigate(screen)}
          />
        ))}
    </View>
  );
}

const Wallet = () => (
  <OverlayLayer>
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={screenLayout}>
      <Stack.Screen name="WalletHomeScreen" component={Opener} />
      <Stack.Screen name="TransferScreen" component={TransferScreen} />
      <Stack.Screen name="DorvikTransferScreen" component={DorvikTransferScreen} />
      <Stack.Screen name="CKovaTransferScreen" component={CKovaTransferScreen} />
    </Stack.Navigator>
  </OverlayLayer>
);

/** The transfer screens in a small stack of their own. */
export default function Transfers() {
  return <Providers page={Wallet} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 14, justifyContent: 'center', padding: 18 },
});
