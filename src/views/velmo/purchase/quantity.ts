import { SHOP_TYPES, type ShopType } from '@/config/game/gameIds';
import { MAX_SPINS, SPIN_PACK, shopPrice } from '@/rules/gameRules';

/** What the purchase window starts with, and the step of its plus and minus. */
export const minQuantity = (product: ShopType): number =>
  product === SHOP_TYPES.spin ? SPIN_PACK : 1;

/** The most that can be bought now. `room` is what the player's energy still has up to its limit. */
export function maxQuantity(product: ShopType, room: number): number {
  if (product === SHOP_TYPES.spin) return MAX_SPINS;
  return product === SHOP_TYPES.energy ? room : 1;
}

/** Both wrap around: below the minimum the quantity goes on from the maximum, and the other way round. */
export const lowered = (quantity: number, step: number, max: number): number =>
  quantity > step ? quantity - step : max;
export const raised = (quantity: number, step: number, max: number): number =>
  quantity + step > max ? step : quantity + step;

export const canBuy = (product: ShopType, quantity: number, max: number, zibu: number): boolean =>
  quantity >= minQuantity(product) && quantity <= max && shopPrice(product, quantity) <= zibu;
