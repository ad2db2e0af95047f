import type { AssetKind } from '@/api/contract/records';
import type { Call } from '../server/service';
import { type Entry, type Movement, readPurse, type Wallets } from './ledger';

/** The same payment within this time is a double tap. */
const REPEAT_MS = 2_000;

/**
 * Finds the entry that the same request has made before. Requests have no number of their own: one
 * counts as a repetition if all its values are the same and the phone doesn't know the entry yet.
 * That is so for entries after `seenUntil`, and for those whose answer never reached it.
 */
export function madeBefore(
  wallets: Wallets,
  movement: Movement,
  seenUntil = movement.at,
): Entry | undefined {
  const since = Math.min(seenUntil, movement.at - REPEAT_MS);
  return readPurse(wallets, movement.from, movement.kind).entries.findLast(
    ({ type, amount, from, to, memo, created, isUnheard }) =>
      (created > since || isUnheard) &&
      type === movement.type &&
      amount === movement.amount &&
      from === movement.from &&
      to === movement.to &&
      memo === movement.memo,
  );
}

interface Told {
  userId: string;
  kind: AssetKind;
  hash: string;
}

/** Notes whether the user's phone knows of the entry. */
export function setHeard(wallets: Wallets, { userId, kind, hash }: Told, wasHeard: boolean): void {
  const entry = wallets[userId]?.[kind]?.entries.findLast((one) => one.hash === hash);
  if (!entry) return;
  if (wasHeard) delete entry.isUnheard;
  else entry.isUnheard = true;
}

/** Notes after the answer whether the phone of the user who paid knows of the payment. */
export function noteHearing(
  { afterAnswer }: Pick<Call, 'afterAnswer'>,
  { from, hash }: Entry,
  kind: AssetKind,
): void {
  const told = { userId: from, kind, hash };
  afterAnswer(({ wallets }, wasHeard) => setHeard(wallets, told, wasHeard));
}
