import type { PropsWithChildren } from 'react';
import { DeviceEventEmitter, Modal } from 'react-native';

export interface WindowFrameProps {
  /** False while the window fades away. */
  isOpen: boolean;
}

/**
 * While a phone shows a window, the back key goes to the window and not to the app. This passes it
 * on to the handlers of `onBackKey`. An open window has one of them; while it fades out, those of the
 * screen below are called.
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
