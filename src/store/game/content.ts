import type { ImageSourcePropType } from 'react-native';
import type { GameEnergyRow, GameItem, GameLevelRow } from '@/api/contract/gameRecords';
import type { Gender, ItemSlot } from '@/config/game/gameIds';

/** What the game draws for the numbers of its service: a table's row, and records joined with it. */

export interface BeautyPartRow {
  id: number;
  name: string;
  /** The part by itself, for lists. */
  imageUrl: ImageSourcePropType;
  /** The layer that the character wears. */
  imageEquip: ImageSourcePropType;
  type: string;
  value: Gender;
}

export interface ItemRow {
  id: number;
  imageEquip: ImageSourcePropType;
  /** Gloves alone look different on a girl. */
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
  /** The step's numeral within its tier. */
  number: string;
}

/** An item of the user with what its table tells of it, as far as the table knows it. */
export type WornItem = GameItem & Partial<ItemRow>;

/** The user's character as it is drawn. */
export type GameCharacter = { [Slot in ItemSlot]?: WornItem } & {
  beautyCharacter: { face?: BeautyPartRow; hair?: BeautyPartRow; skin?: BeautyPartRow };
  gender?: number;
};

/** The building that the user lives in. */
export type GameHomeEntry = BackgroundRow & Partial<Omit<GameLevelRow, 'type'>>;

export type GameActivityEntry = GameEnergyRow & Partial<ActivityRow>;

/** Where the user stands; at the top there is no next step. */
export type RankEntry = Partial<RankTierRow> & { score?: number; rankNext?: RankTierRow };
