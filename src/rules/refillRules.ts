import type { GameUser } from '@/api/contract/gameRecords';
import { REFILL_MS } from '@/config/game/gameConstants';
import { FIRST_BUILDING } from '@/config/game/gameIds';

/** What players get back by the hour. */

/**
 * The energy up to which players recover by themselves. Whoever plays an hour a day runs short of it in the first
 * building after some weeks, and then saves for the next one.
 */
export const maxEnergyOf = (building: number): number => 70 + 30 * (building - FIRST_BUILDING);

/** The energy that comes back each hour. Whoever plays an hour a day soon needs more than the first building gives. */
export const energyPerRefill = (building: number): number => 2 + building - FIRST_BUILDING;

type Refilled = Partial<
  Pick<GameUser, 'buildings' | 'energy' | 'spin' | 'spinItem' | 'nextRefill'>
>;

/** When so much has come back, in ms: 0 if the player has it already. */
function timeOf(missing: number, perRefill: number, nextRefill = 0): number {
  const refills = Math.ceil(missing / perRefill);
  return refills > 0 ? nextRefill + (refills - 1) * REFILL_MS : 0;
}

export const timeOfSpins = ({ spin = 0, spinItem, nextRefill }: Refilled, needed: number): number =>
  timeOf(needed - spin - (spinItem?.extraSpin ?? 0), 1, nextRefill);

/** Never, where the player's home doesn't hold as much. */
export function timeOfEnergy(
  { buildings: [home = FIRST_BUILDING] = [], energy = 0, nextRefill }: Refilled,
  needed: number,
): number {
  if (energy < needed && needed > maxEnergyOf(home)) return Number.POSITIVE_INFINITY;
  return timeOf(needed - energy, energyPerRefill(home), nextRefill);
}
