import type { AssetKind, HistoryRow } from '@/api/contract/records';
import type { Call } from '../server/service';
import type { LedgerEntry } from '../state';
import { fee } from './fees';
import { findDuplicate, noteDelivery, setDelivered } from './idempotency';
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
  for (const { hash, type, isUndelivered } of entries) {
    // When this answer arrives, the phone knows of the payment, and an equal one is no duplicate any more.
    // A fee stays undelivered until what the user has paid it for arrives.
    if (isUndelivered && type !== 'fee') {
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

/** One fee pays for all downloads within this time, so that a lost answer costs nothing more. */
const PAID_MS = 10 * 60_000;

/**
 * Takes a fee, which shows as the first row. If the answer broke off, the next one is free. So is each with
 * the same idempotency key: the phone changes that once it has stored the rows.
 */
export function fullHistory(
  call: Pick<Call, 'state' | 'now' | 'afterAnswer' | 'idempotencyKey'>,
  userId: string,
  kind: AssetKind,
): HistoryRow[] {
  const { wallets } = call.state;
  const { idempotencyKey } = call;
  const due = { ...fee(kind, userId, 'Full history', call.now), idempotencyKey };
  noteDelivery(call, findDuplicate(wallets, due, call.now - PAID_MS) ?? move(wallets, due), kind);
  return rowsSince(call, userId, kind, 0);
}
