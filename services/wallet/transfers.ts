import type { AssetKind } from '@/api/contract/records';
import { MEMO_LENGTH } from '@/config/generalConstants';
import { getMaxInfo } from '@/rules/transferLimits';
import { findAccount } from '../accounts/accounts';
import { checkPassword, signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { LedgerEntry, Wallets } from '../state';
import { fee } from './fees';
import { findDuplicate, noteDelivery } from './idempotency';
import { entriesSince, type Movement, move, readPurse } from './ledger';
import { fromMillionths, toMillionths } from './millionths';

/** What the user has sent in this year, which begins at midnight UTC. */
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
  /** When the newest entry on the phone was made. Not every kind of asset sends it. */
  timestamp?: number;
}

/** Makes the transfer. A duplicate request pays once, and gets the same entry. */
export function transfer(
  call: Pick<Call<Payment>, 'afterAnswer' | 'state' | 'body' | 'now' | 'rateLimit'>,
  kind: AssetKind,
): LedgerEntry {
  const { state, body, now, rateLimit } = call;
  const { accounts, wallets } = state;
  const { user, session } = signedIn({ state, body: { userId: body.sender, token: body.token } });
  checkPassword({ state, now, rateLimit }, user.userId, body.senderPassword);
  const receiver = findAccount(accounts, body.receiver);
  if (!receiver) throw new Refusal(404, 'No account has this ID.');
  if (receiver.user.userId === user.userId) throw new Refusal(400, 'This is your own ID.');
  if (body.memo.length > MEMO_LENGTH) {
    throw new Refusal(400, `A memo has ${MEMO_LENGTH} characters at most.`);
  }

  const payment: Movement = {
    type: 'transfer',
    kind,
    amount: toMillionths(body.amount),
    from: user.userId,
    to: receiver.user.userId,
    memo: body.memo,
    at: now,
  };
  const duplicate = findDuplicate(wallets, payment, session, body.timestamp || now);
  if (duplicate) {
    noteDelivery(call, duplicate, kind);
    return duplicate;
  }

  if (kind === 'sKova') {
    const { maxTransfer } = getMaxInfo(sentThisYear(wallets, user.userId, kind, now), user.class);
    if (body.amount > maxTransfer) throw new Refusal(403, 'This is above your limit for the year.');
  }
  const made = move(wallets, payment);
  move(wallets, fee(kind, user.userId, 'Transfer', now));
  noteDelivery(call, made, kind);
  return made;
}
