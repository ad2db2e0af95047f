import type { PropsWithChildren } from 'react';
import { DeviceEventEmitter, Modal } from 'react-native';

export interface WindowFrameProps {
  /** False while the window fades away. */
  isOpen: boolean;
}

/**
 * While a phone shows a window, the back key goes to the window and not to the app. This hands it
 * on to the handlers of `onBackKey`: the window has one while it is open, and while it fades away
 * those of the screen are asked again.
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
