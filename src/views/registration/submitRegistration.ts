import { accepted } from '@/api/accepted';
import { accountApi } from '@/api/accountApi';
import type { UserRecord } from '@/api/contract/records';
import { APP_NAMES, LOGIN_TYPE_PASSWORD } from '@/api/contract/signInRoutes';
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
import { saveRegisteredUser } from './registrationApi';

const { USER_PRIVATE_KEY, PASSWORD_SET_FLAG } = STORAGE_KEYS;

/** The message is for the user: the key of a text, or a text. A success may have one too. */
interface Outcome {
  success: boolean;
  message?: string;
}

const failed = (message: string): Outcome => ({ success: false, message });

/** Makes the account and signs its user in on this phone. Never rejects. */
export async function submitRegistration(
  dispatch: AppDispatch,
  userId: string,
  pass: string,
): Promise<Outcome> {
  try {
    return await makeAccount(dispatch, userId, pass);
  } catch (error) {
    logFailure('registering', error);
    return failed(error instanceof RequestError ? failureText(error) : 'error');
  }
}

async function makeAccount(dispatch: AppDispatch, userId: string, pass: string): Promise<Outcome> {
  const otpKey = await makeOtpKey(userId);
  if (!otpKey) return failed('otp-warning');

  // An earlier try may have made the account without our knowing, so its keys are sent again.
  const earlier = await keptKeyPair(userId);
  const keys = earlier ?? (await keepNewKeyPair(userId));
  if (!keys) return failed('generate_key_failed');

  const { publicKey } = keys;
  const phone = { fcmToken: await getToken(), appVersion: APP_VERSION };
  const body = { userId, publicKey, ...phone, appName: APP_NAMES.velmora, pass, otpKey };
  let answer: Awaited<ReturnType<typeof accountApi.registerNonKyc>>['data'];
  try {
    answer = accepted(await accountApi.registerNonKyc(body));
  } catch (error) {
    if (!isRefusal(error)) throw error;
    const credentials = { userId, pass, ...phone, loginType: LOGIN_TYPE_PASSWORD };
    if (earlier && (await signIn(dispatch, credentials)).success) return { success: true };
    if (!earlier) await forgetKeptKeyPair(userId);
    throw error;
  }

  const { data, isNonKycUser } = answer;
  if (!data?.userId || !data.token) return failed('mainnet_failed');
  return enter(dispatch, { ...data, hasPassword: true, isNonKycUser }, keys);
}

/** Whether the service itself has said no. What stands between may fail after an account was made. */
const isRefusal = (error: unknown): boolean => (answerOf(error)?.status ?? 500) < 500;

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
