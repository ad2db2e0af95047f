import type { KeyFileRecord } from '@/api/contract/records';
import { KEY_FILE_SECRET } from '@/config/appConfig';
import { DONE_MARK } from '@/config/textConstants';
import { shareFile } from '@/platform/shareSheet';
import { decryptWithKey, encryptWithKey } from '@/rules/passphraseCipher';
import {
  getAppFolderPath,
  keyFilePath,
  makeFolder,
  pathExists,
  readFileText,
  writeJsonFile,
} from './fileSystem';
import { logFailure } from './logFailure';
import { setItem } from './storageService';

/**
 * The key file holds an account's key pair, so that the user can get it back on another phone. It
 * is encrypted with a passphrase that ends in the account's name, and the file is named after the
 * account: a renamed file can't be opened.
 */

const passphraseOf = (account: string) => KEY_FILE_SECRET + account;

/** Gives the encrypted text for `writeJsonFile`. */
export const encryptKeyFile = ({ account, publicKey, privateKey }: KeyFileRecord): string =>
  encryptWithKey(JSON.stringify({ account, publicKey, privateKey }), passphraseOf(account));

/** Decrypts the text of a key file. Throws if it is damaged or belongs to another account. */
export const decryptKeyFile = (fileText: string, fileName: string): string =>
  decryptWithKey(fileText.replaceAll('"', '').trim(), passphraseOf(fileName.replace(/\..*/s, '')));

/** Reads the record from a decrypted text. Undefined if something is missing in it. */
export function keyFileRecordOf(plainText: string): KeyFileRecord | undefined {
  try {
    const { account, publicKey, privateKey }: Partial<KeyFileRecord> = JSON.parse(plainText);
    return account && publicKey && privateKey ? { account, publicKey, privateKey } : undefined;
  } catch {
    return undefined;
  }
}

/** Writes the account's key file, or logs why it can't and gives false. */
export async function saveKeyFile(record: KeyFileRecord): Promise<boolean> {
  const folder = getAppFolderPath();
  const text = encryptKeyFile(record);
  if (!(await pathExists(folder))) await makeFolder(folder);
  return writeJsonFile(folder, record.account, text);
}

/** The decrypted text of an account's key file. Undefined if there is none, or if it is damaged. */
export async function readKeyFile(name: string): Promise<string | undefined> {
  const text = await readFileText(keyFilePath(name));
  if (text === false) return undefined;
  try {
    return decryptKeyFile(text, name);
  } catch (error) {
    logFailure('open a key file', error);
    return undefined;
  }
}

/** Lets the user share the key file, and then stores under `flagKey` that there is a backup. */
export async function exportKeyFile(userId: string, flagKey: string): Promise<void> {
  if (!(await pathExists(keyFilePath(userId)))) return;
  try {
    // The user must not take a damaged file for a backup.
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
