import {
  PAY_BY_COIN,
  PAY_BY_COUPON,
  PAY_BY_LBKOVA,
  PREMIUM_LAND,
  STANDARD_LAND,
} from '@/config/textConstants';
import type { LandUser } from './records';

/** What the land service says. */

/** What one user holds in a tile: land paid with coin, with coupons, and premium land. */
export interface LandOwnerShare {
  mainnetId: string;
  standard: number;
  standardCoupon: number;
  lbLand?: number;
}

export interface LandTileInfo {
  quadKey: string;
  quadKeyParent: string;
  tile: { x: number; y: number };
  owners: LandOwnerShare[];
}

/** The coupons that a user holds. */
export interface LandCoupon {
  itemId: string;
  quantity: number;
  mainnetId: string;
}

/** Every answer of the land service, once deciphered. */
export interface LandReply<Data> {
  success: boolean;
  error?: { code?: number; message: string };
  data?: Data;
}

/** The sign-in and a purchase also tell how many coupons the user has now. */
interface CouponReply<Data> extends LandReply<Data> {
  purchaseRecord?: LandCoupon;
}

export type SignInReply = CouponReply<LandUser>;

export interface PurchaseReply extends CouponReply<LandTileInfo[]> {
  /** The user with the new balances. */
  updatedUser?: LandUser;
}

/** The kinds of land, as an order names them. */
export const LAND_GRADES = { standard: STANDARD_LAND, premium: PREMIUM_LAND } as const;
export type LandGrade = (typeof LAND_GRADES)[keyof typeof LAND_GRADES];

/** What an order is paid with. */
export const LAND_PAYMENTS = {
  coin: PAY_BY_COIN,
  coupon: PAY_BY_COUPON,
  lbKova: PAY_BY_LBKOVA,
} as const;
export type LandPayment = (typeof LAND_PAYMENTS)[keyof typeof LAND_PAYMENTS];
/** The land service has a name of its own for the payment with coins. */
export const PAYMENT_ALIAS = LAND_PAYMENTS.coin;
export const PAYMENT_ALIAS_TARGET = 'kova';

/** The land service knows one kind of coupon. */
export const LAND_COUPON_ID = 'land-coupon';

/** What a new land user has to choose between. */
export const LAND_TYPES = ['USE_50_PERCENT_ORBISFELD', 'USE_BLKOVA'] as const;
export type LandType = (typeof LAND_TYPES)[number];

/** The code of an answer for somebody whose session has ended. */
export const REJECT_CODE = 2021401;
