import { STORAGE_KEYS } from '@/config/storageKeys';
import { getItem, removeItem, setItem } from '../storage/storageService';
import { derivePublicKey, genKeyFunction, type KeyPair } from './keyPairs';

/**
 * The services know only the public key of an account: if the phone loses the private one, it is gone. So
 * the phone stores a new key pair before it sends a registration or a re-issue. The pair is pending until
 * it is stored with the account: if the answer gets lost, the phone sends the same pair again, or finds
 * it when the user signs in later.
 */

const storageKeyOf = (userId: string) => `${STORAGE_KEYS.KEPT_KEY}_${userId.toLowerCase()}`;

export async function pendingKeyPair(userId: string): Promise<KeyPair | undefined> {
  const privateKey = await getItem(storageKeyOf(userId));
  return privateKey === null ? undefined : { publicKey: derivePublicKey(privateKey), privateKey };
}

export const storePendingKey = (userId: string, privateKey: string): Promise<void> =>
  setItem(storageKeyOf(userId), privateKey);

/** Makes and stores a new pair for the ID. Undefined if the phone can't make one. */
export async function createPendingKeyPair(userId: string): Promise<KeyPair | undefined> {
  const pair = genKeyFunction();
  if (!pair.success) return undefined;
  const { publicKey, privateKey } = pair;
  await storePendingKey(userId, privateKey);
  return { publicKey, privateKey };
}

/** Call this only once the keys are stored with the account, or no account has them. */
export const removePendingKeyPair = (userId: string): Promise<void> =>
  removeItem(storageKeyOf(userId));
