import { useEffect, useEffectEvent, useState } from 'react';
import { LAND_COUPON_ID, type LandPayment } from '@/api/contract/landRecords';
import type { LandUser } from '@/api/contract/records';
import { useOpenOrder } from '@/api/orders';
import { useVisibleInterval } from '@/components/useVisibleInterval';
import { LBKOVA_NAME } from '@/config/textConstants';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { useSchemaNames } from '@/database';
import { landTileCache } from '@/database/landTileCache';
import { logFailure } from '@/helpers/logFailure';
import { serviceNow } from '@/helpers/time/serviceClock';
import { useTranslation } from '@/locales/useTranslation';
import { startOfDay } from '@/rules/dates';
import { landPrices } from '@/rules/landPrices';
import { useAppDispatch, useAppSelector } from '@/store';
import { type LandPurchaseOrder, landMapActions } from '@/store/slices/orbisfeld';
import { ORDER_KINDS, type OrderKindName } from './orderKinds';
import { limitQuantity, type Offer, offerOf, orderSums } from './orderSums';

/** What the user has of each means of payment. */
const balancesOf = (
  { coinBalance = 0, lbKovaBalance = 0 }: Partial<LandUser>,
  coupons: number,
): Record<LandPayment, number> => ({
  coin: coinBalance,
  coupon: coupons,
  lbKova: lbKovaBalance,
});

/** An order for shares of a tile. `leave` closes the sheet at once. */
export function useLandOrder(kind: OrderKindName, quadKey: string, leave: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { ORBISFELD: tiles, ORBISFELD_COUPON: couponItems } = useSchemaNames();
  const user = useAppSelector(({ orbisfeld }) => orbisfeld.USER);
  /** Changes when the phone gets to know more of the tiles, which may be while the sheet is open. */
  const drawing = useAppSelector(({ orbisfeld }) => orbisfeld.DRAWING);
  /** Whether the land service has said what the user has. */
  const isUserKnown = user.mainnetId !== undefined;
  const { grade, payments } = ORDER_KINDS[kind];
  const [payment, setPayment] = useState<LandPayment>(payments[0]);
  const [quantity, setQuantity] = useState(0);
  const [offer, setOffer] = useState<Offer>();
  const [coupons, setCoupons] = useState(0);
  // Land costs more each day, and the sheet may be open at midnight.
  const [day, setDay] = useState(() => startOfDay(serviceNow()));
  useVisibleInterval(() => setDay(startOfDay(serviceNow())), 1000);

  const take = useEffectEvent((found: Offer, held: number) => {
    setCoupons(held);
    setOffer(found);
    setQuantity(limitQuantity(quantity, payment, found));
    const isOpening = offer === undefined;
    if (found.available !== 0 || !isOpening) return;
    dispatch(landMapActions.setNotification(t('This_Land_Is_Full')));
    leave();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the coupons come with the user, the tile with the map.
  useEffect(() => {
    if (!tiles || !couponItems) return;
    let isOpen = true;
    const read = async () => {
      const [tile] = (await landTileCache.findTileByQuadKey(quadKey, tiles)) ?? [];
      const [item] = (await landTileCache.findCouponItem(couponItems, LAND_COUPON_ID)) ?? [];
      const held = item?.quantity ?? 0;
      if (isOpen) take(offerOf(tile, held), held);
    };
    read().catch((error) => logFailure('reading a tile', error));
    return () => {
      isOpen = false;
    };
  }, [quadKey, tiles, couponItems, isUserKnown, drawing]);

  /** One order for land at a time, or nobody could tell which of them an outcome is about. */
  const isOrdering = useOpenOrder('land') !== undefined;

  const areCouponsKnown = isUserKnown || coupons > 0;
  const before = balancesOf(user, coupons)[payment];
  const price = landPrices(day)[payment];
  const sums = orderSums(quantity, price, before, offer);
  // Coupons are known from the phone, but without a sign-in to the land service nothing can be bought.
  const canBuy = sums.canBuy && isUserKnown;

  const choose = (next: LandPayment) => {
    setPayment(next);
    setQuantity(limitQuantity(quantity, next, offer));
  };

  /** Asks the user to confirm the order. The sheet stays open below the question. */
  const buy = () => {
    const units = { coin: KOVA_SIGN, coupon: t('Coupon'), lbKova: LBKOVA_NAME };
    const order: LandPurchaseOrder = {
      quantity,
      payment,
      mainnetId: user.mainnetId ?? '',
      quadKey,
      type: grade,
      token: user.token ?? '',
      valuePrice: sums.total,
      unit: units[payment],
    };
    dispatch(
      landMapActions.setNotification({
        NOTIFICATION_CONFIRM: 'purchase',
        NOTIFICATION_CONFIRM_DATA: order,
      }),
    );
  };

  return {
    payments,
    payment,
    choose,
    quantity,
    type: (typed: string) => setQuantity(limitQuantity(Number(typed), payment, offer)),
    available: offer?.available,
    coupons,
    areCouponsKnown,
    isBalanceKnown: payment === 'coupon' ? areCouponsKnown : isUserKnown,
    price,
    before,
    ...sums,
    canBuy,
    isOrdering,
    buy,
  };
}

export type Order = ReturnType<typeof useLandOrder>;
