import { STORAGE_KEYS } from '@/config/storageKeys';
import { genKeyFunction, type KeyPair, publicHalfOf } from './keyPairs';
import { getItem, removeItem, setItem } from './storageService';

/**
 * A service keeps only the public key of an account: if the phone loses the private one, it is gone. So
 * the phone stores a new key pair before it sends a registration or a re-issue, sends the same pair
 * again if the answer was lost, and finds it when the user signs in later.
 */

const entryOf = (userId: string) => `${STORAGE_KEYS.KEPT_KEY}_${userId.toLowerCase()}`;

export async function keptKeyPair(userId: string): Promise<KeyPair | undefined> {
  const privateKey = await getItem(entryOf(userId));
  return privateKey === null ? undefined : { publicKey: publicHalfOf(privateKey), privateKey };
}

export const keepPrivateKey = (userId: string, privateKey: string): Promise<void> =>
  setItem(entryOf(userId), privateKey);

/** Makes and stores a new pair for the ID. Undefined if the phone can't make one. */
export async function keepNewKeyPair(userId: string): Promise<KeyPair | undefined> {
  const pair = genKeyFunction();
  if (!pair.success) return undefined;
  const { publicKey, privateKey } = pair;
  await keepPrivateKey(userId, privateKey);
  return { publicKey, privateKey };
}

/** Call this only once the keys are stored with the account, or no account has them. */
export const forgetKeptKeyPair = (userId: string): Promise<void> => removeItem(entryOf(userId));
