/** Names, signs and other texts that are the same in every language. */

export const APP_NAME = 'Velmora';
export const COMPANY_NAME = 'Quandrel';
export const LAND_NAME = 'Orbisfeld';
export const COIN_NAME = 'KOVA';
export const TRELPING_NAME = 'Trelping';
export const SUPPORT_ADDRESS = 'help@velmora.example';

/** This coin pays for premium land. The list of assets doesn't show it. */
export const LBKOVA_NAME = 'lbKova';

/** The sign of Dorvik on the page that turns it into tokens. */
export const TOKENIZING_SIGN = 'ȡ';

export const EMPTY_MARK = '-';
/** Stored as a mark that something has been done. */
export const DONE_MARK = 'ok';
/** Stored once the user has agreed to terms. */
export const AGREED_MARK = 'OK';

/** Users from Nigeria verify their identity by a number before they send photos. */
export const NIGERIA_CODE = 'NG';

// The types of the rows in a history.
export const TRANSFER_ROW = 'transfer';
export const EXCHANGE_ROW = 'exchange';
export const REWARD_ROW = 'reward';
/** Users can open this one, to see its days. */
export const SETTLEMENT_ROW = 'settlement';

// The two grades of land, and the ways to pay for it.
export const STANDARD_LAND = 'standard';
export const PREMIUM_LAND = 'premium';
export const PAY_BY_COIN = 'coin';
export const PAY_BY_COUPON = 'coupon';
export const PAY_BY_LBKOVA = 'lbKova';

/** What the land map says of a tile. A full one has no free land left. */
export const TILE_FULL = 'FULL';
export const TILE_MINE = 'MINE';
export const TILE_OTHER = 'OTHER';

/** The key of the text for a refusal without a reason. */
export const NO_REASON = 'Undefined_Errors';
/** Never shown, but the log tells it. */
export const NO_CAMERA = 'There is no camera';
