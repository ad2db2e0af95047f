/**
 * All tables of the game. A screen that needs only some of them imports those from their own files,
 * so that the others are not loaded.
 */

export { GAME_ABILITIES } from './abilities';
export { ACTIVITY_PARAMS, GAME_ACTIVITIES } from './activities';
export { GAME_BACKGROUNDS } from './buildings';
export { GAME_GENDERS } from './genders';
export { GAME_POINT_ROWS, GAME_STATUS_ROWS } from './headerRows';
export { GAME_ITEMS } from './items';
export { BEAUTY_PARTS } from './looks';
export type { GameMenuEntry, GameMenuGroup, GameMenuRoute, GameMenuRow } from './menus';
export { GAME_ETC_MENU, GAME_MAIN_MENU, GAME_PLAY_MENU, GAME_RECORD_MENU } from './menus';
export { RANK_TIER_ICONS, RANK_TIERS } from './ranks';
export { SPIN_REWARDS } from './spinRewards';
export { STAR_BANDS } from './stars';
