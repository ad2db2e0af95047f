/*
 * Posts the request for an account without a profile and turns its end into an Outcome.
 * createAccount hands the callback the device values, and the callback adds the ID and password to
 * them.
 */
import { accountApi } from '@/api/accountApi';
import { APP_NAMES } from '@/api/contract/signInRoutes';
import { acceptedByDefault } from '@/api/registrationApi';
import type { AppDispatch } from '@/store';
import { createAccount, type Outcome, toOutcome } from './createAccount';

const appName = APP_NAMES.velmora;

/** Makes an account without a profile and signs its user in on this phone. Never rejects. */
export const submitRegistration = (
  dispatch: AppDispatch,
  userId: string,
  pass: string,
): Promise<Outcome> =>
  toOutcome(
    'registering',
    createAccount(dispatch, userId, pass, async ({ publicKey, fcmToken, appVersion, otpKey }) => {
      const body = { userId, publicKey, fcmToken, appName, appVersion, pass, otpKey };
      // Falsy data goes back unchanged, so the flag is merged only into a real answer.
      const { data, isNonKycUser } = acceptedByDefault(await accountApi.registerNonKyc(body));
      return data && { ...data, isNonKycUser };
    }),
  );
