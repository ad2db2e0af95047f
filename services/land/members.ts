import { LAND_COUPON_ID, type LandCoupon, type LandType } from '@/api/contract/landRecords';
import type { LandUser } from '@/api/contract/records';
import { SETTLEMENT_PEER } from '@/api/contract/walletRoutes';
import { PREMIUM_UNIT_PRICE } from '@/config/landNumbers';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { LandMember, LandPurseKind, Lands, ServiceState } from '../state';
import { balanceOf } from '../wallet/balances';
import { move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';

/** The coupons of a new land user. Each buys a share of land. */
const FIRST_COUPONS = 3;

/** Whoever chooses standard land gets two shares of it: they earn what one premium share does. */
const CHOSEN_COUPONS = 2;

export function credit(
  { purses }: Pick<Lands, 'purses'>,
  to: string,
  kind: LandPurseKind,
  amount: number,
  memo: string,
  at: number,
): void {
  const from = SETTLEMENT_PEER;
  move(purses, { type: 'reward', kind, amount: toMillionths(amount), from, to, memo, at });
}

export function openMember(
  lands: Lands,
  userId: string,
  now: number,
  given: Partial<LandMember> = {},
): LandMember {
  const member = { premium: false, mustChoose: false, ...given };
  lands.members[userId] = member;
  credit(lands, userId, 'landCoupon', FIRST_COUPONS, 'Welcome', now);
  return member;
}

export interface SignedInMember {
  userId: string;
  token: string;
  member: LandMember;
}

/** Everybody becomes a land user with their first request. */
export function signedInMember({
  state,
  body: { mainnetId, token },
  now,
}: Pick<Call<{ mainnetId: string; token: string }>, 'state' | 'body' | 'now'>): SignedInMember {
  const { userId } = signedIn({ state, body: { userId: mainnetId, token } }).user;
  const { lands } = state;
  const member = lands.members[userId] ?? openMember(lands, userId, now);
  return { userId, token, member };
}

/** Gives the user land of the type that they choose. That can be done once, and only when it is asked for. */
export function chooseType(
  lands: Lands,
  { userId, member }: Pick<SignedInMember, 'userId' | 'member'>,
  type: LandType,
  now: number,
): void {
  // Idempotent: a phone that missed the answer sends the same choice again.
  if (member.chosenType === type) return;
  if (member.chosenType || !member.mustChoose) {
    throw new Refusal(409, 'You have no type of land to choose.');
  }
  member.chosenType = type;
  if (type === 'USE_BLKOVA') {
    member.premium = true;
    credit(lands, userId, 'lbKova', PREMIUM_UNIT_PRICE, 'Welcome', now);
  } else credit(lands, userId, 'landCoupon', CHOSEN_COUPONS, 'Welcome', now);
}

export const landUser = (
  { lands, wallets }: Pick<ServiceState, 'lands' | 'wallets'>,
  { userId, token, member }: SignedInMember,
): LandUser => ({
  mainnetId: userId,
  token,
  selectTypeEnabled: member.mustChoose,
  selectTypeDone: member.chosenType !== undefined,
  coinBalance: balanceOf(wallets, userId, 'lKova').balance,
  lbKovaBalance: balanceOf(lands.purses, userId, 'lbKova').balance,
  premium: member.premium,
});

export const couponsOf = (lands: Lands, userId: string): LandCoupon => ({
  itemId: LAND_COUPON_ID,
  quantity: balanceOf(lands.purses, userId, 'landCoupon').balance,
  mainnetId: userId,
});
