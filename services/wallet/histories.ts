import type { AssetKind, HistoryRow } from '@/api/contract/records';
import type { Call, Operation } from '../server/service';
import type { LedgerEntry, Wallets } from '../state';
import { fee } from './fees';
import { entriesSince, move, readPurse } from './ledger';
import { fromMillionths } from './millionths';

/** An entry as the phone gets it. */
export const historyRow = (entry: LedgerEntry): HistoryRow => ({
  ...entry,
  amount: fromMillionths(entry.amount),
});

/** The history since an instant, the newest row first. */
export const rowsSince = (
  wallets: Wallets,
  userId: string,
  kind: AssetKind,
  instant: number,
): HistoryRow[] => entriesSince(readPurse(wallets, userId, kind), instant).map(historyRow);

/**
 * The rows that a transfer answers with. The phone will ask for later ones only, so they hold all
 * that it lacks: every row since its timestamp or, if it sends none, the transfer alone.
 */
export const rowsWith = (
  wallets: Wallets,
  { from, created }: LedgerEntry,
  kind: AssetKind,
  timestamp: number,
): HistoryRow[] =>
  rowsSince(wallets, from, kind, Math.min(timestamp || Number.POSITIVE_INFINITY, created - 1));

/** Whole histories are too long to store, so another try reads them anew, for the same fee. */
export const asPaidHistories = (operations: readonly Operation[]): Operation[] =>
  operations.map((operation) => ({ ...operation, readsAnew: true }));

/** Takes a fee, which shows as the first row. All tries of a day cost one. */
export function fullHistory(
  { state, now, isPaid }: Pick<Call, 'state' | 'now' | 'isPaid'>,
  userId: string,
  kind: AssetKind,
): HistoryRow[] {
  if (!isPaid) move(state.wallets, fee(kind, userId, 'Full history', now));
  return rowsSince(state.wallets, userId, kind, 0);
}
