import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import type { Routes } from '@/config/routes';
import {
  EmailCodeScreen,
  EmailDoneScreen,
  EmailEntryScreen,
  KeyDisplayPage,
} from '@/views/account/accountScreens';
import { passwordResetPages } from '@/views/signin/passwordResetPages';
import { GameTabs } from './GameTabs';
import { GamePasswordScreen, GameTermsScreen } from './gameScreens';

const Stack = createNativeStackNavigator<Routes>();

/** The tabs of the game, and the pages that open above them. */
export function GameNavigatorStack() {
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={usePageOptions()}>
      <Stack.Screen name="GameHomeScreen" component={GameTabs} />
      <Stack.Screen name="GamePasswordScreen" component={GamePasswordScreen} />
      <Stack.Screen name="EmailEntry" component={EmailEntryScreen} />
      <Stack.Screen name="EmailCode" component={EmailCodeScreen} />
      <Stack.Screen name="EmailDone" component={EmailDoneScreen} />
      <Stack.Screen name="KeyDisplay" component={KeyDisplayPage} />
      <Stack.Screen name="GameTermsScreen" component={GameTermsScreen} />
      {passwordResetPages}
    </Stack.Navigator>
  );
}
