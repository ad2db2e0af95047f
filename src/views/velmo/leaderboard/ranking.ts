import type { LeaderboardEntry, WalkLeaderboardEntry } from '@/api/contract/gameRecords';
import { colors } from '@/config/theme';

/** How a place in a leaderboard looks. */
export interface LeaderboardRank {
  /** The place, counted from 1. */
  index: number;
  /** Of the row. */
  color: string;
  /** Whether a line is drawn below the row. */
  status: boolean;
}

/** A player in any of the leaderboards. */
export type LeaderboardRow = Partial<LeaderboardEntry & WalkLeaderboardEntry & LeaderboardRank>;

const MEDALS = [colors.firstPlace, colors.secondPlace, colors.thirdPlace];
const OTHERS = 97;

const LEADERBOARD_RANKS: readonly LeaderboardRank[] = [
  ...MEDALS.map((color, at) => ({ index: at + 1, color, status: false })),
  ...Array.from({ length: OTHERS }, (_, at) => ({
    index: at + MEDALS.length + 1,
    color: colors.card,
    status: true,
  })),
];

/** The values by which the leaderboards are sorted. Each list has one or two of them. */
const SORTED_BY = ['tier', 'value', 'walkCount'] as const;

/** Adds the places by dense ranking: equal players share one, and the next follows without a gap. */
export function ranked(rows: readonly LeaderboardRow[]): LeaderboardRow[] {
  let place = 0;
  return rows.map((row, at) => {
    const before = rows[at - 1];
    if (!before || SORTED_BY.some((value) => row[value] !== before[value])) place += 1;
    return { ...row, ...LEADERBOARD_RANKS[place - 1] };
  });
}

/** In longer lists the user's own row stays in sight below the others. */
const MAX_WHOLE_LIST = 10;

/** Takes the user's own row from the end of a long list. */
export const splitOwnRow = (rows: readonly LeaderboardRow[]) =>
  rows.length > MAX_WHOLE_LIST ? { rows: rows.slice(0, -1), own: rows.at(-1) } : { rows };
