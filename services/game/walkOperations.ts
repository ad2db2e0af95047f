import { gameAltRoutes, gameRoutes } from '@/api/contract/gameRoutes';
import { WALK_REWARD_DOL } from '@/config/game/gameConstants';
import { HISTORY_CURRENCY_KIND } from '@/config/game/gameIds';
import { SECTIONS_PER_DAY, STEPS_PER_SECTION } from '@/config/game/walk';
import { CLOCK_TOLERANCE } from '@/config/serviceSettings';
import { startOfDay } from '@/rules/dates';
import { pairValue } from '@/rules/oneTimeValue';
import { on } from '../server/service';
import { addHistoryRecord } from './players';
import { refuse } from './refuse';
import { signedInPlayer } from './signedInPlayer';

export const walkInfo = on(gameAltRoutes.walkInfo, (call) => ({
  success: true,
  data: signedInPlayer(call).player.walk,
}));

/** How many sections of the day are full. Undefined for a list that no phone would send. */
function fullSections(sections: readonly unknown[]): number | undefined {
  const full = sections.filter((steps) => steps === STEPS_PER_SECTION).length;
  const empty = sections.filter((steps) => steps === 0).length;
  return full + empty === sections.length && sections.length === SECTIONS_PER_DAY
    ? full
    : undefined;
}

/**
 * The services can't count steps, but a claim must be one section ahead of the last. The `key` is its
 * idempotency key: a phone that missed the answer sends the claim again with the same one, and it is
 * paid only once.
 */
export const rewardWalk = on(gameRoutes.rewardWalk, (call) => {
  const { player } = signedInPlayer(call);
  const { walk } = player;
  const { userId, key, otpKey, walkArr } = call.body;
  const oldest = startOfDay(call.now) - CLOCK_TOLERANCE;
  const isOfToday = key >= oldest && key <= call.now + CLOCK_TOLERANCE;
  if (!isOfToday || otpKey !== pairValue(userId, key)) {
    throw refuse('WRONG_KEY', 'Your steps could not be checked. Please try again.');
  }
  if (player.walkKeys.includes(key)) return { success: true, data: walk };
  if (walk.dailyRewardCount >= SECTIONS_PER_DAY) {
    throw refuse('WALK_LIMIT', 'You have claimed all steps of today.');
  }
  if (fullSections(walkArr) !== walk.dailyRewardCount + 1) {
    throw refuse('WRONG_STEPS', 'Your steps do not fit what you have claimed today.');
  }

  player.walkKeys = [...player.walkKeys.filter((one) => one >= oldest), key];
  player.dol += WALK_REWARD_DOL;
  player.walk = {
    walkCount: walk.walkCount + 1,
    lastRewardTime: call.now,
    dailyRewardCount: walk.dailyRewardCount + 1,
  };
  addHistoryRecord(player, {
    kind: HISTORY_CURRENCY_KIND,
    detail: `${STEPS_PER_SECTION} steps`,
    reward: { amount: WALK_REWARD_DOL },
    change: 0,
  });
  return { success: true, data: player.walk };
});
