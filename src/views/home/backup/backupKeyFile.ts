import type { KeyFileRecord, UserRecord } from '@/api/contract/records';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { saveKeyFile, shareKeyFile, wholeKeyFile } from '@/helpers/keys/keyFile';
import { isKeyPair } from '@/helpers/keys/privateKey';
import { getItem } from '@/helpers/storage/storageService';

const { KEY_BACKUP_DONE, USER_PRIVATE_KEY } = STORAGE_KEYS;

/** `save` only renews the key file on this phone. */
export type BackupMode = 'share' | 'save';

type KeyOwner = Partial<Pick<UserRecord, 'userId' | 'publicKey'>>;

/** Whether this phone holds the user's private key, of which there is no copy elsewhere yet. */
export async function isBackupDue(): Promise<boolean> {
  if (await getItem(KEY_BACKUP_DONE)) return false;
  return !!(await getItem(USER_PRIVATE_KEY));
}

/**
 * From the key file or, if it is damaged or the phone had no room for one until now, from protected
 * storage. Rejects if neither holds the user's keys.
 */
async function keysOf({ userId = '', publicKey = '' }: KeyOwner): Promise<KeyFileRecord> {
  try {
    return await wholeKeyFile(userId);
  } catch (error) {
    const privateKey = (await getItem(USER_PRIVATE_KEY)) ?? '';
    if (!isKeyPair(privateKey, publicKey)) throw error;
    return { account: userId, publicKey, privateKey };
  }
}

/**
 * Writes the user's key file anew and lets them share it. True if a share sheet was open; whether the
 * user sent anything from there, no phone tells. Rejects if there is no whole key file to share. The
 * private key never goes out as a plain text, which any app could read.
 */
export async function backupKeyFile(mode: BackupMode, user: KeyOwner): Promise<boolean> {
  const record = await keysOf(user);
  // If this fails, the former file is still whole.
  await saveKeyFile(record);
  if (mode === 'save') return false;
  await shareKeyFile(await wholeKeyFile(record.account));
  return true;
}
