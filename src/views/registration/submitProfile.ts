/*
 * Sends a registration with the whole profile, either for a new account or for one that exists
 * without it. A new account goes through createAccount, which calls back with the keys and phone
 * data to send. A completion gets its key pair here, sends it with the profile and then signs in.
 * Both paths end in toOutcome, so a screen gets an Outcome and needs no catch of its own.
 */
import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import { APP_NAMES, LOGIN_TYPE_PASSWORD } from '@/api/contract/signInRoutes';
import { isInputRefused } from '@/api/failures';
import * as registrationApi from '@/api/registrationApi';
import { APP_VERSION } from '@/config/appConfig';
import { ATTENDANCE_START_SCORE } from '@/config/attendanceMarks';
import type { RegistrationProfileParams } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { createPendingKeyPair, pendingKeyPair } from '@/helpers/keys/pendingKeys';
import { getItem, setItem } from '@/helpers/storage/storageService';
import { getToken } from '@/helpers/user/pushToken';
import type { AppDispatch } from '@/store';
import { signIn } from '@/views/signin/service/signInService';
import {
  createAccount,
  failed,
  hasKeys,
  type Outcome,
  type SendRegistration,
  toOutcome,
} from './createAccount';

/** A random text that tells the services which phone this is, whoever uses it. */
async function deviceId(): Promise<string> {
  const stored = await getItem(STORAGE_KEYS.DEVICE_ID);
  if (stored) return stored;
  // 16 random bytes give 32 hex characters. They are stored before they are returned, so later
  // calls find the same text.
  const made = bytesToHex(randomBytes(16));
  await setItem(STORAGE_KEYS.DEVICE_ID, made);
  return made;
}

/** Makes a new account with its whole profile. Never rejects. */
export const registerWithProfile = (
  dispatch: AppDispatch,
  profile: RegistrationProfileParams,
): Promise<Outcome> => {
  const { userId, password: pass } = profile;
  // createAccount calls this with the proof: public key, push token, app version and OTP key.
  // Everything else comes from the profile, except the device ID, which is read or made only at
  // that moment.
  const send: SendRegistration = async (proof) => {
    const body: registrationApi.FullProfileRegistrationRequest = {
      userId,
      publicKey: proof.publicKey,
      witness: profile.witness,
      nationality: profile.nationality,
      countryName: profile.countryName,
      deviceUuid: await deviceId(),
      gender: profile.gender,
      name: profile.name,
      birthName: profile.birthName,
      fcmToken: proof.fcmToken,
      birthday: profile.birthday,
      appVersion: proof.appVersion,
      pass,
      otpKey: proof.otpKey,
    };
    const { data } = await registrationApi.registerWithProfile(body);
    // The score is set here and replaces one in the answer. An answer without data is passed on as
    // it is, so that no user is made up from a score alone.
    return data && { ...data, score: ATTENDANCE_START_SCORE };
  };
  return toOutcome('registering a profile', createAccount(dispatch, userId, pass, send));
};

/** Gives an existing account its profile and new keys, and signs the user in. Never rejects. */
export const completeProfile = (
  dispatch: AppDispatch,
  profile: RegistrationProfileParams,
): Promise<Outcome> => toOutcome('completing a profile', sendCompletion(dispatch, profile));

async function sendCompletion(
  dispatch: AppDispatch,
  profile: RegistrationProfileParams,
): Promise<Outcome> {
  const { userId } = profile;
  // The sign-in below stores these keys with the account, once the service has taken them.
  const keys = (await pendingKeyPair(userId)) ?? (await createPendingKeyPair(userId));
  // Without a key pair nothing has been sent yet, so the account keeps its former key.
  if (!keys) return failed('generate_key_failed');

  // The same object serves the sign-in further down, which is why it also holds the private key
  // and the login type.
  const body: registrationApi.ProfileCompletionRequest = {
    privateKey: keys.privateKey,
    publicKey: keys.publicKey,
    userId,
    token: profile.token ?? '',
    witness: profile.witness,
    nationality: profile.nationality,
    deviceUuid: await deviceId(),
    gender: profile.gender,
    name: profile.name,
    birthName: profile.birthName,
    fcmToken: await getToken(),
    birthday: new Date(profile.birthday).toISOString(),
    appVersion: APP_VERSION,
    pass: profile.password,
    loginType: LOGIN_TYPE_PASSWORD,
    appName: APP_NAMES.velmora,
  };
  try {
    await registrationApi.register(body);
  } catch (error) {
    // A refusal may only mean that an earlier try got through and its answer was lost. If the
    // service accepts this private key for the account, the completion is done and the sign-in can
    // go on. Other failures are thrown at once, without a second question; the key pair stays
    // pending and the next try sends it again.
    if (!isInputRefused(error) || !(await hasKeys(userId, keys.privateKey))) throw error;
  }
  const { success, message } = await signIn(dispatch, body);
  return success ? { success } : failed(message);
}
