import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

const EVENTS = ['keyboardDidShow', 'keyboardDidHide'] as const;

function subscribe(onChange: () => void) {
  const listeners = EVENTS.map((event) => Keyboard.addListener(event, onChange));
  return () => {
    for (const listener of listeners) listener.remove();
  };
}

const readTop = () => (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined);

/**
 * How far the keyboard's upper edge is from the screen's top, while the phone shows a keyboard. Browsers don't
 * tell.
 */
export const useKeyboardTop = (): number | undefined => useSyncExternalStore(subscribe, readTop);
