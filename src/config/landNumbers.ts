import { ONE_DAY_TIMESTAMP } from './generalConstants';

/** The numbers of the land trade. The services use this file too, so it imports no pictures. */

/** The day on which the price of land began to grow. */
const PRICE_START = Date.UTC(2021, 5, 1);

/** 2000 on the first day, and one more each day. Days begin at midnight UTC on all phones. */
export const landDayCounter = (now: number): number =>
  2000 + Math.max(0, Math.floor((now - PRICE_START) / ONE_DAY_TIMESTAMP));

/** The level of the land's grid: it has 2 to the power of it columns, and as many rows. */
export const TILE_LEVEL = 10;

/** Where the map begins if nobody knows where the phone is. */
export const DEFAULT_MAP_CENTER = { longitude: 127.024612, latitude: 37.5326 } as const;

/** How many shares of land one tile has. */
export const TILE_MAX_UNITS = 4096;

/** The price of a share of premium land, in lbKova. */
export const PREMIUM_UNIT_PRICE = 8000;

/** The most shares of one tile that one user may buy with coupons. */
export const COUPON_LIMIT = 1000;

/** The map writes on its tiles how many shares are free, up to a number that the user sets. */
export const VIEW_FILTER_MAX = 4095;
export const VIEW_FILTER_START = 4095;
/** What is stored before the user has chosen. */
export const VIEW_FILTER_DEFAULT = 4090;

/** A tile gets no number if it has no more free shares than this. */
export const LABEL_BOUND = 0;
