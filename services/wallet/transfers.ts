import type { AssetKind } from '@/api/contract/records';
import { MEMO_LENGTH } from '@/config/generalConstants';
import { getMaxInfo } from '@/rules/transferLimits';
import { findAccount } from '../accounts/accounts';
import { checkPassword, type SignedIn, signedIn } from '../accounts/authentication';
import { classOf } from '../attendance/attendance';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { LedgerEntry, Wallets } from '../state';
import { fee } from './fees';
import { entriesSince, move, readPurse } from './ledger';
import { fromMillionths, toMillionths } from './millionths';
import { checkSKovaReceiver } from './receivers';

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

interface SenderFields {
  sender: string;
  token: string;
}

interface Payment extends SenderFields {
  senderPassword: string;
  receiver: string;
  amount: number;
  memo: string;
}

const senderOf = ({ state, body }: Pick<Call<SenderFields>, 'state' | 'body'>): SignedIn =>
  signedIn({ state, body: { userId: body.sender, token: body.token } });

/** Makes the transfer, and gives its entry in the books. */
export function transfer(
  call: Pick<Call<Payment>, 'state' | 'body' | 'now' | 'rateLimit'>,
  kind: AssetKind,
): LedgerEntry {
  const { state, body, now, rateLimit } = call;
  const { accounts, wallets } = state;
  const account = senderOf(call);
  const { user } = account;
  checkPassword({ state, now, rateLimit }, user.userId, body.senderPassword);

  const receiver = findAccount(accounts, body.receiver);
  if (!receiver) throw new Refusal(404, 'No account has this ID.');
  if (receiver.user.userId === user.userId) throw new Refusal(400, 'This is your own ID.');
  if (body.memo.length > MEMO_LENGTH) {
    throw new Refusal(400, `A memo has ${MEMO_LENGTH} characters at most.`);
  }

  if (kind === 'sKova') {
    checkSKovaReceiver(receiver);
    // The score may have run out since somebody last asked for the class.
    const { index } = classOf(account, { state, now });
    const { maxTransfer } = getMaxInfo(sentThisYear(wallets, user.userId, kind, now), index);
    if (body.amount > maxTransfer) throw new Refusal(403, 'This is above your limit for the year.');
  }
  const made = move(wallets, {
    type: 'transfer',
    kind,
    amount: toMillionths(body.amount),
    from: user.userId,
    to: receiver.user.userId,
    memo: body.memo,
    at: now,
  });
  move(wallets, fee(kind, user.userId, 'Transfer', now));
  return made;
}
