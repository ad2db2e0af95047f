/*
 * Signs a user in from the address and offers buttons that open the email screens, the password
 * screen and the password prompt directly. Account data from the query goes into the store while
 * the module loads, so it is there before the first screen renders. The navigator starts at the
 * page of buttons, and its other routes are the app's own screens. Confirmed passwords return to
 * that first page and are shown there.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { ScreenBackground } from '@/components/ScreenBackground';
import type { Routes } from '@/config/routes';
import { accountActions, splashActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import EmailCodeScreen from '@/views/account/emailCode/EmailCodeScreen';
import EmailDoneScreen from '@/views/account/emailDone/EmailDoneScreen';
import EmailEntryScreen from '@/views/account/emailEntry/EmailEntryScreen';
import PasswordScreen from '@/views/account/password/PasswordScreen';
import { PasswordPromptModal } from '@/views/account/passwordPrompt/PasswordPromptModal';
import { usePasswordPrompt } from '@/views/account/passwordPrompt/usePasswordPrompt';
import { Providers } from './Providers';

/**
 * Missing parameters become empty strings. `?userId=alice&token=t1` gives both values, and an
 * address without a query gives two empty ones.
 */
const { userId = '', token = '' } = Object.fromEntries(
  new URLSearchParams(globalThis.location.search),
);
store.dispatch(accountActions.updateAccount({ userId, token }));
// With the token `t1`, `isAuth` becomes false; without a token it becomes true.
store.dispatch(splashActions.updateSplash({ isSplash: false, isAuth: !token }));

const Stack = createNativeStackNavigator<Routes>();

/** Opens the account screens without the steps that lead there in the app. */
function Opener() {
  const { navigate } = useNavigation<NavigationProp<Routes>>();
  const [given, setGiven] = useState<readonly string[]>([]);
  // Each password is added to the earlier ones, so a flow can tell how often the prompt has
  // delivered one. After `a` and then `b`, the text `given` reads `a,b`.
  const [ask, prompt] = usePasswordPrompt((password) => setGiven([...given, password]));
  const links = {
    Email: () => navigate('EmailEntry'),
    Password: () => navigate('ChangePassword', { isUpdate: true }),
    Ask: ask,
  };
  return (
    <View style={styles.whole}>
      <ScreenBackground />
      <AppText testID="given">{given.join()}</AppText>
      {Object.entries(links).map(([title, open]) => (
        <View key={title} style={styles.row}>
          <AppButton title={title} type={BUTTON_TYPE.submit} onPress={open} />
        </View>
      ))}
      <PasswordPromptModal {...prompt} />
    </View>
  );
}

/**
 * The first screen listed is where the navigator starts, so `Profile` must stay on top. The names
 * must match those that `Opener` and the screens navigate to.
 */
const AccountTools = () => (
  <OverlayLayer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Profile" component={Opener} />
      <Stack.Screen name="EmailEntry" component={EmailEntryScreen} />
      <Stack.Screen name="EmailCode" component={EmailCodeScreen} />
      <Stack.Screen name="EmailDone" component={EmailDoneScreen} />
      <Stack.Screen name="ChangePassword" component={PasswordScreen} />
    </Stack.Navigator>
  </OverlayLayer>
);

export default function Account() {
  return <Providers page={AccountTools} />;
}

const styles = StyleSheet.create({
  whole: { flex: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', marginBottom: 14 },
});
