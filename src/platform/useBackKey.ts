import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { type BackHandling, onBackKey } from './backKey';
import { isWindowOpen } from './openWindows';

/**
 * Calls the handler at each press of the back key while its screen has the focus, or outside of all
 * screens for as long as the component is drawn. The newest handler is called first.
 */
export function useBackKey(handle: BackHandling): void {
  const screen = useContext(NavigationContext);
  const latest = useEffectEvent(handle);

  useEffect(() => {
    let removeHandler: (() => void) | undefined;
    const end = () => {
      removeHandler?.();
      removeHandler = undefined;
    };
    const begin = () => {
      // When the screen below an open window changes, its handler is newer than that of the window.
      // The window must still get the press.
      removeHandler ??= onBackKey(() => !isWindowOpen() && latest());
    };
    if (!screen || screen.isFocused()) begin();
    const listeners = [screen?.addListener('focus', begin), screen?.addListener('blur', end)];
    return () => {
      end();
      for (const remove of listeners) remove?.();
    };
  }, [screen]);
}
