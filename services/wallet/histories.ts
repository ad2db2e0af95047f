import type { AssetKind, HistoryRow } from '@/api/contract/records';
import type { Call } from '../server/service';
import { fee } from './fees';
import { type Entry, entriesSince, move, readPurse } from './ledger';
import { fromMillionths } from './millionths';
import { madeBefore, setHeard } from './repeats';

/** An entry as the phone gets it. */
export const historyRow = ({ isUnheard: _, ...entry }: Entry): HistoryRow => ({
  ...entry,
  amount: fromMillionths(entry.amount),
});

/** The history since an instant, the newest row first. */
export function rowsSince(
  { books, afterAnswer }: Pick<Call, 'books' | 'afterAnswer'>,
  userId: string,
  kind: AssetKind,
  instant: number,
): HistoryRow[] {
  const entries = entriesSince(readPurse(books.wallets, userId, kind), instant);
  for (const { hash, isUnheard } of entries) {
    // Once the phone knows of it, the same payment is a new one.
    if (isUnheard) {
      afterAnswer(({ wallets }, wasHeard) => setHeard(wallets, { userId, kind, hash }, wasHeard));
    }
  }
  return entries.map(historyRow);
}

/**
 * The rows that a transfer answers with. The phone will ask for later ones only, so they hold all
 * that it lacks: every row since its timestamp or, if it sends none, the transfer alone.
 */
export const rowsWith = (
  call: Pick<Call, 'books' | 'afterAnswer'>,
  { from, created }: Entry,
  kind: AssetKind,
  timestamp: number,
): HistoryRow[] =>
  rowsSince(call, from, kind, Math.min(timestamp || Number.POSITIVE_INFINITY, created - 1));

/** Takes a fee, which shows as the first row. */
export function fullHistory(
  call: Pick<Call, 'books' | 'now' | 'afterAnswer'>,
  userId: string,
  kind: AssetKind,
): HistoryRow[] {
  const { wallets } = call.books;
  const due = fee(kind, userId, 'Full history', call.now);
  if (!madeBefore(wallets, due)) move(wallets, due);
  return rowsSince(call, userId, kind, 0);
}
