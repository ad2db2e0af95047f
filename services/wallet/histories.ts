import type { AssetKind, HistoryRow } from '@/api/contract/records';
import type { Call } from '../server/service';
import { fee } from './fees';
import { type Entry, entriesSince, move, readPurse, type Wallets } from './ledger';
import { fromMillionths } from './millionths';
import { madeBefore } from './repeats';

/** The history since an instant, the newest row first. */
export const rowsSince = (
  wallets: Wallets,
  userId: string,
  kind: AssetKind,
  instant: number,
): HistoryRow[] =>
  entriesSince(readPurse(wallets, userId, kind), instant).map((entry) => ({
    ...entry,
    amount: fromMillionths(entry.amount),
  }));

/**
 * The rows that a transfer answers with. The phone will ask for later ones only, so they hold all
 * that it lacks: every row since its timestamp or, if it sends none, the transfer alone.
 */
export const rowsWith = (
  wallets: Wallets,
  { from, created }: Entry,
  kind: AssetKind,
  timestamp: number,
): HistoryRow[] =>
  rowsSince(wallets, from, kind, Math.min(timestamp || Number.POSITIVE_INFINITY, created - 1));

/** Takes a fee, which shows as the first row. */
export function fullHistory(
  { books, now }: Pick<Call, 'books' | 'now'>,
  userId: string,
  kind: AssetKind,
): HistoryRow[] {
  const due = fee(kind, userId, 'Full history', now);
  if (!madeBefore(books.wallets, due)) move(books.wallets, due);
  return rowsSince(books.wallets, userId, kind, 0);
}
