import type { PhoneUser } from './contract/phoneRoutes';
import { phoneSignIn } from './phoneSignIn';

/** Proves by a code in a text message that a phone number is the user's. Nothing here rejects. */

interface SmsAuthFailure {
  success: false;
  error: { message: string; code: string };
  /** What went wrong with the request, if it failed. */
  throwErr?: unknown;
}

export type SendCodeResult = { success: true; verificationId: string } | SmsAuthFailure;
export type ConfirmCodeResult = { success: true; signInData: { user: PhoneUser } } | SmsAuthFailure;

const failed = (code: string, message: string, throwErr?: unknown): SmsAuthFailure => ({
  success: false,
  error: { message, code },
  ...(throwErr !== undefined && { throwErr }),
});

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Sends a new code, also if one was sent a moment ago. */
export async function sendCode(phone: string): Promise<SendCodeResult> {
  try {
    const verificationId = await phoneSignIn.verifyNumber(phone);
    if (verificationId) return { success: true, verificationId };
    return failed('no-verification', 'The code could not be sent.');
  } catch (error) {
    return failed('send-failed', messageOf(error), error);
  }
}

export async function confirmCode(
  verificationId: string,
  code: string,
  phone: string,
): Promise<ConfirmCodeResult> {
  try {
    const signInData = await phoneSignIn.signIn(verificationId, code);
    if (!signInData.user) return failed('no-user', 'The code could not be checked.');
    if (signInData.user.phoneNumber !== phone) {
      return failed('other-number', 'This code belongs to another phone number.');
    }
    return { success: true, signInData };
  } catch (error) {
    return failed('wrong-code', 'The code could not be confirmed.', error);
  }
}

/** Proves to our own service which number was confirmed. Undefined before that. */
export const getIdToken = async (): Promise<string | undefined> => phoneSignIn.currentToken();
