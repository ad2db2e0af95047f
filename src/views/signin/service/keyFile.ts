import type { KeyFileRecord } from '@/api/contract/records';
import { getAppFolderPath, makeFolder, pathExists, writeJsonFile } from '@/helpers/fileSystem';
import { sealKeyFile } from '@/helpers/keyFile';

/** Writes the account's key file in place of the one before. A failure is logged, not told. */
export async function saveKeyFile(record: KeyFileRecord): Promise<void> {
  const folder = getAppFolderPath();
  const text = sealKeyFile(record);
  if (!(await pathExists(folder))) await makeFolder(folder);
  await writeJsonFile(folder, record.account, text);
}
