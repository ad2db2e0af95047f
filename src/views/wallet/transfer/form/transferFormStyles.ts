/*
 * Holds the styles of the transfer form. Two of them are laid over card: off dims it to half while
 * the fields are locked, and summary replaces its vertical padding with 2.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize, radius, spacing } from '@/config/theme';

export const transferFormStyles = StyleSheet.create({
  bg: { flex: 1 },
  content: {
    flexGrow: 1,
    gap: spacing.medium,
    paddingHorizontal: spacing.side,
    paddingVertical: spacing.medium,
  },
  feeBalance: { fontSize: 30, lineHeight: 38, textAlign: 'center' },
  meaning: { textAlign: 'center' },
  card: {
    gap: spacing.small,
    padding: spacing.block,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  off: { opacity: 0.5 },
  field: { gap: spacing.hair },
  slider: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, marginVertical: -4 },
  sliderEnd: { fontSize: fontSize.body },
  summary: { paddingVertical: 2 },
});
