/*
 * Holds the sizes and styles that item cards and winnings cards have in common, all derived from
 * the game's width.
 */
import { sizedStyles } from '@/components/sizedStyles';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import type { GameMetrics } from '@/views/velmo/components/gameLayout';

export const cardSize = ({ width }: GameMetrics): number => width / 5;

/** Shared by the cards of items and of winnings. */
export const cardStylesFor = sizedStyles((metrics: GameMetrics) => {
  // At a width of 400 a card is 80 and its picture about 67, so a margin of over 6 remains around
  // the picture. Changing one fraction alone shifts that margin.
  const size = cardSize(metrics);
  const pictureSize = metrics.width / 6;
  return {
    row: { flexDirection: 'row', justifyContent: 'center' },
    place: { width: size, height: size, marginHorizontal: spacing.medium },
    card: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 10,
      borderColor: colors.line,
      backgroundColor: colors.card,
    },
    picture: { width: pictureSize, height: pictureSize, resizeMode: 'contain' },
    corner: { position: 'absolute', bottom: 3, end: 6 },
    figure: { fontSize: fontSize.tiny, fontWeight: fontWeight.strong },
  };
});
