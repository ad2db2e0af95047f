import type { UserRecord } from '@/api/contract/records';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { saveKeyFile } from '@/helpers/keyFile';
import { publicHalfOf } from '@/helpers/keyPairs';
import { forgetKeptKeyPair, keptKeyPair } from '@/helpers/registrationKeys';
import { getItem, removeItem, setItem } from '@/helpers/storageService';

const { USER_PRIVATE_KEY } = STORAGE_KEYS;

type KeyOwner = Pick<UserRecord, 'userId' | 'publicKey'>;

function fits(privateKey: string, publicKey: string): boolean {
  try {
    return publicHalfOf(privateKey) === publicKey;
  } catch {
    return false;
  }
}

/**
 * Stores the private key of the user who signs in: the one that they signed in with, or the one
 * that this phone made for their registration. A stored key that isn't theirs is removed.
 */
export async function settlePrivateKey(
  { userId, publicKey }: KeyOwner,
  given: string | undefined,
): Promise<void> {
  const kept = await keptKeyPair(userId);
  const keptFits = kept?.publicKey === publicKey;
  const privateKey = given || (keptFits ? kept.privateKey : undefined);
  if (privateKey) {
    const isFiled = await saveKeyFile({ account: userId, publicKey, privateKey });
    await setItem(USER_PRIVATE_KEY, privateKey);
    // Another user's sign-in removes the entry, and only the key file stays. So the kept pair must stay
    // until there is a key file.
    if (keptFits && isFiled) await forgetKeptKeyPair(userId);
    return;
  }
  const stored = await getItem(USER_PRIVATE_KEY);
  if (stored && publicKey && !fits(stored, publicKey)) await removeItem(USER_PRIVATE_KEY);
}
