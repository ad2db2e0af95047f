import { randomInt } from 'node:crypto';
import { CODE_LIFE_MS } from '@/api/contract/signInRoutes';
import { DAY_MS } from '@/rules/dates';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { Account, CodePurpose, MailedCode, SentCode } from '../state';
import { findAccount } from './accounts';

const CODE_LENGTH = 6;
const WRONG_PER_CODE = 3;
/** From all network addresses together, since an attacker can have many. */
const WRONG_PER_CODE_IN_ALL = 20;
/** Limits guessing by somebody who asks for one new code after the other. */
const WRONG_PER_DAY = 9;

/** From one network address. Text messages cost money, and nobody wants to get many of either kind. */
const CODES_PER_DAY = 10;
/** From all together. One alone can't use them up, or a stranger could keep the owner without a code. */
const CODES_PER_DAY_IN_ALL = 20;

export function checkCodesToday(sent: number, most = CODES_PER_DAY_IN_ALL): void {
  if (sent < most) return;
  throw new Refusal(429, 'Too many codes for one day. Please try again tomorrow.');
}

/** Counts a code for each key, such as its address and its account, unless one of them has had too many today. */
export function countCode({ now, rateLimit }: Pick<Call, 'now' | 'rateLimit'>, keys: string[]) {
  const today = now - DAY_MS;
  for (const key of keys) {
    checkCodesToday(rateLimit.countSince(key, today), CODES_PER_DAY);
    checkCodesToday(rateLimit.totalSince(key, today));
  }
  for (const key of keys) rateLimit.record(key);
}

/** Addresses are the same in capitals and small letters, and with blanks around them. */
export const plainAddress = (address: string): string => address.trim().toLowerCase();

export const isSameAddress = (one: string, other: string): boolean =>
  plainAddress(one) === plainAddress(other);

const limitKey = ({ user }: Account, purpose: CodePurpose) => `${purpose} code of ${user.userId}`;

function checkRateLimit({ now, rateLimit }: Pick<Call, 'now' | 'rateLimit'>, key: string): void {
  if (rateLimit.countSince(key, now - DAY_MS) >= WRONG_PER_DAY) {
    throw new Refusal(429, 'Too many wrong codes for one day. Please try again tomorrow.');
  }
}

export const lastSent = ({ sent, resent = sent }: SentCode): number => resent;

export const isValid = (code: SentCode, now: number): boolean =>
  now < lastSent(code) + CODE_LIFE_MS;

const triesLeftFor = ({ rateLimit }: Pick<Call, 'rateLimit'>, key: string, { sent }: SentCode) =>
  Math.min(
    WRONG_PER_CODE - rateLimit.countSince(key, sent),
    WRONG_PER_CODE_IN_ALL - rateLimit.totalSince(key, sent),
  );

/** Refuses a wrong code. After too many of them the code has expired. */
export function matchCode(
  call: Pick<Call, 'now' | 'rateLimit'>,
  key: string,
  code: SentCode,
  typed: string,
): void {
  checkRateLimit(call, key);
  const triesLeft = triesLeftFor(call, key, code);
  if (triesLeft > 0 && code.text === typed) return;
  if (triesLeft > 0) call.rateLimit.record(key);
  throw triesLeft > 1 ? new Refusal(403, 'registers_code_not_match') : codeExpired();
}

/**
 * Sends the last code again as long as it can be typed, so that it doesn't matter from which message the user
 * takes it. The wrong codes typed so far still count. Otherwise there is a new one.
 */
export function nextCode(
  call: Pick<Call, 'now' | 'rateLimit'>,
  key: string,
  last: SentCode | undefined,
): SentCode {
  const { now } = call;
  if (last && isValid(last, now) && triesLeftFor(call, key, last) > 0) {
    return { text: last.text, sent: last.sent, resent: now };
  }
  const text = String(randomInt(10 ** CODE_LENGTH)).padStart(CODE_LENGTH, '0');
  return { text, sent: now };
}

/** Makes a code for the account. One that went to another address for the same purpose stops working. */
export function makeCode(
  call: Pick<Call, 'now' | 'rateLimit'>,
  account: Account,
  purpose: CodePurpose,
  to: string,
): MailedCode {
  const key = limitKey(account, purpose);
  checkRateLimit(call, key);
  const last = account.codes?.[purpose];
  const isOpen = last && !last.used && isSameAddress(last.to, to);
  const code: MailedCode = { ...nextCode(call, key, isOpen ? last : undefined), to };
  account.codes = { ...account.codes, [purpose]: code };
  return code;
}

export const codeExpired = () => new Refusal(403, 'registers_time_out');

/** The account and its code, if the user typed the right one. The code isn't used up by this. */
export function checkCode(
  call: Pick<Call<{ userId: string; otp: string }>, 'body' | 'state' | 'now' | 'rateLimit'>,
  purpose: CodePurpose,
  to: string,
): { account: Account; code: MailedCode } {
  const { body, state, now } = call;
  const account = findAccount(state.accounts, body.userId);
  const code = account?.codes?.[purpose];
  if (!account || !code || !isValid(code, now) || !isSameAddress(code.to, to)) {
    throw codeExpired();
  }

  matchCode(call, limitKey(account, purpose), code, body.otp);
  return { account, code };
}
