import type { SessionFields } from '@/api/contract/session';
import { CODE_KEYS_LOCKED } from '@/api/contract/signInRoutes';
import { CLOCK_TOLERANCE } from '@/config/serviceSettings';
import { areKeysLocked } from '@/rules/lockedKeys';
import { oneTimeValue } from '@/rules/oneTimeValue';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { Account, Session } from '../state';
import { accountId, findAccount } from './accounts';
import { publicKeyOf } from './keys';
import { isPassword, NO_PASSWORD } from './passwords';

export type SignedIn = Account & { session: Session };

export const isSessionOf = (account: Account | undefined, token: string): account is SignedIn =>
  account?.session !== undefined && account.session.token === token;

/**
 * Only an ended session may be answered with 401, because the app then signs the user out. The game reads the status
 * in the body, also when it asks for the outcome of an order.
 */
export const sessionEnded = () =>
  new Refusal(401, 'Your session has ended. Please sign in again.', { status: 401 });

export function signedIn({ state, body }: Pick<Call<SessionFields>, 'state' | 'body'>): SignedIn {
  const account = findAccount(state.accounts, body.userId);
  if (!isSessionOf(account, body.token) || account.mustComplete) throw sessionEnded();
  return account;
}

const PASSWORDS_PER_MINUTE = 5;
const MINUTE_MS = 60_000;

/** What the app shows after a wrong ID or password at the sign-in. */
const WRONG_SIGN_IN = 'incorect_login_infor';

// Each use has a limit of its own, so that failed sign-ins never hold up a payment.
const limitKey = (userId: string, message: string) => `${message} for ${accountId(userId)}`;

/** Refuses an unknown ID like a wrong password, so that nobody learns which IDs exist. */
export function checkPassword(
  { state, now, rateLimit }: Pick<Call, 'state' | 'now' | 'rateLimit'>,
  userId: string,
  password: string,
  message = 'incorest_pass',
): Account {
  const key = limitKey(userId, message);
  if (rateLimit.countSince(key, now - MINUTE_MS) >= PASSWORDS_PER_MINUTE) {
    throw new Refusal(429, 'tryAfter1Minutes');
  }
  const account = findAccount(state.accounts, userId);
  if (isPassword(password, account?.passwordHash ?? NO_PASSWORD) && account) return account;
  rateLimit.record(key);
  throw new Refusal(403, message);
}

export const checkSignIn = (
  call: Pick<Call, 'state' | 'now' | 'rateLimit'>,
  userId: string,
  password: string,
): Account => checkPassword(call, userId, password, WRONG_SIGN_IN);

/** Lets a user who has proven themselves in another way sign in without waiting. */
export const forgetFailedSignIns = ({ rateLimit }: Pick<Call, 'rateLimit'>, userId: string): void =>
  rateLimit.reset(limitKey(userId, WRONG_SIGN_IN));

export function checkPrivateKey(
  { state }: Pick<Call, 'state'>,
  userId: string,
  privateKey: string,
): Account {
  const account = findAccount(state.accounts, userId);
  if (!account || publicKeyOf(privateKey) !== account.user.publicKey) {
    throw new Refusal(403, 'Invalid_Private_Key');
  }
  if (areKeysLocked(account.user)) {
    const message = 'The password was reset. Please sign in with it.';
    throw new Refusal(403, message, { code: CODE_KEYS_LOCKED });
  }
  return account;
}

/** The value changes at midnight, which the phone's clock may reach a little earlier or later. */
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
