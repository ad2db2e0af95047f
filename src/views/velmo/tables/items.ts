import { ITEM_IDS, type ItemSlot } from '@/config/game/gameIds';
import type { ItemRow } from '@/store/game/content';
import * as itemPictures from './itemPictures';
import { pictureFinder } from './pictureFinder';

const picture = pictureFinder(itemPictures);

/** What the names of the pictures begin with. The id follows. */
const PICTURE_NAMES: Readonly<Record<ItemSlot, string>> = {
  shirt: 'clothes',
  pant: 'clothes',
  shoes: 'shoes',
  hat: 'hat',
  glove: 'weapons',
};

function rowsOf(slot: ItemSlot, ids: readonly number[] = ITEM_IDS[slot]): ItemRow[] {
  return ids.map((id) => {
    const name = `${PICTURE_NAMES[slot]}${id}`;
    return {
      id,
      imageEquip: picture(name),
      ...(slot === 'glove' && { imageEquipGirl: picture(`${name}Girl`) }),
      imageUrl: picture(`${name}Store`),
      type: slot,
      typeBuy: 'item',
    };
  });
}

const { shirt, pant } = ITEM_IDS;
const RANGE = 9;

/** In the order of the shop: shirts and trousers of one range are next to each other. */
export const GAME_ITEMS: readonly ItemRow[] = [
  ...rowsOf('shirt', shirt.slice(0, RANGE)),
  ...rowsOf('pant', pant.slice(0, RANGE)),
  ...rowsOf('shirt', shirt.slice(RANGE)),
  ...rowsOf('pant', pant.slice(RANGE)),
  ...rowsOf('hat'),
  ...rowsOf('shoes'),
  ...rowsOf('glove'),
];
