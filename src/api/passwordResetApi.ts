import { MAIN_API_URL } from '@/config/appConfig';
import { ask } from './ask';
import { signInRoutes } from './contract/signInRoutes';

/** The answer's `matches` tells whether the address belongs to the ID. */
export const checkEmail = (userId: string, email: string) =>
  ask(MAIN_API_URL, signInRoutes.checkEmail, { userId, email });

/** Asks for a code to be mailed. The mail names the `app`. */
export function requestResetCode(userId: string, app: string, email: string) {
  const body = { userId, app, email };
  console.log('[reset code]', body);
  return ask(MAIN_API_URL, signInRoutes.requestResetCode, body);
}

export const resetPassword = (userId: string, email: string, otp: string, pass: string) =>
  ask(MAIN_API_URL, signInRoutes.resetPassword, { userId, email, otp, pass });

/** For a signed-in user. An account without a password sends an empty `oldPass`. */
export const changePassword = (userId: string, token: string, pass: string, oldPass: string) =>
  ask(MAIN_API_URL, signInRoutes.changePassword, { userId, token, pass, oldPass });
