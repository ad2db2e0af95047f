/*
 * Puts the pages for the e-mail address and the password into one native stack, which opens on
 * EmailEntry. The pages reach each other by route name, as when EmailCode replaces itself with
 * EmailDone, so a name here has to match the one in Routes.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import EmailCodeScreen from './emailCode/EmailCodeScreen';
import EmailDoneScreen from './emailDone/EmailDoneScreen';
import EmailEntryScreen from './emailEntry/EmailEntryScreen';
import PasswordScreen from './password/PasswordScreen';

const Stack = createNativeStackNavigator<Routes>();

/** The app starts with these screens if the stored user has no e-mail address yet. */
export default function AccountStack() {
  // usePageOptions is a hook, so it has to run on every render and can't move behind a condition.
  return (
    <Stack.Navigator
      initialRouteName="EmailEntry"
      screenLayout={screenLayout}
      screenOptions={usePageOptions()}
    >
      <Stack.Screen name="EmailEntry" component={EmailEntryScreen} />
      <Stack.Screen name="EmailCode" component={EmailCodeScreen} />
      <Stack.Screen name="ChangePassword" component={PasswordScreen} />
      <Stack.Screen name="EmailDone" component={EmailDoneScreen} />
    </Stack.Navigator>
  );
}
