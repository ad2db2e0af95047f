import type { GameUser } from '@/api/contract/gameRecords';
import type { gameRoutes } from '@/api/contract/gameRoutes';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { AnswerOf, Refused, SentTo } from '@/api/contract/route';
import {
  LOOKS,
  UPGRADE_RESULT_FAIL,
  UPGRADE_RESULT_FAIL_DOWN,
  UPGRADE_RESULT_SUCCESS,
  type UpgradeResult,
} from '@/config/game/gameIds';
import { fightReward } from '@/rules/gameRules';

type Routes = typeof gameRoutes;

/**
 * Reconciliation after a lost answer: once the services have told that the request was carried out, this compares the
 * player's records from before and after it, and gives the answer that fits. Other things may have changed the record
 * since.
 */
export type Reconcile<Sent, Body> = (
  before: GameUser,
  after: GameUser,
  sent: Sent,
) => HttpAnswer<Body> | HttpAnswer<Refused> | undefined;

const answer = <Data>(data: Data) => ({ status: 200, data: { success: true, data } });

const whole = (_: GameUser, after: GameUser) => answer(after);

/** By the names of the routes. */
export const reconcile = {
  buyBeauty: ({ beauty: old }, { beauty, zibu }) => {
    const look = LOOKS.find((one) => beauty[one] !== old[one]);
    return look && answer({ beauty, zibu, itemId: beauty[look] });
  },
  buyItem: whole,
  upgradeBuilding: whole,

  upgradesItem: (before, { dol, ability, items, spinItem }, { itemIndex }) => {
    const item = items[itemIndex];
    const old = before.items[itemIndex];
    if (!item || !old) return undefined;
    const gained = item.level - old.level;
    let result: UpgradeResult = UPGRADE_RESULT_FAIL;
    if (gained) result = gained > 0 ? UPGRADE_RESULT_SUCCESS : UPGRADE_RESULT_FAIL_DOWN;
    const usedCharm = spinItem.lucky < before.spinItem.lucky;
    return answer({ dol, ability, items, spinItem, upgrade: { item, result, usedCharm } });
  },
  repairItem: (_, { ability, items, zibu }) => answer({ ability, items, user: { zibu } }),
  hideItem: whole,
  upgradesAbility: whole,

  getActivities: whole,
  getReward: whole,
  cancelActivities: whole,

  /** The rounds are lost with the answer, so the player is told only how the fight ended. */
  match: ({ rank: old }, { rank }) => {
    const isWon = rank.level > old.level || rank.points > old.points;
    const end = isWon ? `won the fight and ${fightReward(old.level)} Dol` : 'lost the fight';
    const message = `You ${end}. The connection broke off before it could be shown.`;
    return { status: 200, data: { success: false, message } };
  },
} satisfies { [Name in keyof Routes]?: Reconcile<SentTo<Routes[Name]>, AnswerOf<Routes[Name]>> };
