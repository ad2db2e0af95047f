import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { colors, radius, spacing } from '@/config/theme';

/** A page that scrolls, and keeps the focused field above the keyboard. */
export const FormPage = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView behavior="padding" style={styles.page}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
);

export const Card = ({ children }: PropsWithChildren) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: spacing.block, padding: spacing.side, paddingTop: spacing.block },
  card: {
    gap: spacing.small,
    padding: spacing.block,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
});
