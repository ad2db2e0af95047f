/**
 * Texts that are the same in every language: names, marks, and words that the services know too,
 * which read this module as well.
 */

export const APP_NAME = 'Velmora';
export const COMPANY_NAME = 'Quandrel';
export const LAND_NAME = 'Orbisfeld';
export const COIN_NAME = 'KOVA';
export const TRELPING_NAME = 'Trelping';
export const COMPANY_SITE = 'https://quandrel.example';
export const SUPPORT_ADDRESS = 'help@velmora.example';

// Kinds that have a balance but no place in the list of assets.
export const MKOVA_NAME = 'mKova';
export const LBKOVA_NAME = 'lbKova';
export const SARN_NAME = 'Sarn';
export const VURO_NAME = 'Vuro';
export const KETRIX_NAME = 'Ketrix';

/** Dorvik's sign while it is turned into tokens. */
export const TOKENIZING_SIGN = 'ȡ';

export const EMPTY_MARK = '-';
export const OK_LABEL = 'OK';
/** Stored where it only counts that something is. */
export const DONE_MARK = 'ok';
/** Stored for terms that were agreed to. */
export const AGREED_MARK = 'OK';

/** The country whose users prove their identity by number first. */
export const NIGERIA_CODE = 'NG';

// What a row of a history tells of.
export const TRANSFER_ROW = 'transfer';
export const EXCHANGE_ROW = 'exchange';
export const REWARD_ROW = 'reward';
/** Its days can be looked up. */
export const SETTLEMENT_ROW = 'settlement';

// An order of land: its grade and what it is paid with.
export const STANDARD_LAND = 'standard';
export const PREMIUM_LAND = 'premium';
export const PAY_BY_COIN = 'coin';
export const PAY_BY_COUPON = 'coupon';
export const PAY_BY_LBKOVA = 'lbKova';

/** How a tile of the map is held; the keys of its colours. */
export const TILE_FULL = 'FULL';
export const TILE_MINE = 'MINE';
export const TILE_OTHER = 'OTHER';

/** Closing the land notice leads back to sign-in. */
export const RELOGIN_ACTION = 'relogin';
