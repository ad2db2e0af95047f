import type { GameUser } from '@/api/contract/gameRecords';
import { FIGHT_ENERGY_SHARE, FIGHT_SPINS } from '@/config/game/gameConstants';
import { fightCost } from './gameRules';
import { timeOfEnergy, timeOfSpins } from './refillRules';

type Fighter = Pick<GameUser, 'items' | 'energy' | 'spin' | 'spinItem' | 'exp' | 'rank'>;

const isWornOut = ({ items = [] }: Partial<Fighter>) =>
  items.every(({ fightValue }) => fightValue === 0);

/**
 * Why this player can't fight now, if there is a reason. The screen shows the message, and the service
 * refuses with the same one. Spins pay for finding a rival, so a fight against a chosen one takes none.
 */
export function fightObstacle(
  player: Partial<Fighter>,
  isNamed: boolean,
): { code: string; message: string } | undefined {
  const { energy = 0, spin = 0, spinItem, exp, rank } = player;
  const cost = fightCost(rank?.level ?? 1);
  if (isWornOut(player)) {
    return {
      code: 'WORN_OUT',
      message: 'All your items are worn out. Repair one, or wait for the next day.',
    };
  }
  if (energy === 0) {
    return { code: 'TOO_LITTLE_ENERGY', message: 'You have no energy left for a fight.' };
  }
  if (!isNamed && spin + (spinItem?.extraSpin ?? 0) < FIGHT_SPINS) {
    return { code: 'TOO_FEW_SPINS', message: `You need ${FIGHT_SPINS} spins to find a rival.` };
  }
  if (energy < FIGHT_ENERGY_SHARE * (exp?.level ?? 1)) {
    return { code: 'TOO_LITTLE_ENERGY', message: 'You have too little energy for a fight.' };
  }
  if (energy < cost) {
    return { code: 'TOO_LITTLE_ENERGY', message: `You need ${cost} energy for a fight.` };
  }
  return undefined;
}

/** When a player who waits can fight, in ms. A new day also mends worn-out items. */
export function timeOfFight(player: Partial<GameUser>, isNamed: boolean): number {
  const { exp, rank, nextDay = 0 } = player;
  const energy = Math.max(fightCost(rank?.level ?? 1), FIGHT_ENERGY_SHARE * (exp?.level ?? 1));
  return Math.max(
    timeOfEnergy(player, energy),
    isNamed ? 0 : timeOfSpins(player, FIGHT_SPINS),
    isWornOut(player) ? nextDay : 0,
  );
}
