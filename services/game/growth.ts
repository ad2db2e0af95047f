import type { GameExperience, GameRank } from '@/api/contract/gameRecords';
import { POINTS_PER_LEVEL } from '@/config/game/gameConstants';
import { RANK_COUNT } from '@/config/game/gameIds';
import { experienceOf, rankPointsOf } from '@/rules/gameRules';

/** What a full level or rank leaves over counts towards the next. */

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

/** A rank once reached stays, and so do the points of the highest. */
export function changeRank(rank: GameRank, change: number): GameRank {
  let { level, points } = rank;
  points = Math.max(0, points + change);
  while (level < RANK_COUNT && points >= rankPointsOf(level)) {
    points -= rankPointsOf(level);
    level += 1;
  }
  return { level, points };
}
