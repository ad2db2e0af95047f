/**
 * The numbers of the game. A cost is a negative change of a balance, and the screens show it as it
 * stands. Nothing reads the spare ones.
 */

/** What the first level asks for in experience, and the first rank in points. */
export const LEVEL_EXPERIENCE = 100;
export const RANK_POINTS = 100;
/** By how much each level of an item lowers the odds of its next upgrade. */
export const UPGRADE_ODDS_STEP = 0.025;
export const BEAUTY_BOX_PRICE = -10;
export const SPARE_PRICE_100000 = -100_000;
export const TOP_ITEM_LEVEL = 100;
/** How long a shield from the reel protects, in minutes. */
export const SHIELD_MINUTES = 60;
/** Free spins come back until there are so many. */
export const FREE_SPINS = 30;
/** Rank points for a fight won, and for one lost. */
export const FIGHT_POINTS_WON = 10;
export const SPARE_PRICE_10_A = -10;
export const ENERGY_UNIT_PRICE = -10;
export const FIGHT_POINTS_LOST = -10;
/** After so long a free spin and some energy have come back. */
export const REFILL_MS = 3_600_000;
/** Zibu for one lost part of an item's condition, and more for every ten levels. */
export const REPAIR_BASE_RATE = 0.1;
export const SPARE_PRICE_1000 = -1000;
/** The condition of a whole item, in parts. */
export const REPAIR_PRICE_FACTOR = 5;
export const SPARE_20 = 20;
/** One part of an item's condition, in per cent. */
export const CONDITION_PERCENT = 20;
export const SPARE_PRICE_10000 = -10_000;
export const SPARE_PRICE_10_B = -10;
/** A fight takes so many spins. */
export const FIGHT_SPINS = 2;
/** Free ability points that come with a level. */
export const POINTS_PER_LEVEL = 4;
export const FIGHT_REWARD_DOL = 50;
/** Zibu for five spins. */
export const SPIN_PACK_PRICE = -1;
export const SPARE_PRICE_10_C = -10;
/** Dol for a finished activity. */
export const ACTIVITY_REWARD_DOL = 30;
/** The part of the level that a fighter must have in energy. */
export const FIGHT_ENERGY_SHARE = 0.1;
export const ACTIVITY_DURATION_MS = 600_000;
/** The least energy with which an activity can be started. What it takes off is `activityCost`. */
export const ACTIVITY_COST = 4;
export const SPARE_10 = 10;
export const WALK_REWARD_DOL = 500;
