import type { GameEnergyRow, GameLevelRow, GameUser } from '@/api/contract/gameRecords';
import type {
  GameActivityEntry,
  GameCharacter,
  GameHomeEntry,
  RankEntry,
} from '@/store/game/content';
import {
  BEAUTY_PARTS,
  GAME_ACTIVITIES,
  GAME_BACKGROUNDS,
  GAME_ITEMS,
  RANK_TIERS,
} from '@/views/velmo/tables/gameTables';

/** Joins the service's records with the game's own tables. What a table doesn't know stays away. */

const withId = <Row extends { id: number }>(rows: readonly Row[], id: number | undefined) =>
  rows.find((row) => row.id === id);

/** Nobody without items has a character to draw. */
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

/** The first building is the one that the user lives in; its row on the phone says what it gives. */
export function homeEntryOf(
  [current]: readonly number[] = [],
  rows: readonly GameLevelRow[] | undefined,
): GameHomeEntry | undefined {
  const background = withId(GAME_BACKGROUNDS, current);
  return background && rows && { ...background, ...withId(rows, current) };
}

export const rankEntryOf = ({ rank }: Partial<GameUser>): RankEntry | undefined =>
  rank && {
    ...withId(RANK_TIERS, rank.level),
    score: rank.points,
    rankNext: withId(RANK_TIERS, rank.level + 1),
  };

export const activityEntriesOf = (rows: readonly GameEnergyRow[]): GameActivityEntry[] =>
  rows.map((row) => ({ ...row, ...withId(GAME_ACTIVITIES, row.id) }));
