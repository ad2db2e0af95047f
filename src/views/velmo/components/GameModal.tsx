import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, radius, spacing } from '@/config/theme';
import { type GameMetrics, useGameMetrics } from './gameLayout';
import { WindowLayer, type WindowLayerProps } from './WindowLayer';

interface GameModalProps extends WindowLayerProps {
  onClose: () => void;
  /** What a window without a title is about, for those who can't see it. */
  name?: string;
  /** Of the box with the content. */
  style?: StyleProp<ViewStyle>;
}

/** A box with free content and a cross above its corner, the only way out besides its own buttons. */
export function GameModal({ name, style, children, ...layer }: PropsWithChildren<GameModalProps>) {
  const styles = stylesFor(useGameMetrics());
  return (
    <WindowLayer {...layer}>
      <View style={[styles.box, style]}>
        {/* Not a label of the box: with one, Android would hide the texts in it from screen readers. */}
        {name && (
          <View
            accessible
            accessibilityRole="header"
            accessibilityLabel={name}
            style={StyleSheet.absoluteFill}
          />
        )}
        {children}
      </View>
    </WindowLayer>
  );
}

const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  box: {
    width: 0.9 * width,
    flexShrink: 1,
    padding: spacing.side,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.window,
    backgroundColor: colors.card,
  },
}));
