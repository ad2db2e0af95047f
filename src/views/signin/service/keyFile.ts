import type { KeyFileRecord } from '@/api/contract/records';
import { getAppFolderPath, makeFolder, pathExists, writeJsonFile } from '@/helpers/fileSystem';
import { sealKeyFile } from '@/helpers/keyFile';

/** Writes the account's key file in place of the one before. False, after logging, when it can't. */
export async function saveKeyFile(record: KeyFileRecord): Promise<boolean> {
  const folder = getAppFolderPath();
  const text = sealKeyFile(record);
  if (!(await pathExists(folder))) await makeFolder(folder);
  return writeJsonFile(folder, record.account, text);
}
