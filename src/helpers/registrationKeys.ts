import { STORAGE_KEYS } from '@/config/storageKeys';
import { genKeyFunction, type KeyPair, publicHalfOf } from './keyPairs';
import { getItem, removeItem, setItem } from './storageService';

/**
 * Once a service has taken a public key, its private half must not get lost, even if the answer never
 * arrives. So the pair of a registration is kept under its ID before anything is sent, every further
 * try sends the same pair, and whoever signs in with that ID on this phone gets it back.
 */

const entryOf = (userId: string) => `${STORAGE_KEYS.REGISTRATION_KEY}_${userId.toLowerCase()}`;

export async function keptKeyPair(userId: string): Promise<KeyPair | undefined> {
  const privateKey = await getItem(entryOf(userId));
  return privateKey === null ? undefined : { publicKey: publicHalfOf(privateKey), privateKey };
}

/** Keeps a new pair for the ID. Nothing when none could be made. */
export async function keepNewKeyPair(userId: string): Promise<KeyPair | undefined> {
  const pair = genKeyFunction();
  if (!pair.success) return undefined;
  const { publicKey, privateKey } = pair;
  await setItem(entryOf(userId), privateKey);
  return { publicKey, privateKey };
}

/** Only for when the pair is stored as that of its account. */
export const forgetKeptKeyPair = (userId: string): Promise<void> => removeItem(entryOf(userId));
