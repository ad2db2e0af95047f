import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';

/** Darkens the game behind a window, and holds the window in the middle. */
export const Backdrop = ({ children }: PropsWithChildren) => (
  <View accessibilityViewIsModal style={styles.backdrop}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // On a short window the cross above a window stays in reach.
    paddingVertical: 54,
    backgroundColor: colors.backdrop,
  },
});
