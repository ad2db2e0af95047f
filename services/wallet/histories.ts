import type { AssetKind, HistoryRow } from '@/api/contract/records';
import type { Call } from '../server/service';
import type { LedgerEntry } from '../state';
import { fee } from './fees';
import { setDelivered } from './idempotency';
import { entriesSince, move, readPurse } from './ledger';
import { fromMillionths } from './millionths';

/** An entry as the phone gets it. */
export const historyRow = ({
  isUndelivered: _,
  idempotencyKey: __,
  ...entry
}: LedgerEntry): HistoryRow => ({
  ...entry,
  amount: fromMillionths(entry.amount),
});

/** The history since an instant, the newest row first. */
export function rowsSince(
  { state, afterAnswer }: Pick<Call, 'state' | 'afterAnswer'>,
  userId: string,
  kind: AssetKind,
  instant: number,
): HistoryRow[] {
  const entries = entriesSince(readPurse(state.wallets, userId, kind), instant);
  for (const { hash, isUndelivered } of entries) {
    // When this answer arrives, the phone knows of the payment, and an equal one is no duplicate any more.
    if (isUndelivered) {
      afterAnswer(({ wallets }, wasDelivered) =>
        setDelivered(wallets, { userId, kind, hash }, wasDelivered),
      );
    }
  }
  return entries.map(historyRow);
}

/**
 * The rows that a transfer answers with. The phone will ask for later ones only, so they hold all
 * that it lacks: every row since its timestamp or, if it sends none, the transfer alone.
 */
export const rowsWith = (
  call: Pick<Call, 'state' | 'afterAnswer'>,
  { from, created }: LedgerEntry,
  kind: AssetKind,
  timestamp: number,
): HistoryRow[] =>
  rowsSince(call, from, kind, Math.min(timestamp || Number.POSITIVE_INFINITY, created - 1));

/**
 * Takes a fee, which shows as the first row. The phone keeps the idempotency key until it has stored the rows, so
 * all tries with the same key cost one fee.
 */
export function fullHistory(
  call: Pick<Call, 'state' | 'now' | 'afterAnswer' | 'idempotencyKey'>,
  userId: string,
  kind: AssetKind,
): HistoryRow[] {
  const { wallets } = call.state;
  const { idempotencyKey } = call;
  const { entries } = readPurse(wallets, userId, kind);
  const isPaid = idempotencyKey && entries.some((entry) => entry.idempotencyKey === idempotencyKey);
  if (!isPaid) move(wallets, { ...fee(kind, userId, 'Full history', call.now), idempotencyKey });
  return rowsSince(call, userId, kind, 0);
}
