import {
  DarkTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { lazyScreen } from '@/components/lazyScreen';
import { screenLayout } from '@/components/screenLayout';
import { usePageOptions } from '@/components/usePageOptions';
import { useTimeout } from '@/components/useTimeout';
import type { Routes } from '@/config/routes';
import { colors } from '@/config/theme';
import { switchLanguage } from '@/locales/switchLanguage';
import { useNavigatorBackKey } from '@/platform/backKey';
import { useAppSelector } from '@/store';
import { useIsSignedIn } from '@/store/useSession';
import { StartupStack } from '../startup/StartupStack';
import { GameRoot, SignInNavigator } from './screens';
import { useOrientation } from './useOrientation';
import { useVerificationResult } from './useVerificationResult';

const MainTabNavigator = lazyScreen(() => import('./MainTabNavigator'));

const Stack = createNativeStackNavigator<Routes>();

const theme = {
  ...DarkTheme,
  colors: {
    ...DarkTheme.colors,
    background: colors.ground,
    card: colors.card,
    text: colors.text,
    primary: colors.action,
    border: colors.line,
  },
};

/** The game preloads this long after the sign-in page has opened, so that the page is ready sooner. */
const PRELOAD_DELAY_MS = 1000;

/** By then the game is open. */
const MAIN_PAGES_DELAY_MS = 5000;

/** Loads the game while the user types. If that fails, the game loads when it opens. */
const preloadGame = () =>
  SignInNavigator.preload()
    .then(GameRoot.preload)
    .catch(() => undefined);

/** Loads what the main pages share while the user is in the game. */
const preloadMainPages = () => MainTabNavigator.preload().catch(() => undefined);

/** The flags of the store choose what the app shows: its start, the sign-in, or the signed-in app. */
export function RootNavigator() {
  const { isSplash, isAuth } = useAppSelector((state) => state.splash);
  const language = useAppSelector((state) => state.setting.language);
  const navigation = useNavigationContainerRef<Routes>();
  useEffect(() => {
    switchLanguage(language);
  }, [language]);
  const isSignIn = !isSplash && isAuth;
  const isSignedIn = useIsSignedIn();
  useTimeout(preloadGame, isSignIn ? PRELOAD_DELAY_MS : null);
  useTimeout(preloadMainPages, isSignedIn ? MAIN_PAGES_DELAY_MS : null);
  useOrientation();
  useNavigatorBackKey(navigation);
  useVerificationResult(navigation);

  return (
    <NavigationContainer
      ref={navigation}
      theme={theme}
      // Lets screens name a route alone, without the navigators that lead to it.
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator screenLayout={screenLayout} screenOptions={usePageOptions()}>
        {isSplash && <Stack.Screen name="Startup" component={StartupStack} />}
        {isSignIn && <Stack.Screen name="SignIn" component={SignInNavigator} />}
        {isSignedIn && (
          <>
            <Stack.Screen name="GameStart" component={GameRoot} />
            <Stack.Screen name="MainTabs" component={MainTabNavigator} />
          </>
        )}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
