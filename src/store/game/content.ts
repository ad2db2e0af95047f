import type { ImageSourcePropType } from 'react-native';
import type { GameEnergyRow, GameItem, GameLevelRow } from '@/api/contract/gameRecords';
import type { Gender, ItemSlot } from '@/config/game/gameIds';

/**
 * What the screens of the game draw: rows of its tables, joined with the records of its service.
 */

export interface BeautyPartRow {
  id: number;
  name: string;
  /** The picture for lists. */
  imageUrl: ImageSourcePropType;
  /** The picture that is laid over the character. */
  imageEquip: ImageSourcePropType;
  type: string;
  value: Gender;
}

export interface ItemRow {
  id: number;
  imageEquip: ImageSourcePropType;
  /** Only gloves have one: they look different on a girl. */
  imageEquipGirl?: ImageSourcePropType;
  imageUrl: ImageSourcePropType;
  type: ItemSlot;
  typeBuy: string;
}

export interface BackgroundRow {
  id: number;
  name: string;
  imageUrl: ImageSourcePropType;
  type?: string;
}

export interface ActivityRow {
  id: number;
  type: string;
  name: string;
  imageUrl: ImageSourcePropType;
}

export interface RankTierRow {
  id: number;
  name: string;
  imageUrl: ImageSourcePropType;
  /** The points that lead to the next step. */
  maxValue: number;
  /** The step within its tier, as a Roman numeral. */
  number: string;
}

/** An item of the user, with the row of its table if there is one. */
export type WornItem = GameItem & Partial<ItemRow>;

/** The user's character as it is drawn. */
export type GameCharacter = { [Slot in ItemSlot]?: WornItem } & {
  beautyCharacter: { face?: BeautyPartRow; hair?: BeautyPartRow; skin?: BeautyPartRow };
  gender?: number;
};

/** A building as it is drawn. It has no `maxEnergy` until the service has sent its list of buildings. */
type GameBuilding = BackgroundRow & Partial<Omit<GameLevelRow, 'type'>>;

/** The building that the user lives in. After the last one there is no next. */
export type GameHomeEntry = GameBuilding & { next?: GameBuilding };

export type GameActivityEntry = GameEnergyRow & Partial<ActivityRow>;

/** The rank of the user. At the top there is no next step. */
export type RankEntry = Partial<RankTierRow> & { score?: number; rankNext?: RankTierRow };
