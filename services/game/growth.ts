import type { GameExperience, GameRank } from '@/api/contract/gameRecords';
import { POINTS_PER_LEVEL } from '@/config/game/gameConstants';
import { RANK_COUNT } from '@/config/game/gameIds';
import { experienceOf, rankPointsOf } from '@/rules/gameRules';

/** How players level up. Points beyond what a level or a rank needs count towards the next one. */

export function gainExperience(exp: GameExperience, gained: number): GameExperience {
  let { level, points, free } = exp;
  points += gained;
  while (points >= experienceOf(level)) {
    points -= experienceOf(level);
    level += 1;
    free += POINTS_PER_LEVEL;
  }
  return { level, points, free };
}

/** Lost points never lower the rank, and in the highest rank points add up without end. */
export function changeRank(rank: GameRank, change: number): GameRank {
  let { level, points } = rank;
  points = Math.max(0, points + change);
  while (level < RANK_COUNT && points >= rankPointsOf(level)) {
    points -= rankPointsOf(level);
    level += 1;
  }
  return { level, points };
}
