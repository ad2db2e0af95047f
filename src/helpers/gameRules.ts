import {
  LEVEL_EXPERIENCE,
  RANK_POINTS,
  REPAIR_BASE_RATE,
  REPAIR_PRICE_FACTOR,
} from '@/config/game/gameConstants';

/** What the game asks for things. Its screens and its service take every price from here. */

/** Multiplies by the root of `base` at every step. The root is taken last, so that whole results stay whole. */
const growth = (base: number, steps: number): number => Math.sqrt(base ** steps);

/** The experience that a level needs. */
export const experienceOf = (level: number): number =>
  Math.floor(LEVEL_EXPERIENCE * growth(2, level - 1));

/** The points that a rank needs; ranks count from 1. */
export const rankPointsOf = (rank: number): number => Math.trunc(RANK_POINTS * growth(3, rank - 1));

/** Dol for the building after this one. */
export const buildingPrice = (building: number): number =>
  Math.trunc(10_000 * growth(2, (building + 1) % 100));

/** Dol for an item's next level. */
export const upgradePrice = (level = 0): number => level ** 3;

/** Zibu that make an item whole again, to the thousandth. */
export const repairPrice = (fightValue: number, level: number): number => {
  const rate = REPAIR_BASE_RATE + Math.floor(level / 10) / 10;
  return Math.round((REPAIR_PRICE_FACTOR - fightValue) * rate * 1000) / 1000;
};

/** Energy that a fight takes at a rank. */
export const fightCost = (rank: number): number => Math.trunc(growth(2, Math.trunc(rank) - 1));
