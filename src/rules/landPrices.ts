import type { LandPayment } from '@/api/contract/landRecords';
import { landDayCounter, PREMIUM_UNIT_PRICE } from '@/config/landNumbers';

/** What a share of land costs now, in coins, coupons or lbKova. */
export const landPrices = (now: number): Record<LandPayment, number> => ({
  coin: landDayCounter(now),
  coupon: 1,
  lbKova: PREMIUM_UNIT_PRICE,
});
