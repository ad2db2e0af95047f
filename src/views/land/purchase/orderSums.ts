import type { LandPayment } from '@/api/contract/landRecords';
import { COUPON_LIMIT, TILE_MAX_UNITS } from '@/config/landNumbers';
import type { LandTileRow } from '@/database';

/** What the phone knows of the tile that the user wants to buy shares of. */
export interface Offer {
  /** How many shares are free. Below 0 if the tile was sold beyond its size. */
  available: number;
  /** How many shares the user may buy with coupons. */
  couponCap: number;
}

/** A tile that the phone doesn't know has no owners yet. */
export function offerOf(tile: LandTileRow | undefined, coupons: number): Offer {
  if (!tile) return { available: TILE_MAX_UNITS, couponCap: COUPON_LIMIT };
  const { myStandard, myStandardCoupon, myLbLand, otherStandard } = tile;
  return {
    available: TILE_MAX_UNITS - myStandard - myStandardCoupon - myLbLand - otherStandard,
    couponCap: Math.min(COUPON_LIMIT - myStandardCoupon, coupons),
  };
}

/** Cuts a quantity to what can be bought, once the offer is known. */
export function limitQuantity(
  quantity: number,
  payment: LandPayment,
  offer: Offer | undefined,
): number {
  if (!offer) return quantity;
  const cap = payment === 'coupon' ? offer.couponCap : offer.available;
  return Math.max(Math.min(quantity, cap), 0);
}

interface OrderSums {
  total: number;
  /** What is left of the user's coins, coupons or lbKova. */
  after: number;
  canBuy: boolean;
}

export function orderSums(
  quantity: number,
  price: number,
  before: number,
  offer: Offer | undefined,
): OrderSums {
  const total = quantity * price;
  const after = before - total;
  const isOffered = offer !== undefined && quantity <= offer.available;
  return { total, after, canBuy: isOffered && quantity >= 1 && after >= 0 };
}
