import { MAIN_API_URL } from '@/config/appConfig';
import { derivePairKey } from '@/helpers/hashHelpers';
import { ask } from './ask';
import { phoneRoutes } from './contract/phoneRoutes';
import type { Done } from './contract/route';

/** Encrypts a body for this service. `ask` does so by itself. */
export { gameEnvelope as buildPhoneEnvelope } from './game/gameEnvelope';

/** `error` is for `showRequestError`. */
type PhoneResult = Done | { success: false; error: unknown };

async function proofOf(userId: string, token: string, phone: string) {
  const key = Date.now();
  const otpKey = await derivePairKey(userId, key);
  return { userId, token, otpKey, key, phone: Number(phone.replace('+', '')) };
}

const asResult = (answer: Promise<Done>): Promise<PhoneResult> =>
  answer.catch((error: unknown) => ({ success: false, error }));

/** Tells our service which number the user is about to confirm. */
export const submitPhoneNumber = (
  userId: string,
  token: string,
  phone: string,
  nCode: string,
): Promise<PhoneResult> =>
  asResult(
    proofOf(userId, token, phone).then((proof) =>
      ask(MAIN_API_URL, phoneRoutes.register, { ...proof, nCode }),
    ),
  );

/** Hands over the proof that the number is the user's. */
export const submitPhoneIdToken = (
  userId: string,
  token: string,
  phone: string,
  nCode: string,
  idToken = '',
): Promise<PhoneResult> =>
  asResult(
    proofOf(userId, token, phone).then((proof) =>
      ask(MAIN_API_URL, phoneRoutes.confirm, { ...proof, idToken, nCode }),
    ),
  );
