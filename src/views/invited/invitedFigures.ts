import type { InvitedEntry } from '@/api/contract/records';
import { coinFromInvited } from '@/rules/accrual';

export const PAGE_LENGTH = 100;

export const pageOf = (list: readonly InvitedEntry[], page: number) =>
  list.slice((page - 1) * PAGE_LENGTH, page * PAGE_LENGTH);

/**
 * The list as the service would send it now. Its amounts are from the day on which it came, but they
 * grow by the hour, like the balance that the headers show.
 */
export const withAmountsOf = (now: number, list: readonly InvitedEntry[]): InvitedEntry[] =>
  list.map((entry) => ({ ...entry, amount: coinFromInvited(entry, now) }));

/** What all invited users together have brought; never less than nothing. */
export function totalOf(list: readonly InvitedEntry[]): number {
  return Math.max(
    list.reduce((sum, { amount }) => sum + amount, 0),
    0,
  );
}
