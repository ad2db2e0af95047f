/** The ids and names that the game's service and its screens share. */

export const GENDERS = { boy: 1, girl: 2 } as const;
export type Gender = (typeof GENDERS)[keyof typeof GENDERS];

/** What a character wears. Lists of items have this order. */
export const ITEM_SLOTS = ['shirt', 'pant', 'shoes', 'hat', 'glove'] as const;
export type ItemSlot = (typeof ITEM_SLOTS)[number];

/** The class of everything that a character wears. */
export const ITEM_CLASS = 'items';

const nineFrom = (first: number) => Array.from({ length: 9 }, (_, step) => first + step);

/** What an item is called. Screen readers say it, and so does the service. */
export const ITEM_NAMES: Readonly<Record<ItemSlot, string>> = {
  shirt: 'shirt',
  pant: 'trousers',
  shoes: 'shoes',
  hat: 'hat',
  glove: 'glove',
};

/** The ids of the pictures for each slot, from plain to rich. Those for girls come second. */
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

/** The id of a face, hair or skin. Styles count from 1. */
export const lookId = (look: Look, gender: Gender, style: number): number =>
  100 * (LOOKS.indexOf(look) + 1) + 50 * (gender - 1) + style - 1;

export const ABILITIES = ['power', 'agility', 'intelligence'] as const;
export type Ability = (typeof ABILITIES)[number];

/** The id of the building in which everybody begins. The others count up from it. */
export const FIRST_BUILDING = 100;
export const BUILDING_COUNT = 30;

/** Each tier has three ranks, such as Iron I, Iron II and Iron III. */
export const RANK_TIER_NAMES = ['Iron', 'Bronze', 'Silver', 'Gold', 'Platinum', 'Diamond'] as const;
export const RANK_STEPS = ['I', 'II', 'III'] as const;
export const RANK_COUNT = RANK_TIER_NAMES.length * RANK_STEPS.length;

/** The game has only one activity. */
export const ACTIVITY_ID = 100;

/** What the game's shop sells. */
export const SHOP_TYPES = { beautyBox: 'beautyBox', spin: 'spin', energy: 'energy' } as const;
export type ShopType = (typeof SHOP_TYPES)[keyof typeof SHOP_TYPES];

/** The results of upgrading an item. `failDown` also costs a level. */
export const UPGRADE_RESULT_SUCCESS = 'success';
export const UPGRADE_RESULT_FAIL = 'fail';
export const UPGRADE_RESULT_FAIL_DOWN = 'failDown';
export type UpgradeResult =
  typeof UPGRADE_RESULT_SUCCESS | typeof UPGRADE_RESULT_FAIL | typeof UPGRADE_RESULT_FAIL_DOWN;

/** Send this in place of a rival's ID, and the service chooses one. */
export const ANY_RIVAL = 'any';

export const LEADERBOARD_TYPES = { tier: 'tier', value: 'value' } as const;

/** A line of the history with this kind shows an amount of Dol, not an item. */
export const HISTORY_CURRENCY_KIND = 'Reward';

/** A refusal with one of these codes means that the session is over. */
export const EXPIRY_CODES = ['SESSION_EXPIRED', 'SESSION_REPLACED', 'GAME_TOKEN_EXPIRED'] as const;

/** How many spins can be played at once. */
export const SPIN_COUNTS = [1, 2, 5, 10] as const;

/** Repeated spins stop when the reel's result has this text. */
export const JACKPOT_TEXT = 'Jackpot!';

/** The code of the refusal when a player has no spins left. */
export const NO_SPINS_CODE = 'NO_SPINS';
