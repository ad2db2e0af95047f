import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Modal, StyleSheet, type View } from 'react-native';
import { motion } from '@/config/theme';
import { DirectionView } from './DirectionView';
import { setInert } from './setInert';

interface ModalWindowProps {
  visible: boolean;
  /** Once the window has gone from the screen; the phone's own modal never tells. */
  onHidden?: () => void;
  /** A press of the back key. Without it the key does nothing. */
  onRequestClose?: () => void;
}

/** A window over everything else that fades in and out. It draws its children and no ground. */
export function ModalWindow({
  visible,
  onHidden,
  onRequestClose,
  children,
}: PropsWithChildren<ModalWindowProps>) {
  const [drawn, setDrawn] = useState(visible);
  const [opacity] = useState(() => new Animated.Value(0));
  const content = useRef<View>(null);
  const reportHidden = useEffectEvent(() => onHidden?.());
  if (visible && !drawn) setDrawn(true);

  useEffect(() => {
    if (!drawn) return;
    setInert(content.current, !visible);
    Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: motion.usual,
      useNativeDriver: true,
    }).start();
    if (visible) return;
    const timer = setTimeout(() => {
      setDrawn(false);
      reportHidden();
    }, motion.usual);
    return () => clearTimeout(timer);
  }, [visible, drawn, opacity]);

  // Each opening makes a new window, so that the one opened last lies on top.
  if (!drawn) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={visible ? onRequestClose : undefined}
    >
      <Animated.View
        ref={content}
        // A second press on a button that is fading away must not count.
        pointerEvents={visible ? 'auto' : 'none'}
        style={[styles.window, { opacity }]}
      >
        <DirectionView style={styles.window}>{children}</DirectionView>
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
