/*
 * Handles forgotten and changed passwords. Whoever knows an account's ID and e-mail address can
 * have a code mailed and set a new password with it; a signed-in user changes theirs with the old
 * one. A reset takes two calls: the first leaves a code under the purpose `password`, and the
 * second uses it up.
 */
import { signInRoutes } from '@/api/contract/signInRoutes';
import { checkPassword, signedIn } from '../accounts/access';
import { findAccount } from '../accounts/accounts';
import { checkNewPassword } from '../accounts/newAccount';
import { hashPassword } from '../accounts/passwords';
import { Refusal } from '../server/refusal';
import { type Call, on } from '../server/service';
import { isSameAddress, mailCode, takeCode } from './mailedCodes';

/** The account and its address, if the one given is the right one. */
function known({ body, books }: Pick<Call<{ userId: string; email: string }>, 'body' | 'books'>) {
  const account = findAccount(books.accounts, body.userId);
  const email = account?.user.email;
  // An unknown ID, an account without an address and a wrong address all give undefined, so
  // callers can't tell them apart.
  return email && isSameAddress(email, body.email) ? { account, email } : undefined;
}

const checkEmail = on(signInRoutes.checkEmail, (call) => ({
  success: true,
  matches: known(call) !== undefined,
}));

const requestResetCode = on(signInRoutes.requestResetCode, (call) => {
  const found = known(call);
  if (!found) throw new Refusal(403, 'wrong_userId_userEmail');
  mailCode(call, found.account, 'password', found.email);
  return { success: true, email: found.email };
});

const resetPassword = on(signInRoutes.resetPassword, (call) => {
  // First, so that an unfit password doesn't use up the code.
  checkNewPassword(call.body.pass);
  const account = takeCode(call, 'password');
  // Returned so that the wrong try counted in `takeCode` is kept; a throw would lose it.
  if (account instanceof Refusal) return account;
  account.passwordHash = hashPassword(call.body.pass);
  return { success: true, result: 1 };
});

const changePassword = on(signInRoutes.changePassword, (call) => {
  const { userId, pass, oldPass } = call.body;
  signedIn(call);
  checkNewPassword(pass);
  const account = checkPassword(call, userId, oldPass, 'wrong_old_pass');
  account.passwordHash = hashPassword(pass);
  return { success: true };
});

export const newPasswords = [checkEmail, requestResetCode, resetPassword, changePassword];
