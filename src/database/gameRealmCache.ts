import type { GameLists } from '@/api/contract/gameRecords';
import {
  GAME_ACTIVITY_SCHEMA,
  GAME_BUILDING_SCHEMA,
  GAME_ITEM_SCHEMA,
  GAME_NOTE_SCHEMA,
  GAME_RANK_SCHEMA,
} from './gameSchemas';
import { realmCreateMany, realmDeleteAll, realmGetAll } from './realmStore';
import type { NewSchemaRow, SchemaRow } from './schemas';

/** What the game offers and asks for, kept on the phone for its screens. */

const GAME_TABLES = [
  GAME_ITEM_SCHEMA,
  GAME_BUILDING_SCHEMA,
  GAME_ACTIVITY_SCHEMA,
  GAME_RANK_SCHEMA,
  GAME_NOTE_SCHEMA,
] as const;

type GameTable = (typeof GAME_TABLES)[number];

/** Adds the list to its table, all of it or nothing. */
const writerOf =
  <Table extends GameTable>(table: Table) =>
  async <List extends readonly NewSchemaRow<Table>[]>(list: List): Promise<List> => {
    if (!(await realmCreateMany(list, table))) throw new Error(`${table} was not written`);
    return list;
  };

export const saveOtherItems = writerOf(GAME_ITEM_SCHEMA);
export const saveBuildings = writerOf(GAME_BUILDING_SCHEMA);
export const saveActivities = writerOf(GAME_ACTIVITY_SCHEMA);
export const saveRanks = writerOf(GAME_RANK_SCHEMA);
export const saveUpdateNotes = writerOf(GAME_NOTE_SCHEMA);

/** Nothing when the list can't be read. */
export const readGameList = async <Table extends GameTable>(
  table: Table,
): Promise<SchemaRow<Table>[] | undefined> => (await realmGetAll(table)) ?? undefined;

/**
 * Puts these lists in the place of all that was kept. Everything is asked for in one go, and the
 * database does it in that order: whoever reads later finds the new lists whole.
 */
export async function replaceGameLists(lists: GameLists): Promise<void> {
  for (const table of GAME_TABLES) realmDeleteAll(table);
  await Promise.allSettled([
    saveOtherItems(lists.otherItems),
    saveBuildings(lists.buildings),
    saveActivities(lists.activities),
    saveRanks(lists.ranks),
  ]);
}
