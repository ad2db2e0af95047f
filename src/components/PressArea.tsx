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

/** The touchable area of every button: large enough for a thumb, and dimmed while it is pressed. */
export function PressArea({ style, ...area }: PressAreaProps) {
  return (
    <Pressable
      accessibilityRole="button"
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
