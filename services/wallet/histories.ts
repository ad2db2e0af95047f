import type { AssetKind, HistoryRow } from '@/api/contract/records';
import type { Call } from '../server/service';
import { fee } from './fees';
import { type Entry, entriesSince, move, readPurse } from './ledger';
import { fromMillionths } from './millionths';
import { madeBefore, noteHearing, setHeard } from './repeats';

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
  for (const { hash, type, isUnheard } of entries) {
    // Once the phone knows of it, the same payment is a new one. A fee is for what it has paid for.
    if (isUnheard && type !== 'fee') {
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

/** For this long the fee pays for every download, because an answer may get lost on its last way. */
const PAID_MS = 10 * 60_000;

/** Takes a fee, which shows as the first row. If the answer broke off, the next one is free. */
export function fullHistory(
  call: Pick<Call, 'books' | 'now' | 'afterAnswer'>,
  userId: string,
  kind: AssetKind,
): HistoryRow[] {
  const { wallets } = call.books;
  const due = fee(kind, userId, 'Full history', call.now);
  noteHearing(call, madeBefore(wallets, due, call.now - PAID_MS) ?? move(wallets, due), kind);
  return rowsSince(call, userId, kind, 0);
}
