import {
  ACTIVITY_COST,
  BEAUTY_BOX_PRICE,
  ENERGY_UNIT_PRICE,
  FIGHT_REWARD_DOL,
  LEVEL_EXPERIENCE,
  RANK_POINTS,
  REPAIR_BASE_RATE,
  REPAIR_PRICE_FACTOR,
  SPIN_PACK_PRICE,
} from '@/config/game/gameConstants';
import {
  ABILITIES,
  type Ability,
  type ItemSlot,
  SHOP_TYPES,
  type ShopType,
} from '@/config/game/gameIds';

/** The prices and limits of the game, for its screens and its service. */

/** Each step multiplies by the square root of `base`. Taking it last keeps whole results exact. */
const growth = (base: number, steps: number): number => Math.sqrt(base ** steps);

/** The experience that leads from this level to the next. */
export const experienceOf = (level: number): number =>
  Math.floor(LEVEL_EXPERIENCE * growth(2, level - 1));

/** The points that lead from this rank, counted from 1, to the next. */
export const rankPointsOf = (rank: number): number => Math.trunc(RANK_POINTS * growth(3, rank - 1));

/** The price in Dol of the building after this one. */
export const buildingPrice = (building: number): number =>
  Math.trunc(10_000 * growth(2, (building + 1) % 100));

/** What a won fight pays in Dol, by the player's rank. */
export const fightReward = (rank: number): number => FIGHT_REWARD_DOL * rank;

/** The price in Dol of an item's next level. */
export const upgradePrice = (level = 0): number => level ** 3;

/** The price in Zibu of repairing an item, rounded to thousandths. */
export const repairPrice = (fightValue: number, level: number): number => {
  const rate = REPAIR_BASE_RATE + Math.floor(level / 10) / 10;
  return Math.round((REPAIR_PRICE_FACTOR - fightValue) * rate * 1000) / 1000;
};

/** Spins are sold in packs of five, and up to a million at once. */
export const SPIN_PACK = 5;
export const MAX_SPINS = 1_000_000;

/** The price in Zibu of a beauty box, of so many spins, or of so much energy. */
export function shopPrice(type: ShopType, quantity = 1): number {
  if (type === SHOP_TYPES.beautyBox) return -BEAUTY_BOX_PRICE;
  if (type === SHOP_TYPES.spin) return (-SPIN_PACK_PRICE * quantity) / SPIN_PACK;
  return -ENERGY_UNIT_PRICE * quantity;
}

/** The energy that a player can still buy. What the reel gives may go beyond the home's limit. */
export const energyRoom = (energy: number, maxEnergy: number): number =>
  Math.max(0, maxEnergy - energy);

/** The abilities to which an item adds. */
export const ITEM_ABILITIES: Readonly<Record<ItemSlot, readonly Ability[]>> = {
  shirt: ABILITIES,
  pant: ABILITIES,
  shoes: ['agility'],
  hat: ['intelligence'],
  glove: ['power'],
};

/** What an item adds to each ability: its level to a single one, or a share of it to all three. */
export function itemAbility(slot: ItemSlot, level: number): Record<Ability, number> {
  const [first = 'power', ...others] = ITEM_ABILITIES[slot];
  if (!others.length) return { power: 0, agility: 0, intelligence: 0, [first]: level };
  const share = Math.floor(level / 3);
  const rest = level % 3;
  return {
    power: share,
    agility: rest === 2 ? share + 1 : share,
    intelligence: rest > 0 ? share + 1 : share,
  };
}

/** The energy that a fight takes off, by the player's rank. */
export const fightCost = (rank: number): number => Math.trunc(growth(2, Math.trunc(rank) - 1));

/**
 * The energy that the ten-minute activity takes off, by the player's rank. `ACTIVITY_COST` is not
 * this price: it is only the least energy with which an activity can be started.
 */
export const activityCost = (rank: number): number => Math.trunc(growth(2, Math.trunc(rank) - 1));

/** The energy that a player must have to start an activity. It is more than the cost at low ranks. */
export const energyToStartActivity = (rank: number): number =>
  Math.max(ACTIVITY_COST, activityCost(rank));

/** The experience that a finished activity gives, by the player's level. */
export const activityExperience = (level: number): number => 10 * level;
