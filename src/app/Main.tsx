import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { MessagePage } from '@/components/MessagePage';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { noteTouch } from '@/platform/doublePress';
import { store } from '@/store/store';
import { RootNavigator } from './navigation/RootNavigator';
import { OverlayLayer } from './overlay/OverlayLayer';

export default function Main() {
  const { t, direction } = useTranslation();
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <StatusBar animated barStyle="light-content" />
        <DirectionView
          direction={direction}
          onStartShouldSetResponderCapture={noteTouch}
          style={styles.whole}
        >
          <ErrorBoundary
            what="the app"
            fallback={(retry) => (
              <MessagePage
                message={generalErrorText(t)}
                button={{ title: t('Back'), onPress: () => retry() }}
              />
            )}
          >
            <OverlayLayer>
              <RootNavigator />
            </OverlayLayer>
          </ErrorBoundary>
        </DirectionView>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
