import { EMAIL_CODE_TYPE, signInRoutes } from '@/api/contract/signInRoutes';
import { signedIn } from '../accounts/authentication';
import { checkCode, isSameAddress } from '../accounts/codes';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';
import { mailCode } from './codeMails';

/** Mail servers take no longer ones, and the check of a very long text would hold up all users. */
const MAX_EMAIL_LENGTH = 254;

const isAddress = (text: string) => text.length <= MAX_EMAIL_LENGTH && /^\S+@\S+\.\S+$/.test(text);

const sendEmailCode = on(signInRoutes.sendEmailCode, (call) => {
  const { type } = call.body;
  const email = call.body.email.trim();
  const account = signedIn(call);
  if (type !== EMAIL_CODE_TYPE) throw new Refusal(400, 'No such code is mailed.');
  // Codes for a new password go to this address, so a session alone must not be able to change it.
  if (account.user.email) throw new Refusal(409, 'Updated_mail');
  if (!isAddress(email)) throw new Refusal(400, 'invalidMail');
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
