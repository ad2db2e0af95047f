import { useState } from 'react';
import { Image, View } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { Toggle } from '@/components/Toggle';
import { POPUP_KINDS } from '@/config/game/popups';
import { colors, radius, spacing } from '@/config/theme';
import { useAppDispatch, useAppSelector } from '@/store';
import type { GameCharacter, WornItem } from '@/store/game/content';
import { gameActions } from '@/store/game/gameActions';
import { GameSheet, GameStage } from '@/views/velmo/components/GamePage';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import gift from '@/views/velmo/static/btn-gift.png';
import { ItemCard } from './ItemCard';
import { cardSize, cardStylesFor } from './inventoryLayout';
import { Silhouette } from './Silhouette';
import { useHideSwitches } from './useHideSwitches';
import { Winnings } from './Winnings';

/** The player's character. During the animation of an upgrade it doesn't yet give away the result. */
function useShownCharacter(): GameCharacter | undefined {
  const character = useAppSelector((state) => state.userVelmoReducer.usedItem);
  const isUpgrading = useAppSelector((state) => state.statusVelmoReducer.upgrading);
  const [shown, setShown] = useState(character);
  if (!isUpgrading && shown !== character) setShown(character);
  return shown;
}

/** The items lie where the character wears them. */
export function InventoryList() {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const cardStyles = cardStylesFor(metrics);
  const character = useShownCharacter();
  const { isShown, toggle } = useHideSwitches();
  if (!character) return null;
  return (
    <GameStage>
      <View style={styles.clothes}>
        <Silhouette looks={character.beautyCharacter} />
        <View style={cardStyles.row}>
          <View style={cardStyles.place} />
          <Worn item={character.hat} />
          <BeautyBoxButton />
        </View>
        <View style={cardStyles.row}>
          <Worn item={character.shirt} />
        </View>
        <View style={cardStyles.row}>
          <Worn item={character.glove} />
          <Worn item={character.pant} />
          <Worn item={character.shoes} />
        </View>
      </View>
      <GameSheet style={styles.sheet}>
        <View style={styles.switches}>
          <Toggle label="Show hat" isOn={isShown('hat')} onPress={() => toggle('hat')} />
          <Toggle label="Show glove" isOn={isShown('glove')} onPress={() => toggle('glove')} />
        </View>
        <View style={styles.separator} />
        <View style={styles.winnings}>
          <Winnings />
        </View>
      </GameSheet>
    </GameStage>
  );
}

/** The card of what the character wears here, or an empty one. */
function Worn({ item }: { item: WornItem | undefined }) {
  const cardStyles = cardStylesFor(useGameMetrics());
  const dispatch = useAppDispatch();
  return item ? (
    <ItemCard item={item} onPress={() => dispatch(gameActions.showDetailItem(item))} />
  ) : (
    <View style={[cardStyles.place, cardStyles.card]} />
  );
}

function BeautyBoxButton() {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const cardStyles = cardStylesFor(metrics);
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector((state) => state.statusVelmoReducer.statusModalBox);
  const open = () => {
    // The same action would close the window again.
    if (!isOpen) dispatch(gameActions.statusModalBox({ type: POPUP_KINDS.beautyBox }));
  };
  return (
    <PressArea
      accessibilityLabel="Beauty box"
      onPress={open}
      style={[cardStyles.place, cardStyles.card, styles.gift]}
    >
      <Image source={gift} style={styles.giftPicture} />
    </PressArea>
  );
}

/** Of the switches and the bar below them. */
const SETTINGS_HEIGHT = 54;

const stylesFor = sizedStyles((metrics: GameMetrics) => {
  const card = cardSize(metrics);
  const giftSize = metrics.width / 4;
  return {
    // Clothes and winnings share the height that the settings leave, five to two.
    clothes: { flexGrow: 5, flexBasis: 0, minHeight: 3 * card, justifyContent: 'space-evenly' },
    sheet: {
      flexGrow: 2,
      flexShrink: 0,
      flexBasis: SETTINGS_HEIGHT,
      minHeight: SETTINGS_HEIGHT + card + 2 * spacing.small,
      alignItems: 'center',
      paddingVertical: 0,
    },
    switches: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
    separator: {
      width: card,
      height: 5,
      borderRadius: radius.full,
      backgroundColor: colors.action,
    },
    winnings: { flex: 1, justifyContent: 'center' },
    gift: { borderColor: colors.action },
    // Larger than its card.
    giftPicture: { width: giftSize, height: giftSize },
  };
});
