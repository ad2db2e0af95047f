import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { RefObject } from 'react';
import { BackHandler } from 'react-native';

/** Returns whether it has dealt with the press. If not, the next handler is asked. */
export type BackHandling = () => boolean;

/** Adds a handler that is asked before all earlier ones. The returned function removes it. */
export function onBackKey(handle: BackHandling): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => subscription.remove();
}

/** For the app's root. A phone needs nothing here: its navigator listens to the back key itself. */
export function useNavigatorBackKey<Routes extends ParamListBase>(
  _navigator: RefObject<NavigationContainerRef<Routes> | null>,
): void {}
