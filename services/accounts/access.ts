import type { SessionFields } from '@/api/contract/session';
import { CLOCK_TOLERANCE } from '@/config/serviceSettings';
import { oneTimeValue } from '@/rules/oneTimeValue';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import { type Account, accountId, findAccount, type Session } from './accounts';
import { publicKeyOf } from './keys';
import { isPassword, NO_PASSWORD } from './passwords';

export type SignedIn = Account & { session: Session };

export const isSessionOf = (account: Account | undefined, token: string): account is SignedIn =>
  account?.session !== undefined && account.session.token === token;

/** 401 tells the app that the session is over, and nothing else may. */
export function signedIn({ books, body }: Pick<Call<SessionFields>, 'books' | 'body'>): SignedIn {
  const account = findAccount(books.accounts, body.userId);
  if (!isSessionOf(account, body.token) || account.mustComplete) {
    throw new Refusal(401, 'Your session has ended. Please sign in again.');
  }
  return account;
}

/** An ID without an account fails like any other, so that nobody learns which IDs have one. */
export function checkPassword(
  { books, tries }: Pick<Call, 'books' | 'tries'>,
  userId: string,
  password: string,
  message = 'incorest_pass',
): Account {
  // Each use counts its own, so that strangers at the sign-in hold up nobody who is signed in.
  const what = `${message} for ${accountId(userId)}`;
  tries.allow(what);
  const account = findAccount(books.accounts, userId);
  if (isPassword(password, account?.passwordHash ?? NO_PASSWORD) && account) return account;
  tries.failed(what);
  throw new Refusal(403, message);
}

export function checkPrivateKey(
  { books }: Pick<Call, 'books'>,
  userId: string,
  privateKey: string,
): Account {
  const account = findAccount(books.accounts, userId);
  if (account && publicKeyOf(privateKey) === account.user.publicKey) return account;
  throw new Refusal(403, 'Invalid_Private_Key');
}

/** The phone's day may have begun a little earlier or later than the services' own. */
export function checkOneTimeValue(
  { now }: Pick<Call, 'now'>,
  userId: string,
  otpKey: string,
): void {
  const valid = [now, now - CLOCK_TOLERANCE, now + CLOCK_TOLERANCE].some(
    (time) => oneTimeValue(userId, time) === otpKey,
  );
  if (!valid) throw new Refusal(403, 'The one-time value is wrong. Please try again.');
}
