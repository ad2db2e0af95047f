import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Whether the screen has the focus, also while the app is in the background. */
export function useIsInFront(): boolean {
  const screen = useContext(NavigationContext);
  const subscribe = useCallback(
    (update: () => void) => {
      const ends = [screen?.addListener('focus', update), screen?.addListener('blur', update)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [screen],
  );
  return useSyncExternalStore(subscribe, () => screen?.isFocused() !== false);
}

function followApp(update: () => void): () => void {
  const app = AppState.addEventListener('change', update);
  return () => app.remove();
}

/** Whether the user sees the screen: it has the focus, and the app isn't in the background. */
export function useIsVisible(): boolean {
  const isAppOpen = useSyncExternalStore(followApp, () => AppState.currentState !== 'background');
  return useIsInFront() && isAppOpen;
}
