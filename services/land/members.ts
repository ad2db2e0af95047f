import { LAND_COUPON_ID, type LandCoupon } from '@/api/contract/landRecords';
import type { LandUser } from '@/api/contract/records';
import { SETTLEMENT_PEER } from '@/api/contract/walletRoutes';
import { landPrices } from '@/rules/landPrices';
import { signedIn } from '../accounts/authentication';
import type { Call } from '../server/service';
import type { LandMember, Lands, PurseKind } from '../state';
import { balanceOf } from '../wallet/balances';
import { move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';

/** A new land user can buy so many shares. */
const FIRST_SHARES = 3;
/** The price grows by one each day, and the first coins are to last for a year. */
const DAYS = 365;

const firstCoins = (now: number) => FIRST_SHARES * (landPrices(now).coin + DAYS);

export function credit(
  { purses }: Pick<Lands, 'purses'>,
  to: string,
  kind: PurseKind,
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
  { coins = firstCoins(now), ...given }: Partial<LandMember> & { coins?: number } = {},
): LandMember {
  const member = { premium: false, mustChoose: false, unseen: [], ...given };
  lands.members[userId] = member;
  credit(lands, userId, 'landKova', coins, 'Welcome', now);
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

const balance = ({ purses }: Lands, userId: string, kind: PurseKind) =>
  balanceOf(purses, userId, kind).balance;

export const landUser = (lands: Lands, { userId, token, member }: SignedInMember): LandUser => ({
  mainnetId: userId,
  token,
  selectTypeEnabled: member.mustChoose,
  selectTypeDone: member.chosenType !== undefined,
  coinBalance: balance(lands, userId, 'landKova'),
  lbKovaBalance: balance(lands, userId, 'lbKova'),
  premium: member.premium,
});

export const couponsOf = (lands: Lands, userId: string): LandCoupon => ({
  itemId: LAND_COUPON_ID,
  quantity: balance(lands, userId, 'landCoupon'),
  mainnetId: userId,
});
