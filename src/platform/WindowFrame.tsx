import type { PropsWithChildren } from 'react';
import { DeviceEventEmitter, Modal } from 'react-native';

export interface WindowFrameProps {
  /** False while the window fades away. */
  isOpen: boolean;
}

/**
 * The system's own window takes the back key from the app. It is handed back, so that the handlers of
 * `onBackKey` are asked as always: that of the open window, or those of the screen while it fades.
 */
const passBackKey = () => DeviceEventEmitter.emit('hardwareBackPress');

/** A window above all others. While it is open, nothing below it can be reached. */
export function WindowFrame({ children }: PropsWithChildren<WindowFrameProps>) {
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={passBackKey}>
      {children}
    </Modal>
  );
}
