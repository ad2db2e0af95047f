import {
  CODE_PROFILE_INCOMPLETE,
  type ProfileIncomplete,
  signInRoutes,
} from '@/api/contract/signInRoutes';
import { startSession, userRecord } from '../accounts/accounts';
import { checkPrivateKey, checkSignIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { on } from '../server/service';

/** A user has one session: signing in on another phone ends the one before. */
export const signIn = on(signInRoutes.signIn, (call) => {
  const { userId, pass = '', privateKey } = call.body;
  const account =
    privateKey && !pass
      ? checkPrivateKey(call, userId, privateKey)
      : checkSignIn(call, userId, pass);
  const session = startSession(account, pass ? call.now : undefined);
  const { token, isNonKycUser, phoneAuth, verified, ...user } = userRecord(account, session);

  if (account.mustComplete) {
    const { email, nationality = '' } = user;
    const known: ProfileIncomplete = { token, email: email ?? '', nationality };
    // Returned, not thrown, to keep the new session: completing the profile needs its token.
    return new Refusal(403, 'update_info_another', { code: CODE_PROFILE_INCOMPLETE, ...known });
  }
  return {
    success: true,
    user,
    token,
    isNonKycUser,
    phoneAuth,
    verified,
    widgetCount: 0,
  };
});
