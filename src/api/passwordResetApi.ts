import { MAIN_API_URL } from '@/config/appConfig';
import { signInRoutes } from './contract/signInRoutes';
import { ask } from './http';

/** Whether the address belongs to the ID stands in the answer's `matches`. */
export const checkEmail = (userId: string, email: string) =>
  ask(MAIN_API_URL, signInRoutes.checkEmail, { userId, email });

/** Has a code mailed; `app` is the one that the mail names. */
export function requestResetCode(userId: string, app: string, email: string) {
  const body = { userId, app, email };
  console.log('[reset code]', body);
  return ask(MAIN_API_URL, signInRoutes.requestResetCode, body);
}

export const resetPassword = (userId: string, email: string, otp: string, pass: string) =>
  ask(MAIN_API_URL, signInRoutes.resetPassword, { userId, email, otp, pass });

/** For a signed-in user. The old password is empty for an account that has none. */
export const changePassword = (userId: string, token: string, pass: string, oldPass: string) =>
  ask(MAIN_API_URL, signInRoutes.changePassword, { userId, token, pass, oldPass });
