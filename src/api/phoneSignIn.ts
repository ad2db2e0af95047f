import { PHONE_SIGN_IN_URL } from '@/config/appConfig';
import { ask } from './ask';
import { type PhoneUser, phoneSignInRoutes } from './contract/phoneRoutes';

/**
 * The service that signs in by phone numbers: the local one, until the settings name another. Only
 * `smsCodeAuth` uses it, so that the client of another provider can take its place.
 */

/** Proves the number that was signed in last. */
let idToken: string | undefined;

export const phoneSignIn = {
  async verifyNumber(phone: string): Promise<string> {
    const { data } = await ask(PHONE_SIGN_IN_URL, phoneSignInRoutes.sendCode, { phone });
    return data.verificationId;
  },
  async signIn(verificationId: string, code: string): Promise<{ user: PhoneUser }> {
    const body = { verificationId, code };
    const { data } = await ask(PHONE_SIGN_IN_URL, phoneSignInRoutes.signIn, body);
    idToken = data.idToken;
    return { user: data.user };
  },
  currentToken: (): string | undefined => idToken,
};
