import { CODE_PASSWORD_NEEDED, EMAIL_CODE_TYPE, signInRoutes } from '@/api/contract/signInRoutes';
import { checkPassword, signedIn } from '../accounts/authentication';
import { checkCode, isSameAddress } from '../accounts/codes';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';
import { mailCode } from './codeMails';

/** Mail servers take no longer ones, and the check of a very long text would hold up all users. */
const MAX_EMAIL_LENGTH = 254;

/** For so long after typing the password, the user needn’t type it again. */
const PASSWORD_COUNTS_MS = 600_000;

const isAddress = (text: string) => text.length <= MAX_EMAIL_LENGTH && /^\S+@\S+\.\S+$/.test(text);

const sendEmailCode = on(signInRoutes.sendEmailCode, (call) => {
  const { type, userId, password } = call.body;
  const email = call.body.email.trim();
  const account = signedIn(call);
  if (type !== EMAIL_CODE_TYPE) throw new Refusal(400, 'No such code is mailed.');
  // Codes for a new password go to this address. Whoever holds the user's phone must not be able to set or change it.
  if (account.user.email) throw new Refusal(409, 'Updated_mail');
  if (!isAddress(email)) throw new Refusal(400, 'invalidMail');
  if (call.now - (account.session.passwordTyped ?? 0) > PASSWORD_COUNTS_MS) {
    if (!password) throw new Refusal(403, 'stPincodeEnterTT', { code: CODE_PASSWORD_NEEDED });
    checkPassword(call, userId, password);
    account.session.passwordTyped = call.now;
  }
  mailCode(call, account, 'email', email);
  return { success: true };
});

/** Idempotent: a phone that missed the answer sends the code again, and sets the same address. */
const verifyEmailCode = on(signInRoutes.verifyEmailCode, (call) => {
  signedIn(call);
  const { account, code } = checkCode(call, 'email', call.body.email);
  // Checked after the code, so that only the owner of an address learns that it has an account.
  const isTaken = Object.values(call.state.accounts).some(
    ({ user }) => user.userId !== account.user.userId && isSameAddress(user.email ?? '', code.to),
  );
  if (isTaken) throw new Refusal(409, 'email_taken');
  account.user.email = code.to;
  return { success: true, result: 1 };
});

export const emails = [sendEmailCode, verifyEmailCode];
