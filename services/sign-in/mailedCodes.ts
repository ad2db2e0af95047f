import { randomInt } from 'node:crypto';
import { APP_NAMES, CODE_LIFE_MS } from '@/api/contract/signInRoutes';
import { type Account, type CodePurpose, findAccount } from '../accounts/accounts';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';

const CODE_LENGTH = 6;
const WRONG_ALLOWED = 3;

/** Addresses are the same in capitals and small letters, and blanks around them are none of them. */
export const isSameAddress = (one: string, other: string): boolean =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

const guessesOf = ({ user }: Account, purpose: CodePurpose) => `${purpose} code of ${user.userId}`;

/** Takes the place of the code that was mailed before for the same purpose. */
export function mailCode(
  call: Pick<Call<{ app: string }>, 'body' | 'now' | 'send' | 'tries'>,
  account: Account,
  purpose: CodePurpose,
  email: string,
): void {
  // A code that has arrived can always be typed; whoever only guesses gets no new ones.
  call.tries.allow(guessesOf(account, purpose));
  const text = String(randomInt(10 ** CODE_LENGTH)).padStart(CODE_LENGTH, '0');
  account.codes = {
    ...account.codes,
    [purpose]: { text, email, sent: call.now, wrong: 0 },
  };

  const app = call.body.app === APP_NAMES.base ? 'Quandrel' : 'Velmora';
  const use = purpose === 'email' ? 'confirm this e-mail address' : 'set a new password';
  call.send({
    kind: 'mail',
    to: email,
    subject: `Your ${app} code`,
    text: `Type ${text} in the app to ${use}. The code works for ten minutes. If you did not ask for it, you can ignore this mail.`,
  });
}

interface TypedCode {
  userId: string;
  email: string;
  otp: string;
}

/**
 * Uses up the right code and gives its account. A refusal is to be returned, not thrown, so that
 * the wrong try counts.
 */
export function takeCode(
  { body, books, now, tries }: Pick<Call<TypedCode>, 'body' | 'books' | 'now' | 'tries'>,
  purpose: CodePurpose,
): Account | Refusal {
  const account = findAccount(books.accounts, body.userId);
  const code = account?.codes?.[purpose];
  if (
    !account ||
    !code ||
    code.wrong === WRONG_ALLOWED ||
    now >= code.sent + CODE_LIFE_MS ||
    !isSameAddress(code.email, body.email)
  ) {
    return new Refusal(403, 'registers_time_out');
  }
  if (code.text !== body.otp) {
    code.wrong += 1;
    tries.failed(guessesOf(account, purpose));
    return new Refusal(403, 'registers_code_not_match');
  }
  delete account.codes?.[purpose];
  return account;
}
