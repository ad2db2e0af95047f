import { type Entry, entriesSince, type Movement, readPurse, type Wallets } from './ledger';

/** The same payment within this time is a double tap. */
const REPEAT_MS = 2_000;

/**
 * Finds the entry that the same request has made before. Requests have no number of their own: one
 * counts as a repetition if all its values are the same and the phone doesn't know the entry yet,
 * which is so for entries after `seenUntil`.
 */
export const madeBefore = (
  wallets: Wallets,
  movement: Movement,
  seenUntil = movement.at,
): Entry | undefined => {
  const since = Math.min(seenUntil, movement.at - REPEAT_MS);
  return entriesSince(readPurse(wallets, movement.from, movement.kind), since).find(
    ({ type, amount, from, to, memo }) =>
      type === movement.type &&
      amount === movement.amount &&
      from === movement.from &&
      to === movement.to &&
      memo === movement.memo,
  );
};
