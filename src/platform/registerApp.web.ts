import './browser/reloadOnSave';
import './browser/pageFonts';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { inOnlyPage, lookForOtherPages } from './browser/onlyPage';
import { untilClosed } from './browser/untilClosed';

// Loads the code of screens on demand. With an import, the type checker would check the sources of
// Expo too.
require('expo/src/async-require');

/** A phone starts the registered app by itself. The browser does not, so it is started here. */
export function registerApp(name: string, App: ComponentType): void {
  AppRegistry.registerComponent(name, () => inOnlyPage(untilClosed(App)));
  lookForOtherPages().then(() =>
    AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }),
  );
}
