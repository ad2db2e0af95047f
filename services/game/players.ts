import type { GameHistoryRecord, GameUser, WalkInfo } from '@/api/contract/gameRecords';
import { FREE_SPINS } from '@/config/game/gameConstants';
import { ACTIVITY_ID, FIRST_BUILDING } from '@/config/game/gameIds';
import { startOfDay } from '@/rules/dates';
import { maxEnergyOf } from './catalogue';
import type { Character } from './character';

type Kept = 'dol' | 'energy' | 'spin' | 'spinItem' | 'exp' | 'rank' | 'buildings' | 'activity';

/** What the game stores of a user. The Zibu are in the wallet. */
export interface Player extends Character, Pick<GameUser, Kept> {
  /** The time of the last refill of free spins and energy. */
  refilled: number;
  /** The start of the day to which the counts of activities and claimed steps belong. */
  day: number;
  /** The energy that the running activity took; a cancelled one gives it back. */
  activityEnergy: number;
  walk: WalkInfo;
  /** The keys of the last claims for steps. A key can be used once. */
  walkKeys: number[];
  /** The newest first. */
  history: GameHistoryRecord[];
}

/** By the user's ID. */
export type Players = Record<string, Player>;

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
