import { MAIN_API_URL } from '@/config/appConfig';
import { ask } from './ask';
import type { BodyOf } from './contract/route';
import { APP_NAMES, signInRoutes } from './contract/signInRoutes';

type CodeRequest = Omit<BodyOf<typeof signInRoutes.sendEmailCode>, 'app'> & { app?: string };

/** Asks for a code to be mailed to the user's new address. The mail names the `app`. */
export function sendEmailCode({
  userId,
  token,
  email,
  type,
  app = APP_NAMES.velmora,
  password,
}: CodeRequest) {
  console.log('[e-mail code]', { userId, email, type, app });
  const body = { userId, token, email, type, app, password };
  return ask(MAIN_API_URL, signInRoutes.sendEmailCode, body);
}

export const verifyEmailCode = (userId: string, token: string, email: string, otp: string) =>
  ask(MAIN_API_URL, signInRoutes.verifyEmailCode, { userId, token, otp, email });
