import {
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { motion } from '@/config/theme';
import { onBackKey } from './backKey';
import { DirectionView } from './DirectionView';
import { createPressGuard } from './doublePress';
import { addOpenWindow, CurrentToast, type OpenWindow, useFrontWindow } from './openWindows';
import { WindowFrame } from './WindowFrame';

interface ModalWindowProps {
  visible: boolean;
  /**
   * For a busy overlay. It blocks presses at once like any window, but is visible only when the request takes
   * long, so that quick answers don't make the screen flicker.
   */
  isBusyOverlay?: boolean;
  /**
   * For a window that opens together with its parent and takes over from another one: if it faded in,
   * the screen below would shine through for a moment.
   */
  skipsFadeIn?: boolean;
  /** Called once the window has faded out. */
  onHidden?: () => void;
  /** Called when the back key is pressed. Without it the key does nothing. */
  onRequestClose?: () => void;
}

const BUSY_DELAY_MS = 200;

function after(ms: number, act: () => void): () => void {
  const timer = setTimeout(act, ms);
  return () => clearTimeout(timer);
}

/** A modal above everything else that fades in and out. It has no background of its own. */
export function ModalWindow({
  visible,
  isBusyOverlay = false,
  skipsFadeIn = false,
  onHidden,
  onRequestClose,
  children,
}: PropsWithChildren<ModalWindowProps>) {
  const opened = isBusyOverlay ? 'invisible' : 'visible';
  const [state, setState] = useState<'closed' | 'invisible' | 'visible'>(
    visible ? opened : 'closed',
  );
  const [opacity] = useState(() => new Animated.Value(skipsFadeIn ? 1 : 0));
  const [self] = useState<OpenWindow>(() => ({ showsToast: !isBusyOverlay }));
  const isSecondPress = useRef<ReturnType<typeof createPressGuard>>(undefined);
  const reportHidden = useEffectEvent(() => onHidden?.());
  const requestClose = useEffectEvent(() => onRequestClose?.());
  if (visible && state === 'closed') setState(opened);

  // In a layout effect, since the back key goes to the screen below until a phone has opened the
  // window.
  useLayoutEffect(() => {
    if (!visible) return;
    isSecondPress.current = createPressGuard();
    const removeWindow = addOpenWindow(self);
    const removeHandler = onBackKey(() => {
      requestClose();
      return true;
    });
    return () => {
      removeWindow();
      removeHandler();
    };
  }, [visible, self]);

  useEffect(() => {
    if (state === 'closed') return;
    if (state === 'invisible' && visible) return after(BUSY_DELAY_MS, () => setState('visible'));

    Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: motion.usual,
      // By these two, the screen behind stays equally dark while one window gives way to another.
      easing: visible ? Easing.out(Easing.quad) : Easing.linear,
      useNativeDriver: true,
    }).start();
    if (visible) return;
    return after(state === 'visible' ? motion.usual : 0, () => {
      setState('closed');
      reportHidden();
    });
  }, [visible, state, opacity]);

  // Each opening makes a new window, so that the one opened last lies on top.
  if (state === 'closed') return null;
  return (
    <WindowFrame isOpen={visible}>
      <DirectionView style={styles.window}>
        <Animated.View
          // A second press on a button that is fading away must not count.
          pointerEvents={visible ? 'auto' : 'none'}
          // Nor on one that has just appeared there. Lists scroll all the same, and screen readers send no touches.
          onStartShouldSetResponderCapture={(event) => !!isSecondPress.current?.(event)}
          style={[styles.window, { opacity }]}
        >
          {state === 'visible' && children}
        </Animated.View>
        <Toast window={self} />
      </DirectionView>
    </WindowFrame>
  );
}

function Toast({ window }: { window: OpenWindow }) {
  const toast = useContext(CurrentToast);
  return useFrontWindow() === window ? toast : null;
}

const styles = StyleSheet.create({ window: { flex: 1 } });
