import 'expo';
import './secureRandom';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The phone starts the app by this name. */
export function registerApp(name: string, App: ComponentType): void {
  AppRegistry.registerComponent(name, () => App);
}
