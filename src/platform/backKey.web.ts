import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { listenForBack } from './browser/browserBack';
import { closeApp } from './closeApp';

/** Answers whether it has dealt with the press. */
export type BackHandling = () => boolean;

let handlers: readonly BackHandling[] = [];

/** Asked before every handler that came earlier, until the returned function is called. */
export function onBackKey(handle: BackHandling): () => void {
  // A wrapper of its own, so that the same function can be added twice.
  const entry = () => handle();
  handlers = [entry, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
}

/** For the app's root: what no handler takes goes back in the navigator, and at its end leaves the app. */
export function useNavigatorBackKey<Routes extends ParamListBase>(
  navigator: RefObject<NavigationContainerRef<Routes> | null>,
): void {
  useEffect(
    () =>
      listenForBack(() => {
        if (handlers.some((handle) => handle())) return;
        if (navigator.current?.canGoBack()) navigator.current.goBack();
        else closeApp();
      }),
    [navigator],
  );
}
