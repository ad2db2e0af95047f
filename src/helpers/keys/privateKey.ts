import type { KeyFileRecord, UserRecord } from '@/api/contract/records';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { getItem, removeItem, setItem } from '../storage/storageService';
import { keyFileRecordOf, readKeyFile, saveKeyFile } from './keyFile';
import { derivePublicKey } from './keyPairs';
import { pendingKeyPair, removePendingKeyPair } from './pendingKeys';

const { USER_PRIVATE_KEY, KEY_BACKUP_DONE } = STORAGE_KEYS;

type KeyOwner = Pick<UserRecord, 'userId' | 'publicKey'>;

/** Whether the two keys are a pair. */
export function isKeyPair(privateKey: string, publicKey: string): boolean {
  try {
    return derivePublicKey(privateKey) === publicKey;
  } catch {
    return false;
  }
}

/** Stores the user's own keys on this phone. False if their key file couldn't be written. */
export async function storeKeys(record: KeyFileRecord): Promise<boolean> {
  const isFiled = await saveKeyFile(record);
  // A backup that the user has made holds the former keys.
  if ((await getItem(USER_PRIVATE_KEY)) !== record.privateKey) await removeItem(KEY_BACKUP_DONE);
  await setItem(USER_PRIVATE_KEY, record.privateKey);
  return isFiled;
}

/**
 * Stores the private key of a user whose public key has just come from the service: the one that they
 * signed in with, the one that this phone made for them, or else the one in their key file. A stored key
 * that isn't theirs is removed.
 */
export async function storeMatchingPrivateKey(
  { userId, publicKey }: KeyOwner,
  given?: string,
): Promise<void> {
  const pending = await pendingKeyPair(userId);
  const isPendingKey = pending?.publicKey === publicKey;
  const privateKey = given || (isPendingKey ? pending.privateKey : undefined);
  if (privateKey) {
    const isFiled = await storeKeys({ account: userId, publicKey, privateKey });
    // Another user's sign-in deletes the stored key, and only a key file or the pending pair brings it back.
    if (isPendingKey && isFiled) await removePendingKeyPair(userId);
    return;
  }
  const stored = await getItem(USER_PRIVATE_KEY);
  if (!publicKey || (stored && isKeyPair(stored, publicKey))) return;
  // Another user's sign-in has deleted it, and no file picker reaches the phone's own copy of the key file.
  const filed = keyFileRecordOf((await readKeyFile(userId)) ?? '');
  if (filed && isKeyPair(filed.privateKey, publicKey)) {
    await storeKeys({ account: userId, publicKey, privateKey: filed.privateKey });
  } else if (stored) await removeItem(USER_PRIVATE_KEY);
}
