import type { GameUser } from '@/api/contract/gameRecords';
import type { gameRoutes } from '@/api/contract/gameRoutes';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { AnswerOf, Refused, SentTo } from '@/api/contract/route';
import { REPAIR_PRICE_FACTOR } from '@/config/game/gameConstants';
import {
  LOOKS,
  SHOP_TYPES,
  UPGRADE_RESULT_FAIL,
  UPGRADE_RESULT_FAIL_DOWN,
  UPGRADE_RESULT_SUCCESS,
  type UpgradeResult,
} from '@/config/game/gameIds';
import { exactSum } from '@/rules/exactSum';
import { fightReward, shopPrice, upgradePrice } from '@/rules/gameRules';

type Routes = typeof gameRoutes;

/**
 * Reconciliation after a lost answer: compares the player's records from before and after the request, and
 * gives the answer that fits. Gives nothing if the service hasn't carried the request out.
 */
export type Reconcile<Sent, Body> = (
  before: GameUser,
  after: GameUser,
  sent: Sent,
) => HttpAnswer<Body> | HttpAnswer<Refused> | undefined;

const answerIf = <Data>(isDone: boolean, data: Data) =>
  isDone ? { status: 200, data: { success: true, data } } : undefined;

const conditionOf = ({ items }: GameUser) =>
  items.reduce((sum, { fightValue }) => sum + fightValue, 0);

/** By the names of the routes. */
export const reconcile = {
  buyBeauty: ({ beauty: old }, { beauty, zibu }) => {
    const look = LOOKS.find((one) => beauty[one] !== old[one]);
    return look && answerIf(true, { beauty, zibu, itemId: beauty[look] });
  },
  buyItem: (before, { spinItem, energy, zibu }, { quantity }) => {
    const hasSpins = spinItem.extraSpin - before.spinItem.extraSpin === quantity;
    // Energy also comes back by itself, but then it costs nothing.
    const price = shopPrice(SHOP_TYPES.energy, quantity);
    const hasPaid = exactSum(before.zibu, -zibu) >= price;
    const hasEnergy = energy - before.energy >= quantity && hasPaid;
    return answerIf(hasSpins || hasEnergy, { spinItem, energy, zibu });
  },
  upgradeBuilding: (_, after, { buildingId }) => answerIf(after.buildings[0] === buildingId, after),

  upgradesItem: (before, { dol, ability, items, spinItem }, { itemIndex }) => {
    const item = items[itemIndex];
    const old = before.items[itemIndex];
    if (!item || !old) return undefined;
    const gained = item.level - old.level;
    const hasPaid = before.dol - dol === upgradePrice(old.level);
    let result: UpgradeResult = UPGRADE_RESULT_FAIL;
    if (gained) result = gained > 0 ? UPGRADE_RESULT_SUCCESS : UPGRADE_RESULT_FAIL_DOWN;
    return answerIf(gained !== 0 || hasPaid, {
      dol,
      ability,
      items,
      spinItem,
      upgrade: { item, result, usedCharm: spinItem.lucky < before.spinItem.lucky },
    });
  },
  repairItem: (_, { ability, items, zibu }, { itemType }) => {
    const item = items.find(({ type }) => type === itemType);
    // A new day mends a worn-out item too, but not wholly.
    const isWhole = item?.fightValue === REPAIR_PRICE_FACTOR;
    return answerIf(isWhole, { ability, items, user: { zibu } });
  },
  hideItem: (before, { items }, { itemType }) => {
    const at = items.findIndex(({ type }) => type === itemType);
    return answerIf(items[at]?.hide !== before.items[at]?.hide, { items });
  },
  upgradesAbility: (before, { ability, exp }) =>
    answerIf(exp.free < before.exp.free, { ability, exp }),

  getActivities: (_, after) => answerIf(after.activity.active, after),
  getReward: (_, after) => answerIf(!after.activity.active, after),
  cancelActivities: (_, after) => answerIf(!after.activity.active, after),

  /** The rounds are lost with the answer, so the player is told only how the fight ended. */
  match: (before, after) => {
    const [old, rank] = [before.rank, after.rank];
    const isWon = rank.level > old.level || rank.points > old.points;
    const isLost = rank.points < old.points || conditionOf(after) < conditionOf(before);
    if (!isWon && !isLost) return undefined;
    const end = isWon ? `won the fight and ${fightReward(old.level)} Dol` : 'lost the fight';
    const message = `You ${end}. The connection broke off before it could be shown.`;
    return { status: 200, data: { success: false, message } };
  },
} satisfies { [Name in keyof Routes]?: Reconcile<SentTo<Routes[Name]>, AnswerOf<Routes[Name]>> };
