import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { colors, motion } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useBackKey } from '@/platform/useBackKey';

interface DrawerPanelProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Slides over the page, or fades in for users who want less motion. The back key and a press beside the panel close it. */
export function DrawerPanel({ isOpen, onClose, children }: PropsWithChildren<DrawerPanelProps>) {
  const [isDrawn, setIsDrawn] = useState(isOpen);
  const [progress] = useState(() => new Animated.Value(0));
  const { t, direction } = useTranslation();
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  if (isOpen && !isDrawn) setIsDrawn(true);

  const closeOnLeave = useEffectEvent(() => {
    if (isOpen) onClose();
  });
  // The user may open another tab beside the panel.
  useEffect(() => {
    if (!isFocused) closeOnLeave();
  }, [isFocused]);

  useEffect(() => {
    if (!isDrawn) return;
    const slide = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: motion.usual,
      useNativeDriver: true,
    });
    slide.start(({ finished }) => {
      if (finished && !isOpen) setIsDrawn(false);
    });
    return () => slide.stop();
  }, [isOpen, isDrawn, progress]);

  if (!isDrawn) return null;
  const away = direction === 'rtl' ? WIDEST : -WIDEST;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  return (
    <>
      {isOpen && <BackKey onPress={onClose} />}
      <Animated.View
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[styles.beside, { opacity: progress }]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Close')}
          onPress={onClose}
          style={styles.whole}
        />
      </Animated.View>
      <Animated.View
        accessibilityViewIsModal
        testID="drawer"
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[styles.panel, isStill ? { opacity: progress } : { transform: [{ translateX }] }]}
      >
        {children}
      </Animated.View>
    </>
  );
}

/** Drawn only while the panel is open, so that its handler is newer than that of the page below. */
function BackKey({ onPress }: { onPress: () => void }) {
  useBackKey(() => {
    onPress();
    return true;
  });
  return null;
}

const WIDEST = 320;

const styles = StyleSheet.create({
  whole: { flex: 1 },
  beside: { ...StyleSheet.absoluteFill, backgroundColor: colors.backdrop },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    width: '85%',
    maxWidth: WIDEST,
    borderTopEndRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
});
