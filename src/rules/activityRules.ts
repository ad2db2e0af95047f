import type { GameUser } from '@/api/contract/gameRecords';
import { energyToStartActivity } from './gameRules';
import { timeOfEnergy } from './refillRules';

type Worker = Pick<GameUser, 'activity' | 'energy' | 'rank'>;

/**
 * Why this player can't start an activity now, if there is a reason. The screen shows the message, and the
 * service refuses with the same one.
 */
export function activityObstacle({ activity, energy = 0, rank }: Partial<Worker>) {
  const needed = energyToStartActivity(rank?.level ?? 1);
  if (activity && activity.limit <= 0) {
    return { code: 'ACTIVITY_LIMIT', message: 'No workouts are left for today.' } as const;
  }
  if (energy < needed) {
    const message = `You need ${needed} energy for a workout.`;
    return { code: 'TOO_LITTLE_ENERGY', message } as const;
  }
  return undefined;
}

/** When a player who waits can start an activity, in ms. */
export const timeOfActivity = (player: Partial<GameUser>): number =>
  Math.max(
    timeOfEnergy(player, energyToStartActivity(player.rank?.level ?? 1)),
    player.activity && player.activity.limit <= 0 ? (player.nextDay ?? 0) : 0,
  );
