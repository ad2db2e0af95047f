import type { KeyFileRecord } from '@/api/contract/records';
import { KEY_FILE_SECRET } from '@/config/appConfig';
import { decryptWithKey, encryptWithKey } from '@/rules/passphraseCipher';

/**
 * The key file of an account: its key pair, sealed under the account's name. The file holds the
 * cipher text as a JSON string and is named after the account, so it opens under that name alone.
 */

const passphraseOf = (account: string) => KEY_FILE_SECRET + account;

/** The cipher text, as `writeJsonFile` takes it. */
export const sealKeyFile = ({ account, publicKey, privateKey }: KeyFileRecord): string =>
  encryptWithKey(JSON.stringify({ account, publicKey, privateKey }), passphraseOf(account));

/** The plain text; throws for a damaged file and for one that belongs to another name. */
export const openKeyFile = (fileText: string, fileName: string): string =>
  decryptWithKey(fileText.replaceAll('"', '').trim(), passphraseOf(fileName.replace(/\..*/s, '')));

/** Nothing unless the text holds an account with both its keys. */
export function keyFileRecordOf(plainText: string): KeyFileRecord | undefined {
  try {
    const { account, publicKey, privateKey }: Partial<KeyFileRecord> = JSON.parse(plainText);
    return account && publicKey && privateKey ? { account, publicKey, privateKey } : undefined;
  } catch {
    return undefined;
  }
}
