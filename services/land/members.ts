import { LAND_COUPON_ID, type LandCoupon } from '@/api/contract/landRecords';
import type { LandUser } from '@/api/contract/records';
import { SETTLEMENT_PEER } from '@/api/contract/walletRoutes';
import { landPrices } from '@/rules/landPrices';
import { signedIn } from '../accounts/access';
import type { Call } from '../server/service';
import type { ServiceState } from '../state';
import { balanceOf } from '../wallet/balances';
import { move, type PurseKind } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';
import type { LandMember } from './lands';

type Books = Pick<ServiceState, 'lands' | 'wallets'>;

/** A new land user can buy so many shares. */
const FIRST_SHARES = 3;
/** The price grows by one each day, and the first coins are to last for a year. */
const DAYS = 365;

const firstCoins = (now: number) => FIRST_SHARES * (landPrices(now).coin + DAYS);

export function credit(
  { wallets }: Pick<Books, 'wallets'>,
  to: string,
  kind: PurseKind,
  amount: number,
  memo: string,
  at: number,
): void {
  const from = SETTLEMENT_PEER;
  move(wallets, { type: 'reward', kind, amount: toMillionths(amount), from, to, memo, at });
}

export function openMember(
  books: Books,
  userId: string,
  now: number,
  { coins = firstCoins(now), ...given }: Partial<LandMember> & { coins?: number } = {},
): LandMember {
  const member = { premium: false, mustChoose: false, unseen: [], ...given };
  books.lands.members[userId] = member;
  credit(books, userId, 'landKova', coins, 'Welcome', now);
  return member;
}

export interface SignedInMember {
  userId: string;
  token: string;
  member: LandMember;
}

/** Everybody becomes a land user with their first request. */
export function signedInMember({
  books,
  body: { mainnetId, token },
  now,
}: Pick<Call<{ mainnetId: string; token: string }>, 'books' | 'body' | 'now'>): SignedInMember {
  const { userId } = signedIn({ books, body: { userId: mainnetId, token } }).user;
  const member = books.lands.members[userId] ?? openMember(books, userId, now);
  return { userId, token, member };
}

const balance = ({ wallets }: Books, userId: string, kind: PurseKind) =>
  balanceOf(wallets, userId, kind).balance;

export const landUser = (books: Books, { userId, token, member }: SignedInMember): LandUser => ({
  mainnetId: userId,
  token,
  selectTypeEnabled: member.mustChoose,
  selectTypeDone: member.chosenType !== undefined,
  coinBalance: balance(books, userId, 'landKova'),
  lbKovaBalance: balance(books, userId, 'lbKova'),
  premium: member.premium,
});

export const couponsOf = (books: Books, userId: string): LandCoupon => ({
  itemId: LAND_COUPON_ID,
  quantity: balance(books, userId, 'landCoupon'),
  mainnetId: userId,
});
