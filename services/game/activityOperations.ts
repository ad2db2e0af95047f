/*
 * Lets a player start one timed activity, then either claim its reward or cancel it. The state
 * moves from idle to active and back, and it is kept in the player's own record, which these
 * functions change in place. Claiming and cancelling ask the same `isFinished`, so at a given
 * moment only one of them is possible. Starting takes energy and one of the day's starts;
 * cancelling returns both, claiming neither.
 */
import { gameRoutes } from '@/api/contract/gameRoutes';
import { ACTIVITY_DURATION_MS, ACTIVITY_REWARD_DOL } from '@/config/game/gameConstants';
import { HISTORY_CURRENCY_KIND } from '@/config/game/gameIds';
import { activityObstacle } from '@/rules/activityRules';
import { activityCost, activityExperience } from '@/rules/gameRules';
import { on } from '../server/service';
import type { Player } from '../state';
import { gainExperience } from './growth';
import { addHistoryRecord, STARTS_PER_DAY } from './players';
import { refuse } from './refuse';
import { playerWithCharacter } from './signedInPlayer';
import { spend } from './spending';

/** The state of an activity that nobody has started. */
const NONE = { active: false, startTime: 0 };

/** The phone's clock may run a little ahead, so a reward may be claimed this much too early. */
const EARLY_MS = 1000;

/**
 * Throws when nothing is under way, so its callers need no check of their own. An activity started
 * at 10,000 counts as finished from 9,000 plus its duration.
 */
function isFinished({ activity }: Player, now: number): boolean {
  if (!activity.active) throw refuse('NO_ACTIVITY', 'You have no activity under way.');
  return now >= activity.startTime + ACTIVITY_DURATION_MS - EARLY_MS;
}

const start = on(gameRoutes.getActivities, (call) => {
  const { player } = playerWithCharacter(call);
  const { activity } = player;
  if (call.body.actionId !== activity.id) {
    throw refuse('NO_SUCH_ACTIVITY', 'There is no such activity.');
  }
  if (activity.active) throw refuse('ACTIVITY_RUNNING', 'Your activity is under way already.');
  const obstacle = activityObstacle(player);
  if (obstacle) throw refuse(obstacle.code, obstacle.message);
  // The cost is remembered because it depends on the rank, which a fight can raise before the
  // activity is cancelled. Worked out anew, the refund could differ from what was paid.
  player.activityEnergy = activityCost(player.rank.level);
  spend(player, 'energy', player.activityEnergy);
  Object.assign(activity, { active: true, startTime: call.now, limit: activity.limit - 1 });
  return {
    success: true,
    message: 'Your workout has started.',
    data: { activity, energy: player.energy },
  };
});

const claim = on(gameRoutes.getReward, (call) => {
  const { player } = playerWithCharacter(call);
  const { activity } = player;
  if (!isFinished(player, call.now)) {
    throw refuse('ACTIVITY_RUNNING', 'Your activity is not finished yet.');
  }
  // Going back to idle is what stops a second claim: the next one meets NO_ACTIVITY. The limit is
  // left alone, so the start stays used up.
  Object.assign(activity, NONE);
  player.dol += ACTIVITY_REWARD_DOL;
  // Reckoned from the level before the gain, as the next line may raise it.
  const experience = activityExperience(player.exp.level);
  player.exp = gainExperience(player.exp, experience);
  addHistoryRecord(player, {
    kind: HISTORY_CURRENCY_KIND,
    detail: 'Activity finished',
    reward: { amount: ACTIVITY_REWARD_DOL },
    change: 0,
  });
  return {
    success: true,
    message: `Your workout has brought ${ACTIVITY_REWARD_DOL} Dol and ${experience} experience.`,
    data: { activity, dol: player.dol, exp: player.exp },
  };
});

/** Gives back the energy and the start that the activity took. */
const cancel = on(gameRoutes.cancelActivities, (call) => {
  const { player } = playerWithCharacter(call);
  const { activity } = player;
  if (isFinished(player, call.now)) {
    throw refuse('ACTIVITY_FINISHED', 'Your activity is finished. Take your reward.');
  }
  // The cap keeps a returned start from lifting the limit above a full day's worth, should it have
  // risen since the start.
  Object.assign(activity, NONE, { limit: Math.min(activity.limit + 1, STARTS_PER_DAY) });
  player.energy += player.activityEnergy;
  return {
    success: true,
    message: 'Your workout is stopped.',
    data: { activity, energy: player.energy },
  };
});

export const activityOperations = [start, claim, cancel];
