import type { InvitedEntry } from '@/api/contract/records';

export const PAGE_LENGTH = 100;

export const pageOf = (list: readonly InvitedEntry[], page: number) =>
  list.slice((page - 1) * PAGE_LENGTH, page * PAGE_LENGTH);

/** What all invited users together have brought; never less than nothing. */
export function totalOf(list: readonly InvitedEntry[]): number {
  return Math.max(
    list.reduce((sum, { amount }) => sum + amount, 0),
    0,
  );
}
