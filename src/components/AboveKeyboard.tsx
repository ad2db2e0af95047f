import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useKeyboardTop } from './useKeyboardTop';

/**
 * Fills the rest of its parent, and keeps its content above the keyboard. Every form stands in one, those in
 * windows too: a `ScrollView` in it brings the focused field into sight by itself, and the user can scroll on
 * to the buttons.
 *
 * It measures itself from the top of the screen, as the keyboard is measured. React Native's own
 * `KeyboardAvoidingView` counts from its parent, so under a header it leaves too little room.
 */
export function AboveKeyboard({ style, children, ...view }: Omit<ViewProps, 'onLayout'>) {
  const frame = useRef<View>(null);
  const [end, setEnd] = useState(0);
  const keyboardTop = useKeyboardTop();
  const isTyping = keyboardTop !== undefined;

  const measure = useCallback(
    () => frame.current?.measure((_x, _y, _width, height, _pageX, pageY) => setEnd(pageY + height)),
    [],
  );
  useLayoutEffect(() => {
    if (isTyping) measure();
  }, [isTyping, measure]);

  const covered = isTyping ? end - keyboardTop : 0;
  return (
    <View
      {...view}
      ref={frame}
      onLayout={isTyping ? measure : undefined}
      style={[styles.whole, style, covered > 0 && { paddingBottom: covered }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
