import { StyleSheet } from 'react-native';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';

const W = GAME_METRICS.width;

export const CARD = W / 5;
/** Larger than its card. */
export const GIFT = W / 4;

/** Shared by the cards of items and of winnings. */
export const cardStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  place: { width: CARD, height: CARD, marginHorizontal: spacing.medium },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  picture: { width: W / 6, height: W / 6, resizeMode: 'contain' },
  corner: { position: 'absolute', bottom: 3, end: 6 },
  figure: { fontSize: fontSize.tiny, fontWeight: fontWeight.strong },
});
