/** The numbers of the game. Prices are negative, because the screens show them as changes of a balance. */

/** The experience that the first level needs, and the points that the first rank needs. */
export const LEVEL_EXPERIENCE = 100;
export const RANK_POINTS = 100;
/** Each level of an item lowers the odds of its next upgrade by this much. */
export const UPGRADE_ODDS_STEP = 0.025;
/** In Zibu. */
export const BEAUTY_BOX_PRICE = -10;
export const TOP_ITEM_LEVEL = 100;
/** How long a shield from the reel protects, in minutes. */
export const SHIELD_MINUTES = 60;
/** Players get a free spin every hour until they have this many. */
export const FREE_SPINS = 30;
/** Rank points for a won fight. */
export const FIGHT_POINTS_WON = 10;
/** The price in Zibu of one energy. */
export const ENERGY_UNIT_PRICE = -10;
/** Rank points for a lost fight. */
export const FIGHT_POINTS_LOST = -10;
/** The time after which players get a free spin and some energy back. */
export const REFILL_MS = 3_600_000;
/** What it costs in Zibu to repair one part of an item's condition. Higher levels cost more. */
export const REPAIR_BASE_RATE = 0.1;
/** The condition of a whole item. Each lost fight can take one part. */
export const REPAIR_PRICE_FACTOR = 5;
/** How many per cent one part of the condition stands for. */
export const CONDITION_PERCENT = 20;
/** What looking for a rival costs in spins. */
export const FIGHT_SPINS = 2;
/** The ability points that a player gets with each level. */
export const POINTS_PER_LEVEL = 4;
/** The reward in Dol for a won fight, times the player's rank. */
export const FIGHT_REWARD_DOL = 50;
/** The price in Zibu of five spins. */
export const SPIN_PACK_PRICE = -1;
/** The reward in Dol for a finished activity. */
export const ACTIVITY_REWARD_DOL = 30;
/** A player's energy must be at least this part of their level before a fight. */
export const FIGHT_ENERGY_SHARE = 0.1;
export const ACTIVITY_DURATION_MS = 600_000;
/** The energy that a player must have to start an activity. What it costs is `activityCost`. */
export const ACTIVITY_COST = 4;
/** The reward in Dol for 500 steps. */
export const WALK_REWARD_DOL = 500;
