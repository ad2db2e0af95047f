import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Whether the user sees the screen: it has the focus, and the app isn't in the background. */
export function useIsVisible(): boolean {
  const screen = useContext(NavigationContext);
  const subscribe = useCallback(
    (update: () => void) => {
      const app = AppState.addEventListener('change', update);
      const ends = [screen?.addListener('focus', update), screen?.addListener('blur', update)];
      return () => {
        app.remove();
        for (const end of ends) end?.();
      };
    },
    [screen],
  );
  return useSyncExternalStore(
    subscribe,
    () => AppState.currentState !== 'background' && screen?.isFocused() !== false,
  );
}
