import type { GameAbility, GameItem, GameLooks } from '@/api/contract/gameRecords';
import { REPAIR_PRICE_FACTOR } from '@/config/game/gameConstants';
import {
  GENDERS,
  type Gender,
  ITEM_CLASS,
  ITEM_IDS,
  ITEM_SLOTS,
  type ItemSlot,
  lookId,
} from '@/config/game/gameIds';
import { itemAbility } from '@/rules/gameRules';
import type { Character } from '../state';

/** The ids for this character: boys have the first half, girls the second. Gloves fit both. */
function wardrobe(slot: ItemSlot, gender: number): readonly number[] {
  const ids = ITEM_IDS[slot];
  if (slot === 'glove') return ids;
  return gender === GENDERS.girl ? ids.slice(ids.length / 2) : ids.slice(0, ids.length / 2);
}

/**
 * The levels at which an item gets its next look. Each takes players about twice as many days as the last: they reach
 * the second look on their first day, and the richest after a year.
 */
const LOOK_LEVELS = [1, 3, 7, 10, 12, 14, 17, 20, 22];

export function itemId(slot: ItemSlot, gender: number, level: number): number {
  const ids = wardrobe(slot, gender);
  const reached = LOOK_LEVELS.findLastIndex((least) => level >= least);
  // There are fewer gloves, so they change less often.
  return ids[Math.floor((reached * ids.length) / LOOK_LEVELS.length)] ?? 0;
}

export const newItem = (type: ItemSlot, gender: number, level = 1): GameItem => ({
  id: itemId(type, gender, level),
  class: ITEM_CLASS,
  type,
  level,
  fightValue: REPAIR_PRICE_FACTOR,
  hide: false,
});

/** Styles count from 1. */
export const looksOf = (gender: Gender, face = 1, hair = 1, skin = 1): GameLooks => ({
  face: lookId('face', gender, face),
  hair: lookId('hair', gender, hair),
  skin: lookId('skin', gender, skin),
});

export const newCharacter = (gender: Gender): Character => ({
  beauty: { ...looksOf(gender), gender },
  items: ITEM_SLOTS.map((slot) => newItem(slot, gender)),
  points: { power: 5, agility: 5, intelligence: 5 },
});

/** Worn-out items add nothing until they are repaired. */
export function abilityOf({ items, points }: Pick<Character, 'items' | 'points'>): GameAbility {
  const bonus = { power: 0, agility: 0, intelligence: 0 };
  for (const { type, level, fightValue } of items) {
    if (fightValue === 0) continue;
    const added = itemAbility(type, level);
    bonus.power += added.power;
    bonus.agility += added.agility;
    bonus.intelligence += added.intelligence;
  }
  return {
    power: points.power + bonus.power,
    powerBonus: bonus.power,
    agility: points.agility + bonus.agility,
    agilityBonus: bonus.agility,
    intelligence: points.intelligence + bonus.intelligence,
    intelligenceBonus: bonus.intelligence,
  };
}
