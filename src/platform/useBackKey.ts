import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { type BackHandling, onBackKey } from './backKey';
import { isWindowOpen } from './openWindows';

/**
 * Asks the handler at each press of the back key while its screen has focus, or while it is drawn
 * when it stands outside every navigator. The newest handler is asked first.
 */
export function useBackKey(handle: BackHandling): void {
  const screen = useContext(NavigationContext);
  const latest = useEffectEvent(handle);

  useEffect(() => {
    let stop: (() => void) | undefined;
    const end = () => {
      stop?.();
      stop = undefined;
    };
    const begin = () => {
      // A screen that opens below a window comes later, but the key still belongs to the window.
      stop ??= onBackKey(() => !isWindowOpen() && latest());
    };
    if (!screen || screen.isFocused()) begin();
    const listeners = [screen?.addListener('focus', begin), screen?.addListener('blur', end)];
    return () => {
      end();
      for (const remove of listeners) remove?.();
    };
  }, [screen]);
}
