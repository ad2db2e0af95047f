import { Children, type ReactNode } from 'react';
import {
  ScrollView,
  StatusBar,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/config/theme';
import { AboveKeyboard } from './AboveKeyboard';
import { ScreenBackground } from './ScreenBackground';

interface ScreenContainerProps {
  /** The first child is the header. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** False lets the header scroll away with the rest. */
  stickyHeader?: boolean;
}

/** The page of a form: the header stays in place, and the rest scrolls above the keyboard. */
export function ScreenContainer({ children, style, stickyHeader = true }: ScreenContainerProps) {
  const { top, bottom } = useSafeAreaInsets();
  const [header, ...rest] = Children.toArray(children);
  return (
    <AboveKeyboard style={[styles.background, { paddingTop: top }, style]}>
      <ScreenBackground lit />
      <StatusBar barStyle="light-content" />
      <ScrollView
        style={styles.container}
        keyboardShouldPersistTaps="handled"
        stickyHeaderIndices={stickyHeader ? [0] : undefined}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        <View>
          {/* Hides what scrolls away under the header. */}
          {stickyHeader && <ScreenBackground lit offset={top} />}
          {header}
        </View>
        {rest}
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: colors.ground },
  container: { flex: 1 },
  content: { flexGrow: 1 },
});
