import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { UPDATE_DEPLOYMENT_KEY } from '@/config/appConfig';
import { useTranslation } from '@/locales/useTranslation';
import { DirectionView } from '@/platform/DirectionView';
import { withUpdates } from '@/platform/updates';
import { store } from '@/store/store';
import { RootNavigator } from './navigation/RootNavigator';
import { OverlayLayer } from './overlay/OverlayLayer';

function Main() {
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

export default withUpdates(Main, {
  installMode: 'onNextStart',
  deploymentKey: UPDATE_DEPLOYMENT_KEY,
  checkFrequency: 'onAppStart',
});
