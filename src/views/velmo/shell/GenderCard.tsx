/*
 * Draws one gender as a card that acts as a radio button. It holds no state: the parent says
 * whether the card is chosen and is told of each press, so keeping just one card chosen is up to
 * the parent.
 */
import { Image, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, fontWeight } from '@/config/theme';
import type { GenderRow } from '../tables/genders';
import { GAME_METRICS } from './gameLayout';

interface GenderCardProps {
  row: GenderRow;
  isChosen: boolean;
  onPress: () => void;
}

export const GenderCard = ({ row, isChosen, onPress }: GenderCardProps) => (
  <PressArea
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    testID={`gender${row.id}`}
    style={[styles.card, isChosen && styles.chosen]}
  >
    <Image source={row.imageUrl} resizeMode="contain" style={styles.picture} />
    <AppText style={[styles.name, isChosen && styles.chosenName]}>{row.name}</AppText>
  </PressArea>
);

/**
 * The border is equally wide in both states and only changes its colour, so choosing a card does
 * not shift its content. The chosen styles come later in the style arrays and thereby win over the
 * plain ones.
 */
const styles = StyleSheet.create({
  card: {
    width: 0.38 * GAME_METRICS.width,
    height: '100%',
    borderWidth: 3,
    borderRadius: 8,
    borderColor: colors.clear,
    backgroundColor: colors.card,
  },
  chosen: { borderColor: colors.action, backgroundColor: colors.raised },
  picture: { height: '80%', aspectRatio: 25 / 76 },
  name: { bottom: '5%', fontSize: 20, fontWeight: fontWeight.strong, color: colors.quiet },
  chosenName: { color: colors.action },
});
