import { signInRoutes } from '@/api/contract/signInRoutes';
import { findAccount } from '../accounts/accounts';
import { checkPassword, forgetFailedSignIns, signedIn } from '../accounts/authentication';
import { checkCode, codeExpired, isSameAddress } from '../accounts/codes';
import { checkNewPassword } from '../accounts/newAccount';
import { hashPassword, isPassword } from '../accounts/passwords';
import { Refusal } from '../server/refusal';
import { type Call, on } from '../server/service';
import { mailCode } from './codeMails';

/** The account, if the e-mail address belongs to it. */
function accountByEmail({
  body,
  state,
}: Pick<Call<{ userId: string; email: string }>, 'body' | 'state'>) {
  const account = findAccount(state.accounts, body.userId);
  const email = account?.user.email;
  return email && isSameAddress(email, body.email) ? { account, email } : undefined;
}

const checkEmail = on(signInRoutes.checkEmail, (call) => ({
  success: true,
  matches: accountByEmail(call) !== undefined,
}));

const requestResetCode = on(signInRoutes.requestResetCode, (call) => {
  const found = accountByEmail(call);
  if (!found) throw new Refusal(403, 'wrong_userId_userEmail');
  mailCode(call, found.account, 'password', found.email);
  return { success: true, email: found.email };
});

/**
 * Also shuts out whoever has found the user's phone: the session there ends, and its keys are locked. Idempotent:
 * a phone that missed the answer sends the same password again.
 */
const resetPassword = on(signInRoutes.resetPassword, (call) => {
  const { email, pass } = call.body;
  checkNewPassword(pass);
  const { account, code } = checkCode(call, 'password', email);
  if (!code.used) {
    account.passwordHash = hashPassword(pass);
    delete account.session;
    account.user.lockedKey = account.user.publicKey;
    code.used = true;
    forgetFailedSignIns(call, account.user.userId);
  } else if (!isPassword(pass, account.passwordHash)) {
    throw codeExpired();
  }
  return { success: true, result: 1 };
});

const changePassword = on(signInRoutes.changePassword, (call) => {
  const { userId, pass, oldPass } = call.body;
  const account = signedIn(call);
  checkNewPassword(pass);
  // A phone that missed the answer still sends the old password, when the new one is set already.
  const isSet = isPassword(pass, account.passwordHash);
  checkPassword(call, userId, isSet ? pass : oldPass, 'wrong_old_pass');
  if (!isSet) account.passwordHash = hashPassword(pass);
  account.session.passwordTyped = call.now;
  return { success: true };
});

export const passwordReset = [checkEmail, requestResetCode, resetPassword, changePassword];
