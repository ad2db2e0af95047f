/*
 * Makes the record that a new player starts with and keeps a player's history short. A new record
 * has full energy and spins, and its refill time and day are taken from `now`, so the first
 * request finds nothing to catch up on.
 */
import type { GameHistoryRecord } from '@/api/contract/gameRecords';
import { FREE_SPINS } from '@/config/game/gameConstants';
import { ACTIVITY_ID, FIRST_BUILDING } from '@/config/game/gameIds';
import { startOfDay } from '@/rules/dates';
import { maxEnergyOf } from '@/rules/refillRules';
import type { Player } from '../state';

/** How often a player can start the activity in a day. */
export const STARTS_PER_DAY = 10;

/** A player who hasn't chosen a character yet. */
export const newPlayer = (now: number): Player => ({
  beauty: { gender: 0, face: 0, hair: 0, skin: 0 },
  items: [],
  points: { power: 0, agility: 0, intelligence: 0 },
  dol: 100,
  energy: maxEnergyOf(FIRST_BUILDING),
  spin: FREE_SPINS,
  refilled: now,
  day: startOfDay(now),
  spinItem: { extraSpin: 0, shieldTime: 0, lucky: 0 },
  exp: { level: 1, points: 0, free: 0 },
  rank: { level: 1, points: 0 },
  buildings: [FIRST_BUILDING],
  activity: { id: ACTIVITY_ID, startTime: 0, active: false, limit: STARTS_PER_DAY },
  activityEnergy: 0,
  walk: { walkCount: 0, lastRewardTime: 0, dailyRewardCount: 0 },
  walkKeys: [],
  history: [],
});

const MAX_HISTORY_ROWS = 100;

/**
 * Changes the player's own list. The newest line goes to the front, so cutting from index 100 on
 * drops the oldest; a shorter list stays whole.
 */
export function addHistoryRecord({ history }: Player, record: GameHistoryRecord): void {
  history.unshift(record);
  history.splice(MAX_HISTORY_ROWS);
}
