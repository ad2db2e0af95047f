import './browser/reloadOnSave';
import './browser/pageFonts';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { untilClosed } from './browser/untilClosed';

// Loads the screens that come on demand. The rest of Expo's runtime serves phones. An import would
// have Expo's own sources checked with ours.
require('expo/src/async-require');

/** Nobody else starts the app here, so registering it also runs it. */
export function registerApp(name: string, App: ComponentType): void {
  AppRegistry.registerComponent(name, () => untilClosed(App));
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
