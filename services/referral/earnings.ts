import type { Accrual, CoinData, InvitedEntry } from '@/api/contract/records';
import { coinFromInvited, computeKovaCoin } from '@/rules/accrual';
import { findAccount } from '../accounts/accounts';
import type { Account, Accounts } from '../state';

const invitedBy = (accounts: Accounts, userId: string): Account[] =>
  Object.values(accounts).filter(({ witness }) => witness === userId);

/** Verified users earn by their verified friends. For all others the time ends where it begins. */
function earningTime({ user, witnessSince, earnsUntil }: Account, inviter?: Account): Accrual {
  const start = witnessSince ?? user.created;
  return { start, end: inviter?.user.verified && user.verified ? earnsUntil : start };
}

/** Since when the user earns coin, and what each of the users they invited has earned for them. */
export function earningsOf(accounts: Accounts, userId: string, now: number): CoinData {
  const inviter = findAccount(accounts, userId);
  const witness = invitedBy(accounts, userId).map((invited): InvitedEntry => {
    const time = earningTime(invited, inviter);
    const { user, earnsUntil } = invited;
    return {
      ...time,
      userId: user.userId,
      amount: coinFromInvited(time, now),
      verified: user.verified ?? false,
      stopped: earnsUntil !== undefined && earnsUntil <= now,
    };
  });
  return { me: { start: inviter?.user.created ?? now }, witness };
}

/**
 * What the user has earned and was not paid yet. A friend's time is paid for apart from the user's own:
 * once the friend is verified, it counts from its beginning, also if there were Trelpings since.
 */
export function unpaidEarnings(
  accounts: Accounts,
  userId: string,
  paidUntil: number,
  now: number,
): number {
  const { me, witness } = earningsOf(accounts, userId, now);
  const own = { me, witness: [] };
  const byFriends = witness.map((friend) => {
    const friendPaidUntil = accounts[friend.userId]?.witnessPaidUntil ?? paidUntil;
    return friend.amount - coinFromInvited(friend, friendPaidUntil);
  });
  return byFriends.reduce(
    (sum, amount) => sum + amount,
    computeKovaCoin(own, now) - computeKovaCoin(own, paidUntil),
  );
}

/** Call this when the user was paid what they had earned until now. */
export function notePayment(
  accounts: Accounts,
  userId: string,
  paidUntil: number,
  now: number,
): void {
  for (const friend of invitedBy(accounts, userId)) {
    if (friend.user.verified) friend.witnessPaidUntil = now;
    else friend.witnessPaidUntil ??= paidUntil;
  }
}
