import { ONE_DAY_TIMESTAMP } from './generalConstants';
import { landDayCounter } from './landNumbers';
import { STORAGE_KEYS } from './storageKeys';
import { colors } from './theme';

/**
 * What the apps of the ecosystem have agreed on, but nothing in this app reads: changing a value here changes
 * nothing. Once something reads a value, move it to the file of its subject.
 */

export const STATUS_PENDING = 'pending';
export const STATUS_SUCCESS = 'success';
export const STATUS_FAIL = 'fail';

/** Where a list begins that is loaded page by page. */
export const DEFAULT_OFFSET = 0;
export const DEFAULT_PRODUCT_QUANTITY = 1;

/** How many entries a store on the phone holds, and for how long, in ms. */
export const STORAGE_SIZE = 1000;
export const STORAGE_EXPIRES = 999 * ONE_DAY_TIMESTAMP;

/** The largest picture to upload, in megabytes and in bytes. */
export const IMAGE_SIZE_UPLOAD_MB = 3;
export const IMAGE_SIZE_UPLOAD = IMAGE_SIZE_UPLOAD_MB * 1024 * 1024;

/** A Vietnamese mobile number without spaces, with +84, 84, 0 or nothing before it. */
export const VALIDATOR_PHONE =
  /^(\+?84|0)?((1(2([0-9])|6([2-9])|88|86|99))|((8|9|3|5|7)([0-9])))([0-9]{7})$/;

/** For a provider of the sign-in by phone number. None is connected. */
export const PHONE_AUTH_DOMAIN = 'velmora.example';

export const WALLET_BACKGROUND_COLOR = colors.ground;

// Second names of keys under which the phone stores something.
export const LAST_TIME_TOUCH_ON_RELOAD_PROFILE = STORAGE_KEYS.PROFILE_RELOAD_TIMESTAMP;
export const DORVIK_SYNC_KEY = STORAGE_KEYS.DORVIK_SYNC_TIMESTAMP;
export const CKOVA_SYNC_KEY = STORAGE_KEYS.CKOVA_LAST_SYNC_KEY;
export const WALLET_TEXT_A = STORAGE_KEYS.HISTORY_REFRESH_STAMP_KEY;
export const WALLET_TEXT_B = STORAGE_KEYS.FULL_HISTORY_FLAG_KEY;
export const WALLET_TEXT_C = STORAGE_KEYS.EXCHANGE_REFRESH_STAMP;

/**
 * The price of a share of standard land on the day on which the app was started. What the app shows and the
 * service charges comes from `src/rules/landPrices.ts`.
 */
export const LAND_DAY_COUNTER = landDayCounter(Date.now());
export const STANDARD_UNIT_PRICE = LAND_DAY_COUNTER;

// The rewards of the lucky box by number, which is their place in `LUCKY_BOX_REWARDS`.
export const REWARD_KOVA_01 = 0;
export const REWARD_KOVA_02 = 1;
export const REWARD_KOVA_03 = 2;
export const REWARD_KOVA_04 = 3;
export const REWARD_SCORE_1 = 4;
export const REWARD_KOVA_05 = 5;
export const REWARD_KOVA_06 = 6;
export const REWARD_SCORE_5 = 7;
export const REWARD_SCORE_10 = 8;
export const REWARD_KOVA_07 = 9;
export const REWARD_LAND = 10;

// How likely each of them is.
export const CHANCE_KOVA_01 = 0.1;
export const CHANCE_KOVA_02 = 0.1;
export const CHANCE_KOVA_03 = 0.15;
export const CHANCE_KOVA_04 = 0.25;
export const CHANCE_SCORE_1 = 0.25;
export const CHANCE_KOVA_05 = 0.05;
export const CHANCE_KOVA_06 = 0.03;
export const CHANCE_SCORE_5 = 0.05;
export const CHANCE_SCORE_10 = 0.01;
export const CHANCE_KOVA_07 = 0.0095;
export const CHANCE_LAND = 0.0005;

/** The same chances as whole numbers, and their sum. */
export const LUCKY_BOX_WEIGHTS = [1000, 1000, 1500, 2500, 2500, 500, 300, 500, 100, 95, 5] as const;
export const LUCKY_BOX_WEIGHT_TOTAL = 10_000;

/** A short text for each reward, the same in every language. */
// biome-ignore format: a list by number reads better in one line.
export const LUCKY_BOX_REWARD_TEXTS = [
  '0.1ϟ', '0.2ϟ', '0.5ϟ', '1ϟ', '+1', '5ϟ', '10ϟ', '+5', '+10', '50ϟ', 'Orbisfeld',
] as const;
