import type { AssetKind, HistoryRow } from '@/api/contract/records';
import type { Call } from '../server/service';
import { type Entry, entriesSince, move, readPurse } from './ledger';
import { fromMillionths } from './millionths';
import { fee, madeBefore } from './transfers';

type Wallets = Call['books']['wallets'];

/** The newest first, as the phone takes them. */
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
 * What a transfer answers with: all that is new to the phone, which from then on asks for what is
 * newer still. Without a timestamp that is the transfer alone.
 */
export const rowsWith = (
  wallets: Wallets,
  { from, created }: Entry,
  kind: AssetKind,
  timestamp: number,
): HistoryRow[] =>
  rowsSince(wallets, from, kind, Math.min(timestamp || Number.POSITIVE_INFINITY, created - 1));

/** The whole history costs a fee, which stands in it. */
export function fullHistory(
  { books, now }: Pick<Call, 'books' | 'now'>,
  userId: string,
  kind: AssetKind,
): HistoryRow[] {
  const due = fee(kind, userId, 'Full history', now);
  if (!madeBefore(books.wallets, due)) move(books.wallets, due);
  return rowsSince(books.wallets, userId, kind, 0);
}
