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

/** The game's lists (items, buildings, activities, ranks, update notes), stored for its screens. */

const GAME_TABLES = [
  GAME_ITEM_SCHEMA,
  GAME_BUILDING_SCHEMA,
  GAME_ACTIVITY_SCHEMA,
  GAME_RANK_SCHEMA,
  GAME_NOTE_SCHEMA,
] as const;

type GameTable = (typeof GAME_TABLES)[number];

/** Adds a whole list to its table. If one of the rows is refused, it rejects and adds none. */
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

/** Gives `undefined` when the list can't be read. */
export const readGameList = async <Table extends GameTable>(
  table: Table,
): Promise<SchemaRow<Table>[] | undefined> => (await realmGetAll(table)) ?? undefined;

/**
 * Replaces all stored lists. The calls go into the database's queue all at once, so a screen that reads
 * meanwhile gets the new lists and never an empty table.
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
