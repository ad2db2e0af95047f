import { STORAGE_KEYS } from './storageKeys';

export const STATUS_PENDING = 'pending';
export const STATUS_SUCCESS = 'success';
export const STATUS_FAIL = 'fail';

// Lists that are loaded page by page.
export const DEFAULT_OFFSET = 0;
export const DEFAULT_LIMIT = 10;

export const DEFAULT_PRODUCT_QUANTITY = 1;

export const ONE_DAY_TIMESTAMP = 86_400_000;
export const DAYS_PER_WEEK = 7;
/** One ms more than a week, so that something exactly a week old still counts. */
export const ONE_WEEK_TIMESTAMP = DAYS_PER_WEEK * ONE_DAY_TIMESTAMP + 1;

export const STORAGE_SIZE = 1000;
/** In ms. */
export const STORAGE_EXPIRES = 999 * ONE_DAY_TIMESTAMP;

export const IMAGE_SIZE_UPLOAD_MB = 3;
/** In bytes. */
export const IMAGE_SIZE_UPLOAD = IMAGE_SIZE_UPLOAD_MB * 1024 * 1024;

/** A Vietnamese mobile number without spaces, with +84, 84, 0 or nothing before it. */
export const VALIDATOR_PHONE =
  /^(\+?84|0)?((1(2([0-9])|6([2-9])|88|86|99))|((8|9|3|5|7)([0-9])))([0-9]{7})$/;

/** How many decimals of an amount the app shows. */
export const DECIMALS = 6;
/** What one transfer costs, in the coin that is sent. Take it from `transferFee`, beside the other fees. */
export const FEES = 1;
/** The longest memo of a transfer, in characters. */
export const MEMO_LENGTH = 20;

export const LAST_TIME_TOUCH_ON_RELOAD_PROFILE = STORAGE_KEYS.PROFILE_RELOAD_TIMESTAMP;
/** In seconds. */
export const RELOAD_PROFILE_INTERVAL = 300;

export const FACEBOOK_QUANDREL_PAGE = 'https://www.facebook.com/quandrel';
export const INSTAGRAM_QUANDREL_PAGE = 'https://www.instagram.com/quandrel';
export const TWITTER_QUANDREL_PAGE = 'https://twitter.com/quandrel';
export const YOUTUBE_QUANDREL_CHANNEL = 'https://www.youtube.com/@quandrel';
export const TELEGRAM_QUANDREL_PAGE = 'https://t.me/quandrel';
export const KAKAOTALK_QUANDREL_GROUP = 'https://open.kakao.com/o/quandrel';

/** Since this time an hour earns half as much coin: 2021-10-10, 00:00 UTC. */
export const FIRST_HALF_LIFE = 1_633_824_000_000;
