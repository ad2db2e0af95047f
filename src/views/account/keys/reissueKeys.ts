import { api } from '@/api';
import type { UserRecord } from '@/api/contract/records';
import { isInputRefused } from '@/api/failures';
import { accepted } from '@/api/http';
import { requestKeyReissue } from '@/api/profileApi';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { saveKeyFile } from '@/helpers/keys/keyFile';
import type { KeyPair } from '@/helpers/keys/keyPairs';
import {
  createPendingKeyPair,
  pendingKeyPair,
  removePendingKeyPair,
  storePendingKey,
} from '@/helpers/keys/pendingKeys';
import { storeKeys } from '@/helpers/keys/privateKey';
import { getItem } from '@/helpers/storage/storageService';
import type { AppDispatch } from '@/store';
import { updateUser } from '@/store/user/storedUser';

const { USER_PRIVATE_KEY } = STORAGE_KEYS;

type User = Partial<Pick<UserRecord, 'userId' | 'token' | 'publicKey' | 'lockedKey'>>;

/**
 * Stores the pending pair as the user's own, now that the service uses it. The pair stays pending until all
 * of this is done, so that `finishReissue` can do the rest.
 */
async function storeNewKeys(dispatch: AppDispatch, userId: string, keys: KeyPair): Promise<void> {
  const isFiled = await storeKeys({ account: userId, ...keys });
  if (!(await updateUser(dispatch, userId, { publicKey: keys.publicKey }))) {
    throw new Error('The new public key could not be stored');
  }
  if (isFiled) await removePendingKeyPair(userId);
}

/**
 * Takes over the keys of a re-issue whose answer was lost, if the service has carried it out. Gives them if the user
 * hasn't heard of them yet. Rejects if the service can't be asked.
 */
export async function finishReissue(
  dispatch: AppDispatch,
  { userId = '', token = '', publicKey }: User,
): Promise<KeyPair | undefined> {
  const pending = await pendingKeyPair(userId);
  if (!pending) return undefined;
  if (pending.publicKey !== publicKey) {
    const { profile } = accepted(await api.fetchAccountInfo(userId, token)).data;
    if (profile.publicKey !== pending.publicKey) return undefined;
  }
  const isKnown = (await getItem(USER_PRIVATE_KEY)) === pending.privateKey;
  await storeNewKeys(dispatch, userId, pending);
  return isKnown ? undefined : pending;
}

/** The pair of an earlier try, which the service may have taken already, or else a new one. */
async function pairToSend({ userId = '', publicKey, lockedKey }: User) {
  const pending = await pendingKeyPair(userId);
  // The password may have been reset since that try. Then its keys sign nobody in.
  if (pending && pending.publicKey !== lockedKey) {
    // The public key alone doesn't tell: a refresh of the profile brings the new one before the phone has the rest.
    const isInUse =
      pending.publicKey === publicKey && (await getItem(USER_PRIVATE_KEY)) === pending.privateKey;
    if (!isInUse) return { pair: pending, isNew: false };
    // Still pending only because there is no key file with them, and the new pair takes their place.
    if (!(await saveKeyFile({ account: userId, ...pending }))) {
      throw new Error('The present keys could not be saved');
    }
  }
  return { pair: await createPendingKeyPair(userId), isNew: true };
}

/**
 * Replaces the user's keys and gives the new ones, or undefined if this phone can't make any. Rejects if
 * the service refuses or doesn't answer. The user can then try again, and pays only once.
 */
export async function reissueKeys(
  dispatch: AppDispatch,
  user: User,
  pass: string,
): Promise<KeyPair | undefined> {
  const { userId = '', token = '' } = user;
  const { pair, isNew } = await pairToSend(user);
  if (!pair) return undefined;
  try {
    const { publicKey, privateKey } = await requestKeyReissue({ userId, token, pass, ...pair });
    await storePendingKey(userId, privateKey);
    await storeNewKeys(dispatch, userId, { publicKey, privateKey });
    return { publicKey, privateKey };
  } catch (error) {
    if (isNew && isInputRefused(error)) await removePendingKeyPair(userId);
    throw error;
  }
}
