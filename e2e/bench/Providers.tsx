/*
 * Wraps a bench page in the Redux store, the safe area, the reading direction and a navigation
 * container, and mounts it as the single screen of an outer stack. The language is switched while
 * the module loads, so this happens before Providers first renders.
 */
import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { isLanguageCode } from '@/config/languages';
import { switchLanguage } from '@/locales/switchLanguage';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { store } from '@/store/store';

const asked = new URLSearchParams(globalThis.location.search).get('language') ?? '';
/**
 * A code that isLanguageCode rejects, or a missing parameter, ends as 'en', so switchLanguage gets
 * a checked code.
 */
const language = isLanguageCode(asked) ? asked : 'en';
switchLanguage(language);

const Stack = createNativeStackNavigator();

/** The providers that every screen needs. `?language=ar` in the address shows the page in Arabic. */
export function Providers({ page }: { page: ComponentType }) {
  // Called above the Provider rendered below, so this hook cannot read its context from that
  // Provider.
  const { direction } = useTranslation();
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <DirectionView direction={direction} style={styles.whole}>
          <NavigationContainer theme={DarkTheme} documentTitle={{ enabled: false }}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="HomeTab" component={page} />
            </Stack.Navigator>
          </NavigationContainer>
        </DirectionView>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
