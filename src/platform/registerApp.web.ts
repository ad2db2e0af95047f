import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Nobody else starts the app here, so registering it also runs it. */
export function registerApp(name: string, App: ComponentType): void {
  AppRegistry.registerComponent(name, () => App);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
