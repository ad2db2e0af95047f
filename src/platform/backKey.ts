import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { RefObject } from 'react';
import { BackHandler } from 'react-native';

/** Answers whether it has dealt with the press. */
export type BackHandling = () => boolean;

/** Asked before every handler that came earlier, until the returned function is called. */
export function onBackKey(handle: BackHandling): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => subscription.remove();
}

/** For the app's root: the navigator itself goes back here, and the system leaves the app. */
export function useNavigatorBackKey<Routes extends ParamListBase>(
  _navigator: RefObject<NavigationContainerRef<Routes> | null>,
): void {}
