import type { SessionFields } from '@/api/contract/session';
import { oneTimeValue } from '@/helpers/oneTimeValue';
import { Refusal } from '../frame/refusal';
import type { Call } from '../frame/service';
import { type Account, findAccount, type Session } from './accounts';
import { isPassword } from './passwords';

/** How far the phone's clock may be off before the app refuses to start. */
const CLOCK_TOLERANCE_MS = 300_000;

export type SignedIn = Account & { session: Session };

const isSignedIn = (account: Account | undefined, token: string): account is SignedIn =>
  account?.session !== undefined && account.session.token === token;

/** 401 tells the app that the session is over, and nothing else may. */
export function signedIn({ books, body }: Pick<Call<SessionFields>, 'books' | 'body'>): SignedIn {
  const account = findAccount(books.accounts, body.userId);
  if (!isSignedIn(account, body.token)) {
    throw new Refusal(401, 'Your session has ended. Please sign in again.');
  }
  return account;
}

export function checkPassword({ passwordHash }: Account, password: string): void {
  if (!isPassword(password, passwordHash)) throw new Refusal(403, 'The password is wrong.');
}

/** The phone's day may have begun a little earlier or later than the services' own. */
export function checkOneTimeValue(
  { now }: Pick<Call, 'now'>,
  userId: string,
  otpKey: string,
): void {
  const valid = [now, now - CLOCK_TOLERANCE_MS, now + CLOCK_TOLERANCE_MS].some(
    (time) => oneTimeValue(userId, time) === otpKey,
  );
  if (!valid) throw new Refusal(403, 'The one-time value is wrong. Please try again.');
}
