/*
 * Shows a worn item as a card that can be pressed, with its picture and, in the top corner at the
 * end side, its level. Place, card and picture styles come from cardStylesFor, which the cards of
 * the winnings use too, so both kinds line up. A fightValue of 0 changes three things together:
 * the border colour, the opacity of the picture and the spoken label.
 */
import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { ITEM_NAMES } from '@/config/game/gameIds';
import { colors, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import type { WornItem } from '@/store/game/content';
import { iconLevel } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { cardStylesFor } from './inventoryLayout';

interface ItemCardProps {
  item: WornItem;
  onPress: () => void;
}

/** An item that the character wears. A worn-out one is faint, since it no longer helps. */
export function ItemCard({ item, onPress }: ItemCardProps) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const cardStyles = cardStylesFor(metrics);
  const { t } = useTranslation();
  const { type, level, fightValue, imageUrl } = item;
  const isWornOut = fightValue === 0;
  // The text brings its own comma, so the label of an item with parts left ends right after the
  // level, as in "shirt, level 2". The test finds the card by exactly that name.
  const state = isWornOut ? `, ${t('spoken.wornOut')}` : '';
  return (
    <PressArea
      accessibilityLabel={`${ITEM_NAMES[type]}, level ${level}${state}`}
      onPress={onPress}
      style={[cardStyles.place, cardStyles.card, isWornOut && styles.wornOut]}
    >
      <Image source={imageUrl} style={[cardStyles.picture, isWornOut && styles.faint]} />
      <View style={styles.level}>
        <Image source={iconLevel} style={styles.star} />
        <AppText maxFontSizeMultiplier={1} style={cardStyles.figure}>
          {level}
        </AppText>
      </View>
    </PressArea>
  );
}

/**
 * These come after the shared card styles in the style arrays, so the danger border replaces the
 * usual line colour.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  wornOut: { borderColor: colors.danger },
  faint: { opacity: 0.3 },
  level: {
    position: 'absolute',
    top: 5,
    end: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 3,
    borderRadius: radius.full,
    backgroundColor: colors.card,
  },
  star: { width: width / 35, height: width / 35 },
}));
