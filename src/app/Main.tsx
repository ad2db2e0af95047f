import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { UPDATE_DEPLOYMENT_KEY } from '@/config/appConfig';
import { withUpdates } from '@/platform/updates';
import { store } from '@/store/store';
import { RootNavigator } from './navigation/RootNavigator';
import { OverlayLayer } from './overlay/OverlayLayer';

function Main() {
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <StatusBar animated barStyle="light-content" />
        <OverlayLayer>
          <RootNavigator />
        </OverlayLayer>
      </SafeAreaProvider>
    </Provider>
  );
}

export default withUpdates(Main, {
  installMode: 'onNextStart',
  deploymentKey: UPDATE_DEPLOYMENT_KEY,
  checkFrequency: 'onAppStart',
});
