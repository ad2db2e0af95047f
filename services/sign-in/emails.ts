import { EMAIL_CODE_TYPE, signInRoutes } from '@/api/contract/signInRoutes';
import { signedIn } from '../accounts/access';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';
import { isSameAddress, mailCode, takeCode } from './mailedCodes';

const sendEmailCode = on(signInRoutes.sendEmailCode, (call) => {
  const { email, type } = call.body;
  const account = signedIn(call);
  if (type !== EMAIL_CODE_TYPE) throw new Refusal(400, 'No such code is mailed.');
  // It can set a new password, so a session alone must not replace it.
  if (account.user.email) throw new Refusal(409, 'Updated_mail');
  if (!/^\S+@\S+\.\S+$/.test(email.trim())) throw new Refusal(400, 'invalidMail');
  mailCode(call, account, 'email', email.trim());
  return { success: true };
});

const verifyEmailCode = on(signInRoutes.verifyEmailCode, (call) => {
  const { email } = call.body;
  signedIn(call);
  const account = takeCode(call, 'email');
  if (account instanceof Refusal) return account;
  // Told only now, to the owner of the address.
  const isTaken = Object.values(call.books.accounts).some(({ user }) =>
    isSameAddress(user.email ?? '', email),
  );
  if (isTaken) return new Refusal(409, 'email_taken');
  account.user.email = email.trim();
  return { success: true, result: 1 };
});

export const emails = [sendEmailCode, verifyEmailCode];
