import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Keyboard,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fontFamily, fontSize, spacing } from '@/config/theme';
import { hideToast } from '@/helpers/feedback';
import { useAppDispatch, useAppSelector } from '@/store';
import { createToastFader } from './toastFader';

const SIDE_SHARE = (1 - 0.8) / 2;
/** Over the main tab bar. */
const FROM_BOTTOM = 55 + spacing.side;
const SHADOW = { offset: 4, opacity: 0.8, radius: 6, elevation: 10 };

/** How much of the window the keyboard covers, for a layer that follows it. */
function useKeyboardHeight(follows: boolean): number {
  const { height } = useWindowDimensions();
  const [top, setTop] = useState(height);
  const [subscribes] = useState(follows);
  useEffect(() => {
    if (!subscribes) return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', (event) => setTop(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setTop(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [subscribes]);
  return Math.max(height - top, 0);
}

/** The app, and over it the one short message at a time. */
export function ToastLayer({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const toast = useAppSelector(({ messageToast }) => messageToast);
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight(toast.keyboardAvoiding);
  const [animating, setAnimating] = useState(false);
  const [fader] = useState(() =>
    createToastFader({ animating: setAnimating, hidden: () => hideToast(dispatch) }),
  );

  const follow = useEffectEvent((visible: boolean) => (visible ? fader.show(toast) : fader.hide()));
  useEffect(() => follow(toast.visible), [toast.visible]);
  useEffect(() => fader.hide, [fader]);

  const { shadow, shadowColor, backgroundColor, textColor, message } = toast;
  const paddingBottom = keyboardHeight > 0 ? spacing.side : FROM_BOTTOM + insets.bottom;
  return (
    <>
      {children}
      {(toast.visible || animating) && (
        <View
          pointerEvents="box-none"
          style={[styles.defaultStyle, { bottom: keyboardHeight, paddingBottom }]}
        >
          <Pressable accessibilityRole="alert" onPress={fader.hide}>
            <Animated.View
              style={[
                styles.containerStyle,
                { marginHorizontal: width * SIDE_SHARE, backgroundColor, opacity: fader.opacity },
                shadow && [styles.shadowStyle, { shadowColor }],
              ]}
            >
              <Text style={[styles.textStyle, { color: textColor }]}>{message}</Text>
            </Animated.View>
          </Pressable>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  defaultStyle: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  containerStyle: { padding: 10, borderRadius: 5 },
  shadowStyle: {
    shadowOffset: { width: SHADOW.offset, height: SHADOW.offset },
    shadowOpacity: SHADOW.opacity,
    shadowRadius: SHADOW.radius,
    elevation: SHADOW.elevation,
  },
  textStyle: { fontFamily, fontSize: fontSize.body, textAlign: 'center' },
});
