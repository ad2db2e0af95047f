/*
 * Sends the two requests of the e-mail steps as posts to the main API: one has a code mailed, the
 * other checks the code that the user typed.
 */
import type { BodyOf } from '@/api/contract/route';
import { APP_NAMES, signInRoutes } from '@/api/contract/signInRoutes';
import { post } from '@/api/http';
import { MAIN_API_URL } from '@/config/appConfig';

type CodeRequest = Omit<BodyOf<typeof signInRoutes.sendEmailCode>, 'app'> & { app?: string };

export function sendEmailCode({
  userId,
  token,
  email,
  type,
  app = APP_NAMES.velmora,
}: CodeRequest) {
  // The token goes to the service but is left out of the log.
  console.log('[e-mail code]', { userId, email, type, app });
  return post(MAIN_API_URL, signInRoutes.sendEmailCode, { userId, token, email, type, app });
}

export const verifyEmailCode = (userId: string, token: string, email: string, otp: string) =>
  post(MAIN_API_URL, signInRoutes.verifyEmailCode, { userId, token, otp, email });
