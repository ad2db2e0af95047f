import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { spokenText } from '@/components/spokenText';
import { colors, controlSize, fontSize, radius, spacing } from '@/config/theme';
import { announce } from '@/platform/announce';
import { CurrentToast, useFrontWindow } from '@/platform/openWindows';
import { useAppDispatch, useAppSelector } from '@/store';
import { hideToast } from '@/store/feedback';
import { TAB_BAR_HEIGHT } from '../navigation/tabBarHeight';
import { createToastFader } from './toastFader';
import { useToastPlace } from './useToastPlace';

/** The part of the window's width that stays free on each side. */
const SIDE_SHARE = 0.1;
/**
 * At the top, the toast takes all the room between the buttons in the corners, so that it covers the page's title as
 * a whole. The widest button is the way back to the game.
 */
const CORNER = 72;
/** Keeps the toast above the main tab bar. */
const FROM_BOTTOM = TAB_BAR_HEIGHT + spacing.side;

/** Draws the app and above it the toast, which shows one message at a time. */
export function ToastLayer({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const toast = useAppSelector(({ messageToast }) => messageToast);
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const frontWindow = useFrontWindow();
  const [animating, setAnimating] = useState(false);
  const [fader] = useState(() =>
    createToastFader({ animating: setAnimating, hidden: () => hideToast(dispatch) }),
  );
  const isShown = toast.visible || animating;
  const { keyboardHeight, isHigh } = useToastPlace(isShown, toast.keyboardAvoiding);

  // Every message is shown for its whole time, also one that comes before the last has faded out.
  useEffect(() => {
    if (toast.visible) fader.show(toast);
    else fader.hide();
  }, [toast, fader]);
  useEffect(() => fader.hide, [fader]);
  // Not by a live region: the toast moves from window to window, and would be told again in each.
  useEffect(() => {
    if (toast.visible) announce(spokenText(toast.message) ?? toast.message);
  }, [toast]);

  const { shadow, shadowColor, backgroundColor, textColor, message } = toast;
  const room = {
    bottom: keyboardHeight,
    justifyContent: isHigh ? 'flex-start' : 'flex-end',
    paddingTop: insets.top + spacing.small,
    paddingBottom: keyboardHeight > 0 ? spacing.side : FROM_BOTTOM + insets.bottom,
  } as const;
  // It becomes fully opaque, or the title below would shine through, and red text could hardly be read.
  const opacity = fader.opacity.interpolate({
    inputRange: [0, toast.opacityMax],
    outputRange: [0, 1],
  });
  const box = isShown && (
    <ErrorBoundary what="the toast">
      <View pointerEvents="box-none" style={[styles.defaultStyle, room]}>
        <Pressable
          testID="toast"
          onPress={fader.hide}
          style={isHigh ? { width: width - 2 * CORNER } : { marginHorizontal: width * SIDE_SHARE }}
        >
          <Animated.View
            style={[
              styles.containerStyle,
              { backgroundColor, opacity },
              shadow && [styles.shadowStyle, { shadowColor }],
            ]}
          >
            <AppText style={[styles.textStyle, { color: textColor }]}>{message}</AppText>
          </Animated.View>
        </Pressable>
      </View>
    </ErrorBoundary>
  );
  return (
    <CurrentToast value={box}>
      {children}
      {!frontWindow && box}
    </CurrentToast>
  );
}

const styles = StyleSheet.create({
  defaultStyle: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  containerStyle: {
    minHeight: controlSize.touch,
    justifyContent: 'center',
    padding: spacing.medium,
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.line,
  },
  shadowStyle: {
    shadowOffset: { width: 4, height: 4 },
    shadowOpacity: 0.8,
    shadowRadius: 6,
    elevation: 10,
  },
  textStyle: { fontSize: fontSize.body, textAlign: 'center' },
});
