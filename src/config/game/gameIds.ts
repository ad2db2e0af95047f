/** The ids and kinds by which the game's service and its screens mean the same thing. */

export const GENDERS = { boy: 1, girl: 2 } as const;
export type Gender = (typeof GENDERS)[keyof typeof GENDERS];

/** What a character wears, in the order in which the service lists it. */
export const ITEM_SLOTS = ['shirt', 'pant', 'shoes', 'hat', 'glove'] as const;
export type ItemSlot = (typeof ITEM_SLOTS)[number];

/** The class of everything worn; items travel in the list of this name. */
export const ITEM_CLASS = 'items';

const nineFrom = (first: number) => Array.from({ length: 9 }, (_, step) => first + step);

/** The ids of each slot, from plain to rich; every slot but the last has two rows of them. */
export const ITEM_IDS: Readonly<Record<ItemSlot, readonly number[]>> = {
  shirt: [...nineFrom(100), ...nineFrom(150)],
  pant: [...nineFrom(200), ...nineFrom(250)],
  shoes: [...nineFrom(300), ...nineFrom(350)],
  hat: [...nineFrom(400), ...nineFrom(450)],
  glove: [500, 501, 502, 503, 504],
};

export const LOOKS = ['face', 'hair', 'skin'] as const;
export type Look = (typeof LOOKS)[number];
export const LOOK_STYLES = 5;

/** A look's id tells its kind, whose it is, and its style, counted from 1. */
export const lookId = (look: Look, gender: Gender, style: number): number =>
  100 * (LOOKS.indexOf(look) + 1) + 50 * (gender - 1) + style - 1;

export const ABILITIES = ['power', 'agility', 'intelligence'] as const;
export type Ability = (typeof ABILITIES)[number];

/** Buildings follow each other; everybody begins in the first. */
export const FIRST_BUILDING = 100;
export const BUILDING_COUNT = 30;

/** Every tier of ranks is climbed in three steps. */
export const RANK_TIER_NAMES = ['Iron', 'Bronze', 'Silver', 'Gold', 'Platinum', 'Diamond'] as const;
export const RANK_STEPS = ['I', 'II', 'III'] as const;
export const RANK_COUNT = RANK_TIER_NAMES.length * RANK_STEPS.length;

/** The one activity there is. */
export const ACTIVITY_ID = 100;

/** The goods of the game's shop, by the kind of their row. */
export const SHOP_TYPES = { beautyBox: 'beautyBox', spin: 'spin', energy: 'energy' } as const;
export type ShopType = (typeof SHOP_TYPES)[keyof typeof SHOP_TYPES];

/** How the upgrade of an item ended; a failed one keeps the level or loses one. */
export const UPGRADE_RESULT_SUCCESS = 'success';
export const UPGRADE_RESULT_FAIL = 'fail';
export const UPGRADE_RESULT_FAIL_DOWN = 'failDown';
export type UpgradeResult =
  typeof UPGRADE_RESULT_SUCCESS | typeof UPGRADE_RESULT_FAIL | typeof UPGRADE_RESULT_FAIL_DOWN;

/** Asks for a rival of the service's choice. */
export const ANY_RIVAL = 'any';

export const LEADERBOARD_TYPES = { tier: 'tier', value: 'value' } as const;

/** A history record of this kind holds an amount of Dol and no item. */
export const HISTORY_CURRENCY_KIND = 'Reward';

/** Any of these in a refusal means that the session is over. */
export const EXPIRY_CODES = ['SESSION_EXPIRED', 'SESSION_REPLACED', 'GAME_TOKEN_EXPIRED'] as const;

/** How many spins can be played at once. */
export const SPIN_COUNTS = [1, 2, 5, 10] as const;

/** A result of the reel with this text ends its repetition. */
export const JACKPOT_TEXT = 'Jackpot!';

/** The refusal of a reel without a spin left. */
export const NO_SPINS_CODE = 'NO_SPINS';
