import { STORAGE_KEYS } from '@/config/storageKeys';
import { genKeyFunction, type KeyPair, publicHalfOf } from './keyPairs';
import { getItem, removeItem, setItem } from './storageService';

/**
 * The account service knows only the public key of a new account: if the phone loses the private
 * one, it is gone. So the phone stores the key pair before it sends a registration, sends the same
 * pair again if the answer was lost, and finds it when the user signs in later.
 */

const entryOf = (userId: string) => `${STORAGE_KEYS.REGISTRATION_KEY}_${userId.toLowerCase()}`;

export async function keptKeyPair(userId: string): Promise<KeyPair | undefined> {
  const privateKey = await getItem(entryOf(userId));
  return privateKey === null ? undefined : { publicKey: publicHalfOf(privateKey), privateKey };
}

/** Makes and stores a new pair for the ID. Undefined if the phone can't make one. */
export async function keepNewKeyPair(userId: string): Promise<KeyPair | undefined> {
  const pair = genKeyFunction();
  if (!pair.success) return undefined;
  const { publicKey, privateKey } = pair;
  await setItem(entryOf(userId), privateKey);
  return { publicKey, privateKey };
}

/** Call this only once the keys are stored with the account, or no account has them. */
export const forgetKeptKeyPair = (userId: string): Promise<void> => removeItem(entryOf(userId));
