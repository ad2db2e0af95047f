import { type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, radius } from '@/config/theme';
import { MovingView } from '@/platform/MovingView';
import { slidesOver } from './slides';

interface LandDialogProps {
  /** How long it takes to slide in. */
  slideMs?: number;
  /** The width and height of the card. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card that slides in over the whole land map. */
export function LandDialog({ slideMs, style, children }: LandDialogProps) {
  const { height } = useWindowDimensions();
  const [slides] = useState(() => slidesOver(height, slideMs));
  return (
    <View accessibilityViewIsModal style={styles.layer}>
      <MovingView motion={slides.in} style={[styles.card, style]}>
        {children}
      </MovingView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  card: {
    borderWidth: 2,
    borderRadius: radius.window,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
});
