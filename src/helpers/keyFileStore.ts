import { DONE_MARK } from '@/config/textConstants';
import { shareFile } from '@/platform/shareSheet';
import { keyFilePath, pathExists, readFileText } from './fileSystem';
import { keyFileRecordOf, openKeyFile } from './keyFile';
import { logFailure } from './logFailure';
import { setItem } from './storageService';

export { keyFileRecordOf, openKeyFile, sealKeyFile } from './keyFile';

/** The plain text of an account's key file; nothing when it is missing or damaged. */
export async function readKeyFile(name: string): Promise<string | undefined> {
  const text = await readFileText(keyFilePath(name));
  if (text === false) return undefined;
  try {
    return openKeyFile(text, name);
  } catch (error) {
    logFailure('open a key file', error);
    return undefined;
  }
}

/** Shares the sealed key file; once the sheet has closed, the entry says that it was shared. */
export async function exportKeyFile(userId: string, flagKey: string): Promise<void> {
  if (!(await pathExists(keyFilePath(userId)))) return;
  try {
    // A damaged file is no backup, so it must not count as one.
    const record = keyFileRecordOf((await readKeyFile(userId)) ?? '');
    if (!record) throw new Error('The key file is damaged');
    await shareFile({
      path: keyFilePath(record.account),
      contentType: 'application/octet-stream',
      title: 'Key file',
    });
    await setItem(flagKey, DONE_MARK);
  } catch (error) {
    logFailure('share the key file', error);
  }
}
