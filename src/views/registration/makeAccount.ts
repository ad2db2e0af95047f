import type { UserRecord } from '@/api/contract/records';
import { LOGIN_TYPE_PASSWORD } from '@/api/contract/signInRoutes';
import { RequestError } from '@/api/http';
import { APP_VERSION } from '@/config/appConfig';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { claimLocalData } from '@/helpers/claimLocalData';
import { answerOf, failureText } from '@/helpers/errors';
import { makeOtpKey } from '@/helpers/hashHelpers';
import type { KeyPair } from '@/helpers/keyPairs';
import { logFailure } from '@/helpers/logFailure';
import { getToken } from '@/helpers/pushToken';
import { forgetKeptKeyPair, keepNewKeyPair, keptKeyPair } from '@/helpers/registrationKeys';
import type { AppDispatch } from '@/store';
import { accountActions } from '@/store/actionCreators';
import { signIn } from '@/views/signin/service/signInService';
import { saveRegisteredUser } from './saveRegisteredUser';

const { USER_PRIVATE_KEY, PASSWORD_SET_FLAG } = STORAGE_KEYS;

export interface Outcome {
  success: boolean;
  /** For the user: the key of a text, or a text. A success may have one too. */
  message?: string;
  /** The service itself has said no, so that the same try would fail again. */
  isRefused?: boolean;
}

export const failed = (message: string): Outcome => ({ success: false, message });

/** What every registration sends beside the user's own data. */
interface Proof {
  publicKey: string;
  fcmToken: string;
  appVersion: string;
  otpKey: string;
}

/** What stands between app and service may fail after an account was made: that is no refusal. */
const isRefusal = (error: unknown): boolean => (answerOf(error)?.status ?? 500) < 500;

/** Turns whatever goes wrong into words. */
export async function told(what: string, work: Promise<Outcome>): Promise<Outcome> {
  try {
    return await work;
  } catch (error) {
    logFailure(what, error);
    const message = error instanceof RequestError ? failureText(error) : 'error';
    return { ...failed(message), isRefused: isRefusal(error) };
  }
}

/** Sends a registration with its key pair, and signs the new user in on this phone. */
export async function makeAccount(
  dispatch: AppDispatch,
  userId: string,
  pass: string,
  send: (proof: Proof) => Promise<UserRecord | undefined>,
): Promise<Outcome> {
  const otpKey = await makeOtpKey(userId);
  if (!otpKey) return failed('otp-warning');

  // An earlier try may have made the account without our knowing, so its keys are sent again.
  const earlier = await keptKeyPair(userId);
  const keys = earlier ?? (await keepNewKeyPair(userId));
  if (!keys) return failed('generate_key_failed');

  const phone = { fcmToken: await getToken(), appVersion: APP_VERSION };
  let user: UserRecord | undefined;
  try {
    user = await send({ publicKey: keys.publicKey, ...phone, otpKey });
  } catch (error) {
    if (!isRefusal(error)) throw error;
    const credentials = { userId, pass, ...phone, loginType: LOGIN_TYPE_PASSWORD };
    if (earlier && (await signIn(dispatch, credentials)).success) return { success: true };
    if (!earlier) await forgetKeptKeyPair(userId);
    throw error;
  }
  if (!user?.userId || !user.token) return failed('mainnet_failed');
  return enter(dispatch, { ...user, hasPassword: true }, keys);
}

/** The account exists by now: what can't be stored is told, and does not keep its user out. */
async function enter(dispatch: AppDispatch, user: UserRecord, keys: KeyPair): Promise<Outcome> {
  await claimLocalData(dispatch, user.userId, user.isNonKycUser);
  const outcome = await saveRegisteredUser(
    user,
    keys,
    SCHEMA_NAMES_DEFAULT.USER_SCHEMA,
    USER_PRIVATE_KEY,
    PASSWORD_SET_FLAG,
  ).then(
    () => ({ success: true }),
    (error) => {
      logFailure('storing a new account', error);
      return { success: true, message: 'error' };
    },
  );
  dispatch(accountActions.removeAccount());
  dispatch(accountActions.updateAccount(user));
  return outcome;
}
