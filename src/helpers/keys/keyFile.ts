import type { KeyFileRecord } from '@/api/contract/records';
import { KEY_FILE_SECRET } from '@/config/appConfig';
import { DONE_MARK } from '@/config/textConstants';
import { shareFile } from '@/platform/shareSheet';
import { decryptWithKey, encryptWithKey } from '@/rules/passphraseCipher';
import { logFailure } from '../logFailure';
import {
  getKeyFolderPath,
  KEY_FILE_EXTENSION,
  keyFilePath,
  makeFolder,
  pathExists,
  readFileText,
  writeJsonFile,
} from '../storage/fileSystem';
import { setItem } from '../storage/storageService';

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
export async function writeKeyFileTo(record: KeyFileRecord, folder: string): Promise<boolean> {
  const text = encryptKeyFile(record);
  if (!(await pathExists(folder))) await makeFolder(folder);
  return writeJsonFile(folder, record.account, text);
}

export const saveKeyFile = (record: KeyFileRecord): Promise<boolean> =>
  writeKeyFileTo(record, getKeyFolderPath());

/** The decrypted text of an account's key file. Undefined if there is none, or if it is damaged. */
export async function readKeyFileFrom(folder: string, name: string): Promise<string | undefined> {
  const text = await readFileText(`${folder}/${name}${KEY_FILE_EXTENSION}`);
  if (text === false) return undefined;
  try {
    return decryptKeyFile(text, name);
  } catch (error) {
    logFailure('open a key file', error);
    return undefined;
  }
}

export const readKeyFile = (name: string): Promise<string | undefined> =>
  readKeyFileFrom(getKeyFolderPath(), name);

/** The user's key file. Rejects if it is damaged, so that nobody takes such a file for a backup. */
export async function wholeKeyFile(userId: string): Promise<KeyFileRecord> {
  const record = keyFileRecordOf((await readKeyFile(userId)) ?? '');
  if (record?.account !== userId) throw new Error('The key file is missing or damaged');
  return record;
}

/** Resolves once the share sheet has closed, whether or not the user sent the file anywhere. */
export const shareKeyFile = ({ account }: KeyFileRecord): Promise<void> =>
  shareFile({
    path: keyFilePath(account),
    contentType: 'application/octet-stream',
    title: 'Key file',
  });

/**
 * Lets the user share the key file, and then stores under `flagKey` that there is a backup. False if there
 * is no whole key file, or if it can't be shared.
 */
export async function exportKeyFile(userId: string, flagKey: string): Promise<boolean> {
  if (!(await pathExists(keyFilePath(userId)))) return false;
  try {
    await shareKeyFile(await wholeKeyFile(userId));
    await setItem(flagKey, DONE_MARK);
    return true;
  } catch (error) {
    logFailure('share the key file', error);
    return false;
  }
}
