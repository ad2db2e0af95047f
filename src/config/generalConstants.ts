/** How many rows a page of a list has. */
export const DEFAULT_LIMIT = 10;

export const ONE_DAY_TIMESTAMP = 86_400_000;
export const DAYS_PER_WEEK = 7;
/** One ms more than a week, so that something exactly a week old still counts. */
export const ONE_WEEK_TIMESTAMP = DAYS_PER_WEEK * ONE_DAY_TIMESTAMP + 1;

/** How many decimals of an amount the app shows. */
export const DECIMALS = 6;
/** The fee of a transfer of sKova, cKova or Dorvik. Read it by `transferFee`, beside all other fees. */
export const FEES = 1;
/** The longest memo of a transfer, in characters. */
export const MEMO_LENGTH = 20;

/** The cooldown of the profile's reload button, in seconds: it stays disabled for so long after a press. */
export const RELOAD_PROFILE_INTERVAL = 300;

export const FACEBOOK_QUANDREL_PAGE = 'https://www.facebook.com/quandrel';
export const INSTAGRAM_QUANDREL_PAGE = 'https://www.instagram.com/quandrel';
export const TWITTER_QUANDREL_PAGE = 'https://twitter.com/quandrel';
export const YOUTUBE_QUANDREL_CHANNEL = 'https://www.youtube.com/@quandrel';
export const TELEGRAM_QUANDREL_PAGE = 'https://t.me/quandrel';
export const KAKAOTALK_QUANDREL_GROUP = 'https://open.kakao.com/o/quandrel';

/** Since this time an hour earns half as much coin: 2021-10-10, 00:00 UTC. */
export const FIRST_HALF_LIFE = 1_633_824_000_000;
