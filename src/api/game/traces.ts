/*
 * Rebuilds the body of a lost answer from the mark a request leaves on the player: a price paid, a
 * level changed, an activity begun or ended. `changeRequest` and `changeWorker` call a trace once
 * a newer record has come, and take `undefined` to mean that there is no answer to pass on. The
 * traces keep no state. The one for fights throws where the others return a body.
 */
import {
  LOOKS,
  UPGRADE_RESULT_FAIL,
  UPGRADE_RESULT_FAIL_DOWN,
  UPGRADE_RESULT_SUCCESS,
  type UpgradeResult,
} from '@/config/game/gameIds';
import type { GameUser } from '../contract/gameRecords';
import type { gameRoutes } from '../contract/gameRoutes';
import type { AnswerOf, SentTo } from '../contract/route';
import { RequestError } from '../http';

/**
 * Needed only as a type: the `satisfies` below checks each trace against the route of the same
 * name.
 */
type Routes = typeof gameRoutes;

/**
 * Finds out from the player's records before and after a request what its lost answer has said. Gives
 * nothing if the service hasn't carried the request out.
 */
export type Trace<Sent, Body> = (before: GameUser, after: GameUser, sent: Sent) => Body | undefined;

const answerIf = <Data>(isDone: boolean, data: Data) =>
  isDone ? { success: true, data } : undefined;

const spinsOf = ({ spin, spinItem }: GameUser) => spin + spinItem.extraSpin;

/** By the names of the routes. */
export const traces = {
  buyBeauty: ({ beauty: old }, { beauty, zibu }) => {
    const look = LOOKS.find((one) => beauty[one] !== old[one]);
    return look && answerIf(true, { beauty, zibu, itemId: beauty[look] });
  },
  buyItem: (before, { spinItem, energy, zibu }, { quantity }) => {
    // Spins must match exactly: going from 2 to 5 proves a purchase of 3, not of 2.
    const hasSpins = spinItem.extraSpin - before.spinItem.extraSpin === quantity;
    // Energy also comes back by itself, but then it costs nothing.
    const hasEnergy = energy - before.energy >= quantity && zibu < before.zibu;
    return answerIf(hasSpins || hasEnergy, { spinItem, energy, zibu });
  },
  upgradeBuilding: (_, after, { buildingId }) => answerIf(after.buildings[0] === buildingId, after),

  upgradesItem: (before, { dol, ability, items }, { itemIndex }) => {
    const item = items[itemIndex];
    const old = before.items[itemIndex];
    if (!item || !old) return undefined;
    let result: UpgradeResult = UPGRADE_RESULT_FAIL;
    if (item.level > old.level) result = UPGRADE_RESULT_SUCCESS;
    if (item.level < old.level) result = UPGRADE_RESULT_FAIL_DOWN;
    // Less Dol proves that the attempt took place, and the level tells how it ended: 4 to 3 is
    // FAIL_DOWN, while 4 to 4 stays FAIL.
    return answerIf(dol < before.dol, { dol, ability, items, upgrade: { item, result } });
  },
  repairItem: (before, { ability, items, zibu }, { itemType }) => {
    // A missing item counts as 0, so one missing from both records is no repair.
    const conditionIn = (player: Pick<GameUser, 'items'>) =>
      player.items.find(({ type }) => type === itemType)?.fightValue ?? 0;
    return answerIf(conditionIn({ items }) > conditionIn(before), {
      ability,
      items,
      user: { zibu },
    });
  },
  hideItem: (before, { items }, { itemType }) => {
    // The index found in the new record is used for the old one too, so both must list the items
    // in the same order. If nothing is found, -1 gives `undefined` on both sides, which counts as
    // not done.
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
    // A fight is paid for with energy or spins. If neither has fallen, none took place.
    if (after.energy >= before.energy && spinsOf(after) >= spinsOf(before)) return undefined;
    const reward = after.dol - before.dol;
    const end = reward > 0 ? `won ${reward} Dol` : 'lost it';
    const message = `The connection broke off during your fight. You ${end}.`;
    // The callers forget the pending change before they call a trace, so this error doesn't block
    // the next request.
    throw new RequestError('The rounds are lost', {
      status: 200,
      data: { success: false, message },
    });
  },
} satisfies { [Name in keyof Routes]?: Trace<SentTo<Routes[Name]>, AnswerOf<Routes[Name]>> };
