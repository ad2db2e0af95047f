import type { GameEnergyRow, GameLevelRow, GameUser } from '@/api/contract/gameRecords';
import { FIRST_BUILDING } from '@/config/game/gameIds';
import type {
  GameActivityEntry,
  GameCharacter,
  GameHomeEntry,
  RankEntry,
} from '@/store/game/content';
import { GAME_ACTIVITIES } from './activities';
import { GAME_BACKGROUNDS } from './buildings';
import { GAME_ITEMS } from './items';
import { BEAUTY_PARTS } from './looks';
import { RANK_TIERS } from './ranks';

/** Joins the records of the service with the rows of the same id in these tables. */

const withId = <Row extends { id: number }>(rows: readonly Row[], id: number | undefined) =>
  rows.find((row) => row.id === id);

/** A user without items has not chosen a character yet. */
export function characterOf({ items = [], beauty }: Partial<GameUser>): GameCharacter | undefined {
  if (items.length === 0) return undefined;
  const [shirt, pant, shoes, hat, glove] = items.map((item) => ({
    ...item,
    ...withId(GAME_ITEMS, item.id),
  }));
  return {
    shirt,
    pant,
    shoes,
    hat,
    glove,
    beautyCharacter: {
      face: withId(BEAUTY_PARTS, beauty?.face),
      hair: withId(BEAUTY_PARTS, beauty?.hair),
      skin: withId(BEAUTY_PARTS, beauty?.skin),
    },
    gender: beauty?.gender,
  };
}

/**
 * The user lives in the first building of the list, and without one still where everybody begins.
 * The rows tell how much energy each building allows. While they are being read, there is no home.
 */
export function homeEntryOf(
  [current = FIRST_BUILDING]: readonly number[] = [],
  rows: readonly GameLevelRow[] | undefined,
): GameHomeEntry | undefined {
  if (!rows) return undefined;
  const buildingOf = (id: number) => {
    const background = withId(GAME_BACKGROUNDS, id);
    return background && { ...background, ...withId(rows, id) };
  };
  const home = buildingOf(current);
  return home && { ...home, next: buildingOf(current + 1) };
}

export const rankEntryOf = ({ rank }: Partial<GameUser>): RankEntry | undefined =>
  rank && {
    ...withId(RANK_TIERS, rank.level),
    score: rank.points,
    rankNext: withId(RANK_TIERS, rank.level + 1),
  };

export const activityEntriesOf = (rows: readonly GameEnergyRow[]): GameActivityEntry[] =>
  rows.map((row) => ({ ...row, ...withId(GAME_ACTIVITIES, row.id) }));
