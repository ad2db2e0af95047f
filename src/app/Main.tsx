import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { store } from '@/store/store';
import { RootNavigator } from './navigation/RootNavigator';
import { OverlayLayer } from './overlay/OverlayLayer';

export default function Main() {
  const { direction } = useTranslation();
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <StatusBar animated barStyle="light-content" />
        <DirectionView direction={direction} style={styles.whole}>
          <OverlayLayer>
            <RootNavigator />
          </OverlayLayer>
        </DirectionView>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
