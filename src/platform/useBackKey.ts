import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { type BackHandling, onBackKey } from './backKey';
import { isWindowOpen } from './openWindows';

/**
 * Asks the handler at each press of the back key while its screen has the focus. Outside of every
 * navigator it is asked for as long as its component is drawn. The newest handler comes first.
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
      // The page below an open window may change, and its handler is then newer than that of the
      // window.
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
