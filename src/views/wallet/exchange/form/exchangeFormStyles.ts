/*
 * Holds the layout of the exchange form, with most distances and the colours taken from the theme.
 */
import { StyleSheet } from 'react-native';
import { colors, radius, spacing } from '@/config/theme';

/**
 * `scrolled` grows to fill a high screen. In `amount` the entry moves to a line of its own when
 * the label leaves it less than 220, and then grows to that line's full width.
 */
export const exchangeFormStyles = StyleSheet.create({
  scrolled: { flexGrow: 1 },
  page: { flex: 1, gap: spacing.block, padding: spacing.side, paddingTop: spacing.block },
  card: {
    paddingHorizontal: 16,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  order: { gap: spacing.side, paddingVertical: 16 },
  off: { opacity: 0.5 },
  pair: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.block },
  side: { flex: 1, gap: spacing.hair },
  // Beside a long or enlarged label the field would have no room for its digits.
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.medium },
  entry: {
    flexDirection: 'row',
    flexGrow: 1,
    flexBasis: 220,
    alignItems: 'center',
    gap: spacing.medium,
  },
  field: { flex: 1 },
  summary: { paddingVertical: 2 },
});
