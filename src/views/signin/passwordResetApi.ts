import { signInRoutes } from '@/api/contract/signInRoutes';
import { post } from '@/api/http';
import { MAIN_API_URL } from '@/config/appConfig';

/** Whether the address belongs to the ID. */
export const checkEmail = (userId: string, email: string) =>
  post(MAIN_API_URL, signInRoutes.checkEmail, { userId, email });

/** Has a code mailed; `app` is the one that the mail names. */
export function requestResetCode(userId: string, app: string, email: string) {
  const body = { userId, app, email };
  console.log('[reset code]', body);
  return post(MAIN_API_URL, signInRoutes.requestResetCode, body);
}

export const resetPassword = (userId: string, email: string, otp: string, pass: string) =>
  post(MAIN_API_URL, signInRoutes.resetPassword, { userId, email, otp, pass });
