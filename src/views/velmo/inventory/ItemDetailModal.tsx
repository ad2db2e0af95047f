/*
 * Shows one item in a window with its condition, prices and abilities, and turns a press on
 * upgrade or repair into a question popup. The window itself neither pays nor changes the item. It
 * closes in two steps: isOpen turns false and GameModal hides, then onHidden dispatches
 * closeDetailItem, so the store lets go of the window only after it is out of sight. The balances
 * are read from the store, so buttons and price lines follow them.
 */
import { useState } from 'react';
import { Image, ImageBackground, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { ITEM_NAMES } from '@/config/game/gameIds';
import { POPUP_KINDS } from '@/config/game/popups';
import { radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ITEM_ABILITIES, itemAbility } from '@/rules/gameRules';
import { useAppDispatch, useAppSelector } from '@/store';
import type { WornItem } from '@/store/game/content';
import { gameActions } from '@/store/game/gameActions';
import type { GamePopup } from '@/store/game/overlays';
import { GameModal } from '@/views/velmo/components/GameModal';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import ground from '@/views/velmo/static/modal.png';
import { GAME_ABILITIES } from '@/views/velmo/tables/abilities';
import { ItemActionButton } from './ItemActionButton';
import { ItemCondition } from './ItemCondition';
import { ItemDisc } from './ItemDisc';
import { canRepair, canUpgrade, itemPrices } from './itemActions';

/** One item from near, with what it adds to the character. From here it is upgraded and repaired. */
export default function ItemDetailModal({ itemChoose: item }: { itemChoose: WornItem }) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const player = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  // A balance that the player record lacks counts as 0, so an action that costs something stays
  // disabled.
  const { dol = 0, zibu = 0 } = player;
  // Local state lets the window fade out while the store still holds the item. Nothing here sets
  // it back to true, so an instance that has closed stays closed.
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);

  /** The question fades in while this window fades out, so the screen stays dark between them. */
  const ask = (question: GamePopup) => {
    dispatch(gameActions.statusPopupNoti(question));
    close();
  };
  const upgrade = () => {
    // The item's class names the list of the player that is searched, and the id finds the place
    // in it: a shirt after a hat gives 1. If the list or the item isn't there, the index is -1.
    const indexItem = player[item.class]?.findIndex(({ id }) => id === item.id) ?? -1;
    ask({ type: POPUP_KINDS.upgradeItem, param: { ...item, indexItem } });
  };
  // Unlike the upgrade question, this one carries the item as it is, without an index.
  const repair = () => ask({ type: POPUP_KINDS.repairItem, param: item });

  // The disc comes after the condition and the buttons because later siblings are drawn on top,
  // and it has to cover the start of the buttons. The price texts can serve as keys since each
  // begins with different words. They get the same item and balances as canUpgrade and canRepair,
  // so a disabled button and the line about what is lacking agree.
  return (
    <GameModal
      visible={isOpen}
      onClose={close}
      name={ITEM_NAMES[item.type]}
      onHidden={() => dispatch(gameActions.closeDetailItem())}
      style={styles.box}
    >
      <ImageBackground source={ground} style={styles.window}>
        <View style={styles.body}>
          <ItemCondition parts={item.fightValue} />
          <View style={styles.actions}>
            <ItemActionButton
              title={t('UPGRADE')}
              type="submit"
              disabled={!canUpgrade(item, dol)}
              onPress={upgrade}
            />
            <ItemActionButton
              title={t('REPAIR')}
              type="cancel"
              disabled={!canRepair(item, zibu)}
              onPress={repair}
            />
          </View>
          <ItemDisc item={item} />
          <View style={styles.prices}>
            {itemPrices(item, dol, zibu).map((price) => (
              <AppText
                key={price}
                tone="secondText"
                maxFontSizeMultiplier={1.2}
                style={styles.price}
              >
                {price}
              </AppText>
            ))}
          </View>
        </View>
        <Abilities item={item} />
      </ImageBackground>
    </GameModal>
  );
}

/**
 * Lists the abilities that this type of item adds, with their values at its level. For an unknown
 * type the list is empty, so itemAbility isn't called and the row stays blank.
 */
function Abilities({ item: { type, level } }: { item: WornItem }) {
  const styles = stylesFor(useGameMetrics());
  // A newer service may send kinds of items that this version doesn't know.
  const abilities = ITEM_ABILITIES[type] ?? [];
  return (
    <View style={styles.abilities}>
      {abilities.map((ability) => (
        <View key={ability} style={styles.ability}>
          <Image
            accessibilityLabel={ability}
            source={GAME_ABILITIES.find(({ name }) => name === ability)?.imageUrl}
            style={styles.icon}
          />
          <AppText weight="strong" style={styles.text}>
            {itemAbility(type, level)[ability]}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const stylesFor = sizedStyles(({ width }: GameMetrics) => {
  // The heights below derive from this width, so the window keeps its proportions on all screens.
  const ownWidth = 0.9 * width;
  // At a screen width of 400 the window is 360 wide and about 326 high. The body takes about 261
  // of that, and the abilities fill the remaining 65 through flex. The disc ends at 204 and the
  // prices start at 208, which leaves about 53 for at most two entries.
  return {
    box: { padding: 0, borderWidth: 0, borderRadius: radius.card },
    window: { width: ownWidth, height: (ownWidth * 950) / 1049 },
    body: { height: (ownWidth * 760) / 1049, alignItems: 'flex-end' },
    actions: { height: width / 4.5, marginEnd: spacing.block, justifyContent: 'space-between' },
    // Below the disc.
    prices: {
      position: 'absolute',
      top: 0.52 * width,
      bottom: 0,
      start: 0,
      end: 0,
      alignItems: 'center',
      justifyContent: 'center',
    },
    price: { fontSize: 13, lineHeight: 17 },
    abilities: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
    },
    ability: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
    icon: { width: width / 13, height: width / 13 },
    text: { fontSize: 15 },
  };
});
