import './browser/fastRefresh';
import './browser/pageFonts';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { inSingleTab, waitForLock } from './browser/singleTab';
import { unmountOnClose } from './browser/unmountOnClose';

// Loads the code of screens on demand. With an import, the type checker would check the sources of
// Expo too.
require('expo/src/async-require');

/** A phone starts the registered app by itself. The browser does not, so it is started here. */
export function registerApp(name: string, App: ComponentType): void {
  AppRegistry.registerComponent(name, () => inSingleTab(unmountOnClose(App)));
  waitForLock().then(() =>
    AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }),
  );
}
