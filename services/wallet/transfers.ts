import type { AssetKind } from '@/api/contract/records';
import { FEES } from '@/config/generalConstants';
import { getMaxInfo } from '@/rules/transferLimits';
import { checkPassword, signedIn } from '../accounts/access';
import { findAccount } from '../accounts/accounts';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import {
  type Entry,
  entriesSince,
  HOUSE,
  type Movement,
  move,
  readPurse,
  type Wallets,
} from './ledger';
import { fromMillionths, toMillionths } from './millionths';

/** Nobody means the same payment twice within so short a time. */
const REPEAT_MS = 2_000;

/**
 * The movement's earlier twin. A request carries no number of its own, so one that comes again, after
 * a second tap or a lost answer, is known by its content and by what the phone had not seen.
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

export const fee = (kind: AssetKind, from: string, memo: string, at: number): Movement => ({
  type: 'fee',
  kind,
  amount: toMillionths(FEES),
  from,
  to: HOUSE,
  memo,
  at,
});

/** What the user has sent since the year began, in UTC. */
export function sentThisYear(
  wallets: Wallets,
  userId: string,
  kind: AssetKind,
  now: number,
): number {
  const newYear = Date.UTC(new Date(now).getUTCFullYear(), 0);
  const sent = entriesSince(readPurse(wallets, userId, kind), newYear - 1)
    .filter(({ type, from }) => type === 'transfer' && from === userId)
    .reduce((sum, { amount }) => sum + amount, 0);
  return fromMillionths(sent);
}

interface Payment {
  sender: string;
  token: string;
  senderPassword: string;
  receiver: string;
  amount: number;
  memo: string;
  /** The newest entry that the phone holds, if it says so. */
  timestamp?: number;
}

/** Gives the entry and, when the same request has come before, the entry that was made then. */
export function transfer(
  { books, body, now, tries }: Pick<Call<Payment>, 'books' | 'body' | 'now' | 'tries'>,
  kind: AssetKind,
): Entry {
  const { accounts, wallets } = books;
  const { user, session } = signedIn({ books, body: { userId: body.sender, token: body.token } });
  checkPassword({ books, tries }, user.userId, body.senderPassword);
  const receiver = findAccount(accounts, body.receiver);
  if (!receiver) throw new Refusal(404, 'No account has this ID.');
  if (receiver.user.userId === user.userId) throw new Refusal(400, 'This is your own ID.');

  const payment: Movement = {
    type: 'transfer',
    kind,
    amount: toMillionths(body.amount),
    from: user.userId,
    to: receiver.user.userId,
    memo: body.memo,
    at: now,
  };
  // What the phone had not seen in an earlier session says nothing about this request.
  const seenUntil = body.timestamp ? Math.max(body.timestamp, session.started) : now;
  const twin = madeBefore(wallets, payment, seenUntil);
  if (twin) return twin;

  if (kind === 'sKova') {
    const { maxTransfer } = getMaxInfo(sentThisYear(wallets, user.userId, kind, now), user.class);
    if (body.amount > maxTransfer) throw new Refusal(403, 'This is above your limit for the year.');
  }
  const made = move(wallets, payment);
  move(wallets, fee(kind, user.userId, 'Transfer', now));
  return made;
}
