import type { UserRecord } from '@/api/contract/records';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyFilePath, pathExists } from '@/helpers/fileSystem';
import { saveKeyFile, shareKeyFile, wholeKeyFile } from '@/helpers/keyFile';
import { getItem } from '@/helpers/storageService';
import { shareText } from '@/platform/shareSheet';

const { KEY_BACKUP_DONE, USER_PRIVATE_KEY } = STORAGE_KEYS;

/** `save` only renews the key file on this phone. */
export type BackupMode = 'share' | 'save';

type KeyOwner = Partial<Pick<UserRecord, 'userId' | 'publicKey'>>;

/** Whether this phone holds the user's private key, of which there is no copy elsewhere yet. */
export async function isBackupDue(): Promise<boolean> {
  if (await getItem(KEY_BACKUP_DONE)) return false;
  return !!(await getItem(USER_PRIVATE_KEY));
}

/** For a phone that could not write the user's key file. */
async function shareKeyAsText({ userId, publicKey }: KeyOwner): Promise<void> {
  const privateKey = await getItem(USER_PRIVATE_KEY);
  if (!privateKey) throw new Error('There is no private key to share');
  await shareText(`ID: ${userId}\nPublic key: ${publicKey}\nPrivate key: ${privateKey}`);
}

/**
 * Writes the user's key file anew and lets them share it. True if a share sheet was open; whether the
 * user sent anything from there, no phone tells. Rejects if the user's key file is damaged.
 */
export async function backupKeyFile(mode: BackupMode, user: KeyOwner): Promise<boolean> {
  const { userId = '' } = user;
  const isShared = mode === 'share';
  if (await pathExists(keyFilePath(userId))) {
    const record = await wholeKeyFile(userId);
    // If this fails, the former file is still whole.
    await saveKeyFile(record);
    if (isShared) await shareKeyFile(record);
  } else if (isShared) await shareKeyAsText(user);
  return isShared;
}
