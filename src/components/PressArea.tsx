import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { controlSize } from '@/config/theme';

export interface PressAreaProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** How much a width or height lacks on each side to be as large as a thumb. Nothing, where the style has no size. */
const missing = (length: unknown, min: unknown) => {
  const known = Math.max(...[length, min].map((size) => (typeof size === 'number' ? size : 0)));
  return known > 0 ? Math.max(0, (controlSize.touch - known) / 2) : 0;
};

/** Where a button looks smaller than a thumb, touches around it count too. */
function slopAround(style: StyleProp<ViewStyle>) {
  const { width, minWidth, height, minHeight }: ViewStyle = StyleSheet.flatten([
    styles.area,
    style,
  ]);
  const [beside, above] = [missing(width, minWidth), missing(height, minHeight)];
  return { left: beside, right: beside, top: above, bottom: above };
}

/** The touchable area of every button: large enough for a thumb, and dimmed while it is pressed. */
export function PressArea({ style, ...area }: PressAreaProps) {
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={slopAround(style)}
      {...area}
      style={({ pressed }) => [styles.area, style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({
  area: {
    minWidth: controlSize.touch,
    minHeight: controlSize.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.65, transform: [{ scale: 0.98 }] },
});
