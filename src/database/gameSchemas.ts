import { num, type ObjectType, optional, type RowOf, text } from './objectType';

/** The lists of the game that stay on the phone. A created row is always a new one. */

const gameRow = <Fields extends ObjectType['fields']>(fields: Fields) => ({ fields, indexes: [] });

/** A thing that the user can build or do. */
const thing = {
  id: num,
  class: text,
  type: text,
  exp: optional(num),
  dol: optional(num),
  maxEnergy: optional(num),
};

export const GameItemRow = gameRow({ id: num, class: text, type: text, zibu: num, quantity: num });
export const GAME_ITEM_SCHEMA = 'GAME_ITEM_SCHEMA';

export const GameLevelRow = gameRow(thing);
export const GAME_BUILDING_SCHEMA = 'GAME_BUILDING_SCHEMA';

export const GameEnergyRow = gameRow(thing);
export const GAME_ACTIVITY_SCHEMA = 'GAME_ACTIVITY_SCHEMA';

export const GameExpTableRow = gameRow({ id: num, name: text, exp: num });
export const GAME_RANK_SCHEMA = 'GAME_RANK_SCHEMA';

export const GameContentRow = gameRow({ version: num, content: text, createAt: num, id: num });
export const GAME_NOTE_SCHEMA = 'GAME_NOTE_SCHEMA';

export type GameItemRow = RowOf<typeof GameItemRow>;
export type GameLevelRow = RowOf<typeof GameLevelRow>;
export type GameEnergyRow = RowOf<typeof GameEnergyRow>;
export type GameExpTableRow = RowOf<typeof GameExpTableRow>;
export type GameContentRow = RowOf<typeof GameContentRow>;
