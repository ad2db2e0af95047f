import type { AssetKind, HistoryRow } from '@/api/contract/records';
import { DAY_MS } from '@/rules/dates';
import type { Call } from '../server/service';
import type { LedgerEntry, Wallets } from '../state';
import { fee } from './fees';
import { entriesSince, entryOfOrder, move, readPurse } from './ledger';
import { fromMillionths } from './millionths';

/** An entry as the phone gets it: without what only the services store with it. */
export const historyRow = ({
  type,
  amount,
  hash,
  from,
  to,
  created,
  memo,
}: LedgerEntry): HistoryRow => ({
  type,
  amount: fromMillionths(amount),
  hash,
  from,
  to,
  created,
  memo,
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

/**
 * Takes a fee, which shows as the first row. The phone keeps the idempotency key until it has stored the rows, so
 * all tries of a day cost one fee.
 */
export function fullHistory(
  { state, now, idempotencyKey }: Pick<Call, 'state' | 'now' | 'idempotencyKey'>,
  userId: string,
  kind: AssetKind,
): HistoryRow[] {
  const paid = entryOfOrder(state.wallets, { userId, kind, idempotencyKey });
  // The entry of a payment by the same key is no fee.
  if (paid?.type !== 'fee' || now - paid.created > DAY_MS) {
    move(state.wallets, { ...fee(kind, userId, 'Full history', now), idempotencyKey });
  }
  return rowsSince(state.wallets, userId, kind, 0);
}
