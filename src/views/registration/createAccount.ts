import { accountApi } from '@/api/accountApi';
import type { UserRecord } from '@/api/contract/records';
import { LOGIN_TYPE_PASSWORD } from '@/api/contract/signInRoutes';
import { failureText, isInputRefused } from '@/api/failures';
import { accepted, RequestError } from '@/api/http';
import { APP_VERSION } from '@/config/appConfig';
import { SCHEMA_NAMES_DEFAULT } from '@/config/schemaNames';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { makeOtpKey } from '@/helpers/keys/hashHelpers';
import type { KeyPair } from '@/helpers/keys/keyPairs';
import {
  createPendingKeyPair,
  pendingKeyPair,
  removePendingKeyPair,
} from '@/helpers/keys/pendingKeys';
import { logFailure } from '@/helpers/logFailure';
import { getToken } from '@/helpers/user/pushToken';
import { i18n } from '@/locales/i18n';
import type { AppDispatch } from '@/store';
import { accountActions } from '@/store/actionCreators';
import { claimLocalData } from '@/store/user/claimLocalData';
import { signIn } from '@/views/signin/service/signInService';
import { saveRegisteredUser } from './saveRegisteredUser';

const { USER_PRIVATE_KEY, PASSWORD_SET_FLAG } = STORAGE_KEYS;

/** With this the service refuses a sign-in. */
const WRONG_PASSWORD = 'incorect_login_infor';

export interface Outcome {
  success: boolean;
  /** What went wrong, for `showMessage`. */
  message?: string;
  /** The service has refused, and would refuse the same again. */
  isRefused?: boolean;
}

export const failed = (message: string): Outcome => ({ success: false, message });

/** What every registration sends besides the user's own data. */
interface Proof {
  publicKey: string;
  fcmToken: string;
  appVersion: string;
  otpKey: string;
}

/** Sends a registration. Gives the new user, if the answer holds one. */
export type SendRegistration = (proof: Proof) => Promise<UserRecord | undefined>;

/** Waits for a registration. An error becomes an outcome with a message for the user. */
export async function toOutcome(what: string, work: Promise<Outcome>): Promise<Outcome> {
  try {
    return await work;
  } catch (error) {
    logFailure(what, error);
    const message = error instanceof RequestError ? failureText(error) : 'error';
    return { ...failed(message), isRefused: isInputRefused(error) };
  }
}

/**
 * Whether the account has these keys. If so, this phone has registered it: an earlier answer was
 * lost, or the request reached the service twice.
 */
export async function hasKeys(userId: string, privateKey: string): Promise<boolean> {
  try {
    accepted(await accountApi.fetchProfileByKey(userId, privateKey));
    return true;
  } catch (error) {
    if (isInputRefused(error)) return false;
    throw error;
  }
}

/** Makes a key pair, sends the registration and signs the new user in. Idempotent: see `hasKeys`. */
export async function createAccount(
  dispatch: AppDispatch,
  userId: string,
  pass: string,
  send: SendRegistration,
): Promise<Outcome> {
  const otpKey = await makeOtpKey(userId);
  if (!otpKey) return failed('otp-warning');

  // If an earlier answer was lost, the account may exist with those keys, so we send them again.
  const keys = (await pendingKeyPair(userId)) ?? (await createPendingKeyPair(userId));
  if (!keys) return failed('generate_key_failed');

  const phone = { fcmToken: await getToken(), appVersion: APP_VERSION };
  let user: UserRecord | undefined;
  try {
    user = await send({ publicKey: keys.publicKey, ...phone, otpKey });
  } catch (error) {
    if (!isInputRefused(error)) throw error;
    if (!(await hasKeys(userId, keys.privateKey))) {
      await removePendingKeyPair(userId);
      throw error;
    }
    const credentials = { userId, pass, ...phone, loginType: LOGIN_TYPE_PASSWORD };
    const { success, message } = await signIn(dispatch, credentials);
    if (success) return { success };
    // The account has the password of the first try, and the form has just called the ID free.
    return failed(message === WRONG_PASSWORD ? i18n.t('registration.otherPassword') : message);
  }
  if (!user?.userId || !user.token) return failed('mainnet_failed');
  return storeNewSession(dispatch, { ...user, hasPassword: true }, keys);
}

/** If storing fails, the next press on Register signs in to the account that exists by now. */
async function storeNewSession(
  dispatch: AppDispatch,
  user: UserRecord,
  keys: KeyPair,
): Promise<Outcome> {
  await claimLocalData(dispatch, user.userId, user.isNonKycUser);
  await saveRegisteredUser(
    user,
    keys,
    SCHEMA_NAMES_DEFAULT.USER_SCHEMA,
    USER_PRIVATE_KEY,
    PASSWORD_SET_FLAG,
  );
  dispatch(accountActions.removeAccount());
  dispatch(accountActions.updateAccount(user));
  return { success: true };
}
