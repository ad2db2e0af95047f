import type { AssetKind } from '@/api/contract/records';
import type { Call } from '../server/service';
import type { LedgerEntry, Session, Wallets } from '../state';
import { type Movement, readPurse } from './ledger';

/** The same payment within this time is a double tap. */
const DOUBLE_TAP_MS = 2_000;

/**
 * A payment that is sent twice is made once. This finds the entry that the first request has made. Each press of
 * the user has another idempotency key, so a request counts as a duplicate if all its values are the same and the
 * phone doesn't know the entry yet. That is so for entries after `seenUntil`, and for those whose answer was never
 * delivered. Entries from before the session never count: a new phone doesn't send them again.
 */
export function findDuplicate(
  wallets: Wallets,
  movement: Movement,
  session: Session,
  seenUntil = movement.at,
): LedgerEntry | undefined {
  const since = Math.min(seenUntil, movement.at - DOUBLE_TAP_MS);
  return readPurse(wallets, movement.from, movement.kind).entries.findLast(
    ({ type, amount, from, to, memo, created, isUndelivered }) =>
      created >= session.started &&
      (created > since || isUndelivered) &&
      type === movement.type &&
      amount === movement.amount &&
      from === movement.from &&
      to === movement.to &&
      memo === movement.memo,
  );
}

interface Receipt {
  userId: string;
  kind: AssetKind;
  hash: string;
}

/** Notes whether the answer about the entry has reached the user's phone. */
export function setDelivered(
  wallets: Wallets,
  { userId, kind, hash }: Receipt,
  wasDelivered: boolean,
): void {
  const entry = wallets[userId]?.[kind]?.entries.findLast((one) => one.hash === hash);
  if (!entry) return;
  if (wasDelivered) delete entry.isUndelivered;
  else entry.isUndelivered = true;
}

/** Notes, once the answer has gone out, whether it has reached the phone of the user who paid. */
export function noteDelivery(
  { afterAnswer }: Pick<Call, 'afterAnswer'>,
  { from, hash }: LedgerEntry,
  kind: AssetKind,
): void {
  const receipt = { userId: from, kind, hash };
  afterAnswer(({ wallets }, wasDelivered) => setDelivered(wallets, receipt, wasDelivered));
}
