import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, type ReactElement, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Routes } from '@/config/routes';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { InertView } from '@/platform/InertView';
import { ErrorBoundary, type Retry } from './ErrorBoundary';
import { MessagePage } from './MessagePage';
import { useTimeout } from './useTimeout';

/** What all screens have in common. Every navigator takes it as its `screenLayout`. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <DoublePressGuard>
    <ErrorBoundary what="a screen" fallback={(retry) => <FailedScreen retry={retry} />}>
      {children}
    </ErrorBoundary>
  </DoublePressGuard>
);

/**
 * Shorter than `DOUBLE_PRESS_MS`, for which windows wait: people hurry on from page to page, and what costs money
 * asks them in a window first.
 */
const QUICK_DOUBLE_PRESS_MS = 300;

/**
 * Debounces presses: a screen that has just opened ignores them. The second press of a double press would
 * otherwise land on a button that happens to be in the same place.
 */
function DoublePressGuard({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isNew, setIsNew] = useState(true);
  useEffect(() => navigation.addListener('focus', () => setIsNew(true)), [navigation]);
  useTimeout(() => setIsNew(false), isNew ? QUICK_DOUBLE_PRESS_MS : null);
  return (
    <InertView
      // In the browser the screens of closed tabs stay in the page.
      isInert={!isFocused}
      pointerEvents={isNew ? 'none' : 'auto'}
      style={styles.whole}
    >
      {children}
    </InertView>
  );
}

/** Takes the place of a screen that failed. When the user comes back, the screen is drawn again. */
function FailedScreen({ retry }: { retry: Retry }) {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const { t } = useTranslation();

  useEffect(() => {
    let wasLeft = false;
    const listeners = [
      navigation.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (wasLeft) retry();
      }),
    ];
    return () => {
      for (const remove of listeners) remove();
    };
  }, [navigation, retry]);

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
    // With no screen to go back to, this one is drawn again. If it fails again, the main pages may still
    // work.
    else retry(() => navigation.navigate('MainTabs'));
  };
  return (
    <MessagePage message={generalErrorText(t)} button={{ title: t('Back'), onPress: goBack }} />
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
