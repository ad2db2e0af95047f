import type { KeyFileRecord, UserRecord } from '@/api/contract/records';
import { decryptKeyFile, keyFileRecordOf } from '@/helpers/keys/keyFile';
import { isKeyPair } from '@/helpers/keys/privateKey';
import { KEY_FILE_EXTENSION } from '@/helpers/storage/fileSystem';

/** The key of the text that says why a file can't be imported. */
type ImportError = 'file_incorect' | 'Incorect_file_infor' | 'Read_file_not_success';

interface PickedKeyFile {
  name: string;
  text: string;
}

/** A second copy has a name such as "anna (1).vkey" or "anna.vkey (1)". */
export const isKeyFileName = (name: string): boolean =>
  name.split(/[. ]/).some((part) => `.${part}`.toLowerCase() === KEY_FILE_EXTENSION);

function decrypted(text: string, account: string): string | undefined {
  try {
    return decryptKeyFile(text, account);
  } catch {
    return undefined;
  }
}

/** Gives the keys in a key file of the signed-in user, or why they can't be taken. */
export function openKeyFile(
  { name, text }: PickedKeyFile,
  { userId = '', publicKey }: Partial<UserRecord>,
): KeyFileRecord | ImportError {
  if (!isKeyFileName(name)) return 'file_incorect';
  // The user's ID opens their own file, whatever its name has become. The name only helps to tell
  // somebody else's file from a damaged one.
  const [ownerInName = ''] = name.match(/^[a-z\d]+/i) ?? [];
  const plainText = decrypted(text, userId) ?? decrypted(text, ownerInName);
  if (plainText === undefined) return 'Read_file_not_success';
  const record = keyFileRecordOf(plainText);
  const isOwn = record?.account === userId && record.publicKey === publicKey;
  return isOwn && isKeyPair(record.privateKey, record.publicKey) ? record : 'Incorect_file_infor';
}
