import { FREE_SPINS, REFILL_MS } from '@/config/game/gameConstants';
import { FIRST_BUILDING } from '@/config/game/gameIds';
import { startOfDay } from '@/rules/dates';
import { energyPerRefill, maxEnergyOf } from '@/rules/refillRules';
import type { Player } from '../state';
import { STARTS_PER_DAY } from './players';

/** Refills stop at `max`, but never take away what was won or bought beyond it. */
const refill = (held: number, added: number, max: number) =>
  Math.max(held, Math.min(held + added, max));

/** Where the player lives now. */
const homeOf = ({ buildings: [home = FIRST_BUILDING] }: Pick<Player, 'buildings'>) => home;

export const maxEnergy = (player: Pick<Player, 'buildings'>): number => maxEnergyOf(homeOf(player));

/**
 * Gives the player the spins and energy that have come back since the last request, and on a new day
 * the day's limits. No timer does this: every request of a player begins with it.
 */
export function applyRefills(player: Player, now: number): void {
  // The clock may have been set back; waiting for the old time would stop all refills.
  player.refilled = Math.min(player.refilled, now);
  const refills = Math.floor((now - player.refilled) / REFILL_MS);
  player.spin = refill(player.spin, refills, FREE_SPINS);
  player.energy = refill(
    player.energy,
    refills * energyPerRefill(homeOf(player)),
    maxEnergy(player),
  );
  player.refilled += refills * REFILL_MS;

  const today = startOfDay(now);
  if (player.day !== today) {
    player.day = today;
    player.activity.limit = STARTS_PER_DAY;
    player.walk.dailyRewardCount = 0;
    // A repair costs Zibu, which nobody wins in the game. Without this, whoever has none could never fight again.
    for (const item of player.items) item.fightValue = Math.max(item.fightValue, 1);
  }
}
