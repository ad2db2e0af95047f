import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Routes } from '@/config/routes';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { FailureBoundary, type Retry } from './FailureBoundary';
import { MessagePage } from './MessagePage';
import { useTimeout } from './useTimeout';

/** For the `screenLayout` of every navigator: what all screens have in common. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <AfterDoublePress>
    <FailureBoundary what="a screen" instead={(retry) => <FailedScreen retry={retry} />}>
      {children}
    </FailureBoundary>
  </AfterDoublePress>
);

/** The system counts two presses within this time as one double press. */
const DOUBLE_PRESS_MS = 300;

/**
 * A screen takes no press in its first moment: the second half of a double press on the screen before
 * would land on whatever lies at the same place here.
 */
function AfterDoublePress({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const [isNew, setIsNew] = useState(true);
  useEffect(() => navigation.addListener('focus', () => setIsNew(true)), [navigation]);
  useTimeout(() => setIsNew(false), isNew ? DOUBLE_PRESS_MS : null);
  return (
    <View pointerEvents={isNew ? 'none' : 'auto'} style={styles.whole}>
      {children}
    </View>
  );
}

/** Stands in place of a screen that failed. Whoever leaves it and comes again finds the screen drawn anew. */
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
    // Nothing lies behind the game. When it fails for good, the main pages are still there.
    else retry(() => navigation.navigate('MainTabs'));
  };
  return (
    <MessagePage message={generalErrorText(t)} button={{ title: t('Back'), onPress: goBack }} />
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
