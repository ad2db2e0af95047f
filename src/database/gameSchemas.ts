/*
 * Describes the tables of the game's lists and gives them their names. The compiler holds the
 * descriptions of goods, ranks, buildings and activities against the row types of the API's
 * contract. For the update notes it is the other way round: their row type is derived from the
 * description.
 */
import type {
  GameEnergyRow,
  GameExpTableRow,
  GameItemRow,
  GameLevelRow,
} from '@/api/contract/gameRecords';
import { type FieldsFor, num, type ObjectType, optional, type RowOf, text } from './fields';

/** The tables of the game's lists. They have no key, so every write adds rows. */

const keyless = <Fields extends ObjectType['fields']>(fields: Fields) => ({ fields, indexes: [] });

/**
 * Serves two tables, so it has to match both row types at once. A field that one kind of row may
 * lack has to be optional, or a row without it would count as invalid.
 */
const buildingOrActivity = {
  id: num,
  class: text,
  type: text,
  exp: optional(num),
  dol: optional(num),
  maxEnergy: optional(num),
} satisfies FieldsFor<GameLevelRow> & FieldsFor<GameEnergyRow>;

const shopGood = {
  id: num,
  class: text,
  type: text,
  zibu: num,
  quantity: num,
} satisfies FieldsFor<GameItemRow>;

const rank = { id: num, name: text, exp: num } satisfies FieldsFor<GameExpTableRow>;

const updateNote = { version: num, content: text, createAt: num, id: num };

export const GAME_ITEM_SCHEMA = 'GAME_ITEM_SCHEMA';
export const GAME_BUILDING_SCHEMA = 'GAME_BUILDING_SCHEMA';
export const GAME_ACTIVITY_SCHEMA = 'GAME_ACTIVITY_SCHEMA';
export const GAME_RANK_SCHEMA = 'GAME_RANK_SCHEMA';
export const GAME_NOTE_SCHEMA = 'GAME_NOTE_SCHEMA';

export const gameObjectTypes = {
  [GAME_ITEM_SCHEMA]: keyless(shopGood),
  [GAME_BUILDING_SCHEMA]: keyless(buildingOrActivity),
  [GAME_ACTIVITY_SCHEMA]: keyless(buildingOrActivity),
  [GAME_RANK_SCHEMA]: keyless(rank),
  [GAME_NOTE_SCHEMA]: keyless(updateNote),
};

export type GameContentRow = RowOf<(typeof gameObjectTypes)[typeof GAME_NOTE_SCHEMA]>;
