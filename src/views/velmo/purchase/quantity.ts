import { SHOP_TYPES, type ShopType } from '@/config/game/gameIds';
import { MOST_SPINS, SPIN_PACK, shopPrice } from '@/rules/gameRules';

/** What the purchase window starts with, and the step of its plus and minus. */
export const leastOf = (ware: ShopType): number => (ware === SHOP_TYPES.spin ? SPIN_PACK : 1);

/** The most that can be bought now. `room` is what the player's energy still has up to its limit. */
export function mostOf(ware: ShopType, room: number): number {
  if (ware === SHOP_TYPES.spin) return MOST_SPINS;
  return ware === SHOP_TYPES.energy ? room : 1;
}

/** Below the least the quantity goes on from the top, and above the most from the bottom. */
export const lowered = (quantity: number, step: number, most: number): number =>
  quantity > step ? quantity - step : most;
export const raised = (quantity: number, step: number, most: number): number =>
  quantity + step > most ? step : quantity + step;

export const canBuy = (ware: ShopType, quantity: number, most: number, zibu: number): boolean =>
  quantity >= leastOf(ware) && quantity <= most && shopPrice(ware, quantity) <= zibu;
