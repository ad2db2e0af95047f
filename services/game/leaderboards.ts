import type { LeaderboardEntry, WalkLeaderboardEntry } from '@/api/contract/gameRecords';
import type { Contender } from './contenders';

/** The screen shows a hundred rows, and the last is the user's own. */
const BEST = 99;

const row = ({ id, rank }: Contender, value: number, at: number): LeaderboardEntry => ({
  name: id,
  tier: rank.level,
  value,
  position: at + 1,
});

/** The last row is the user's own, even if it is among the best as well. */
export function byTier(all: readonly Contender[], userId: string): LeaderboardEntry[] {
  const rows = [...all]
    .sort((a, b) => b.rank.level - a.rank.level || b.rank.points - a.rank.points)
    .map((one, at) => row(one, one.rank.points, at));
  return [...rows.slice(0, BEST), ...rows.filter(({ name }) => name === userId)];
}

export const byDol = (all: readonly Contender[]): LeaderboardEntry[] =>
  [...all].sort((a, b) => b.dol - a.dol).map((one, at) => row(one, one.dol, at));

export const byWalks = (all: readonly Contender[]): WalkLeaderboardEntry[] =>
  all
    .map(({ id, walkCount }) => ({ name: id, walkCount }))
    .sort((a, b) => b.walkCount - a.walkCount);
