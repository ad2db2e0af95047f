import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import type { BackHandling } from './backKey';
import { listenForBack } from './browser/browserBack';
import { closeApp } from './closeApp';

export type { BackHandling };

let handlers: readonly BackHandling[] = [];

/** Adds a handler that is asked before all earlier ones. The returned function removes it. */
export function onBackKey(handle: BackHandling): () => void {
  // Makes each entry different, so that the same function can be added twice.
  const entry = () => handle();
  handlers = [entry, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
}

/**
 * For the app's root: goes back when no handler deals with the press, and closes the app at the
 * end.
 */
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
