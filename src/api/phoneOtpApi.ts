import { MAIN_API_URL } from '@/config/appConfig';
import { derivePairKey } from '@/helpers/keys/hashHelpers';
import { logFailure } from '@/helpers/logFailure';
import { serviceNow } from '@/helpers/time/serviceClock';
import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';
import { ask } from './ask';
import { phoneRoutes } from './contract/phoneRoutes';
import type { Done } from './contract/route';
import { answerOf, refusalOf } from './failures';

/** Encrypts a body for this service. `ask` does so by itself. */
export { gameEnvelope as buildPhoneEnvelope } from './game/gameEnvelope';

/** What to tell the user. A service that is out of order has no words that are meant for users. */
export function phoneErrorText(error: unknown): string {
  const { status = 0 } = answerOf(error) ?? {};
  return (status <= 400 && refusalOf(error)) || generalErrorText(i18n.t);
}

type Registered = Done | { success: false; message: string; error: unknown };

async function proofOf(userId: string, token: string, phone: string) {
  const key = serviceNow();
  const otpKey = await derivePairKey(userId, key);
  return { userId, token, otpKey, key, phone: Number(phone.replace('+', '')) };
}

/** Tells our service which number the user is about to confirm. Never rejects. */
export const submitPhoneNumber = (
  userId: string,
  token: string,
  phone: string,
  nCode: string,
): Promise<Registered> =>
  proofOf(userId, token, phone)
    .then((proof) => ask(MAIN_API_URL, phoneRoutes.register, { ...proof, nCode }))
    .catch((error) => ({ success: false, message: phoneErrorText(error), error }));

/** Hands over the proof that the number is the user's. Gives nothing when that fails, for any reason. */
export const submitPhoneIdToken = (
  userId: string,
  token: string,
  phone: string,
  nCode: string,
  idToken = '',
): Promise<Done | undefined> =>
  proofOf(userId, token, phone)
    .then((proof) => ask(MAIN_API_URL, phoneRoutes.confirm, { ...proof, idToken, nCode }))
    .catch((error) => {
      logFailure('confirming a phone number', error);
      return undefined;
    });
