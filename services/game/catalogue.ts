/*
 * Builds the fixed lists of the game once, when the module loads, from the shared constants and
 * price rules. Ids of buildings and ranks follow from their position: ranks run through all steps
 * of one tier before the next, counting from 1.
 */
import type { GameLists } from '@/api/contract/gameRecords';
import {
  ACTIVITY_REWARD_DOL,
  BEAUTY_BOX_PRICE,
  ENERGY_UNIT_PRICE,
  SPIN_PACK_PRICE,
} from '@/config/game/gameConstants';
import {
  ACTIVITY_ID,
  BUILDING_COUNT,
  FIRST_BUILDING,
  RANK_STEPS,
  RANK_TIER_NAMES,
  SHOP_TYPES,
  type ShopType,
} from '@/config/game/gameIds';
import { buildingPrice, rankPointsOf, SPIN_PACK } from '@/rules/gameRules';
import { maxEnergyOf } from '@/rules/refillRules';

/**
 * The price goes in as a positive number and is listed as a change of the balance: 5 becomes -5.
 */
const product = (id: number, type: ShopType, price: number, quantity = 1) => ({
  id,
  class: 'otherItems',
  type,
  zibu: -price,
  quantity,
});

/** Goods, buildings, activities and ranks are the same for all players. */
export const GAME_LISTS: GameLists = {
  otherItems: [
    product(1, SHOP_TYPES.beautyBox, BEAUTY_BOX_PRICE),
    product(2, SHOP_TYPES.spin, SPIN_PACK_PRICE, SPIN_PACK),
    product(3, SHOP_TYPES.energy, ENERGY_UNIT_PRICE),
  ],
  buildings: Array.from({ length: BUILDING_COUNT }, (_, step) => {
    // The first building costs 0, because `step` is 0 there; each later one is priced by the id
    // before its own.
    const id = FIRST_BUILDING + step;
    return {
      id,
      class: 'buildings',
      type: 'building',
      dol: step && buildingPrice(id - 1),
      maxEnergy: maxEnergyOf(id),
    };
  }),
  activities: [{ id: ACTIVITY_ID, class: 'activities', type: 'workout', dol: ACTIVITY_REWARD_DOL }],
  ranks: RANK_TIER_NAMES.flatMap((tier) => RANK_STEPS.map((step) => `${tier} ${step}`)).map(
    (name, at) => ({ id: at + 1, name, exp: rankPointsOf(at + 1) }),
  ),
};
