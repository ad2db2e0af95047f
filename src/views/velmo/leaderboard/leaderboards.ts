import type { ComponentType } from 'react';
import { LEADERBOARD_TYPES } from '@/config/game/gameIds';
import {
  FOUR_COLUMNS,
  LeaderboardRowA,
  LeaderboardRowB,
  LeaderboardRowC,
  THREE_COLUMNS,
} from './LeaderboardRow';
import type { LeaderboardRow } from './ranking';

export type LeaderboardCategory = 'Walk' | 'Rank' | 'Dol';

export interface Leaderboard {
  headings: readonly string[];
  /** How they share the width. */
  columns: readonly number[];
  Row: ComponentType<{ item: LeaderboardRow }>;
  /** What the service calls it. The list by steps has a request of its own. */
  type?: string;
  /** Its last row is the user's own. */
  endsWithOwn?: boolean;
}

/** The lists by the labels of their buttons. */
export const LEADERBOARDS: Readonly<Record<LeaderboardCategory, Leaderboard>> = {
  Walk: { headings: ['Place', 'Name', 'Steps'], columns: THREE_COLUMNS, Row: LeaderboardRowB },
  Rank: {
    headings: ['Place', 'Name', 'Tier', 'Points'],
    columns: FOUR_COLUMNS,
    Row: LeaderboardRowA,
    type: LEADERBOARD_TYPES.tier,
    endsWithOwn: true,
  },
  Dol: {
    headings: ['Place', 'Name', 'Dol'],
    columns: THREE_COLUMNS,
    Row: LeaderboardRowC,
    type: LEADERBOARD_TYPES.value,
  },
};

export const CATEGORIES: readonly LeaderboardCategory[] = ['Walk', 'Rank', 'Dol'];
