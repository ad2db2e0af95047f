import type { CoinData } from '@/api/contract/records';
import { coinFromInvited } from '@/rules/accrual';
import { findAccount } from '../accounts/accounts';
import type { Accounts } from '../state';

/** Since when the user earns coin, and what each of the users they invited has earned for them. */
export function earningsOf(accounts: Accounts, userId: string, now: number): CoinData {
  const witness = Object.values(accounts)
    .filter((account) => account.witness === userId)
    .map(({ user: invited, earnsUntil }) => {
      const span = { start: invited.created, end: earnsUntil };
      return {
        ...span,
        userId: invited.userId,
        amount: coinFromInvited(span, now),
        verified: invited.verified ?? false,
        stopped: earnsUntil !== undefined && earnsUntil <= now,
      };
    });
  return { me: { start: findAccount(accounts, userId)?.user.created ?? now }, witness };
}
