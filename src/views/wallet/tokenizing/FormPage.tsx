import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '@/components/AboveKeyboard';
import { colors, radius, spacing } from '@/config/theme';

/** A page that scrolls, and keeps the focused field above the keyboard. */
export const FormPage = ({ children }: PropsWithChildren) => (
  <AboveKeyboard>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </AboveKeyboard>
);

export const Card = ({ children }: PropsWithChildren) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: spacing.block, padding: spacing.side, paddingTop: spacing.block },
  card: {
    gap: spacing.small,
    padding: spacing.block,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
});
