import {
  LAND_GRADES,
  LAND_PAYMENTS,
  type LandPayment,
  PAYMENT_ALIAS_TARGET,
} from '@/api/contract/landRecords';
import { SETTLEMENT_PEER } from '@/api/contract/walletRoutes';
import { COUPON_LIMIT } from '@/config/landNumbers';
import { CLOCK_TOLERANCE, LAND_SALE_END } from '@/config/serviceSettings';
import { landPrices } from '@/rules/landPrices';
import { Refusal } from '../server/refusal';
import type { Holding, PurseKind, ServiceState, Wallets } from '../state';
import { move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';
import { countEarnings } from './earnings';
import { findTile, freeShares, type Order } from './lands';
import { credit, type SignedInMember } from './members';

interface Terms {
  grade: string;
  payment: LandPayment;
  purse: PurseKind;
  /** Where the shares are counted. */
  counted: keyof Omit<Holding, 'bought'>;
}

/** How land can be paid, by the name that an order gives it. */
const TERMS: Record<string, Terms | undefined> = {
  [PAYMENT_ALIAS_TARGET]: {
    grade: LAND_GRADES.standard,
    payment: LAND_PAYMENTS.coin,
    purse: 'lKova',
    counted: 'standard',
  },
  [LAND_PAYMENTS.coupon]: {
    grade: LAND_GRADES.standard,
    payment: LAND_PAYMENTS.coupon,
    purse: 'landCoupon',
    counted: 'standardCoupon',
  },
  [LAND_PAYMENTS.lbKova]: {
    grade: LAND_GRADES.premium,
    payment: LAND_PAYMENTS.lbKova,
    purse: 'lbKova',
    counted: 'lbLand',
  },
};

/** What somebody holds who has no land in a tile. */
export const NO_SHARES: Holding = { standard: 0, standardCoupon: 0, lbLand: 0, bought: 0 };

function termsOf({ type, payment }: Order, { premium }: SignedInMember['member']): Terms {
  const terms = Object.hasOwn(TERMS, payment) ? TERMS[payment] : undefined;
  if (!terms) throw new Refusal(400, 'Land is not paid that way.');
  if (terms.grade !== type) throw new Refusal(400, 'This type of land is not paid that way.');
  if (type === LAND_GRADES.premium && !premium) {
    throw new Refusal(403, 'You cannot buy premium land.');
  }
  return terms;
}

type Buyer = Pick<SignedInMember, 'userId' | 'member'>;
type LandTrade = Pick<ServiceState, 'lands' | 'wallets'>;

/** Coins are in the wallet. The land service keeps the rest. */
const pursesFor = ({ payment }: Terms, { lands, wallets }: LandTrade): Wallets =>
  payment === LAND_PAYMENTS.coin ? wallets : lands.purses;

/** Sells shares of a tile. */
export function sell(state: LandTrade, buyer: Buyer, order: Order, now: number): void {
  if (now >= LAND_SALE_END) throw new Refusal(409, 'Land is no longer sold.');
  transferShares(state, buyer, order, now);
}

/** Takes the price, and gives the shares and the coupons that coins bring. */
export function transferShares(
  state: LandTrade,
  { userId, member }: Buyer,
  order: Order,
  now: number,
): void {
  const { lands } = state;
  const { quadKey, quantity } = order;
  const terms = termsOf(order, member);
  const { payment, purse, counted } = terms;
  findTile(quadKey);
  if (!Number.isInteger(quantity) || quantity < 1) {
    throw new Refusal(400, 'Land is sold in whole shares.');
  }
  if (quantity > freeShares(lands, quadKey)) {
    throw new Refusal(409, 'The tile has fewer free shares.');
  }
  const held = lands.tiles[quadKey]?.[userId] ?? NO_SHARES;
  if (payment === LAND_PAYMENTS.coupon && held.standardCoupon + quantity > COUPON_LIMIT) {
    throw new Refusal(409, `Coupons buy ${COUPON_LIMIT} shares of a tile at most.`);
  }

  // Just after midnight the phone may still show the price of the day before.
  const price = landPrices(now - CLOCK_TOLERANCE)[payment];
  move(pursesFor(terms, state), {
    type: 'transfer',
    kind: purse,
    amount: toMillionths(quantity * price),
    from: userId,
    to: SETTLEMENT_PEER,
    memo: `Land ${quadKey}`,
    at: now,
  });
  if (payment === LAND_PAYMENTS.coin) {
    credit(lands, userId, 'landCoupon', quantity, 'For a purchase', now);
  }
  countEarnings(lands, userId, now);
  lands.tiles[quadKey] ??= {};
  lands.tiles[quadKey][userId] = { ...held, [counted]: held[counted] + quantity, bought: now };
}
