import * as files from '@/platform/files';
import { logFailure } from '../logFailure';

/** The app's own files. These functions never reject: they log a failure and give false. */

export const KEY_FILE_EXTENSION = '.vkey';

async function orFalse<Result>(what: string, work: () => Promise<Result>): Promise<Result | false> {
  try {
    return await work();
  } catch (error) {
    logFailure(what, error);
    return false;
  }
}

/** The folder for the key files, which are the only files that the app keeps. */
export const getAppFolderPath = (): string => files.appFolder;
export const getKeyFolderPath = getAppFolderPath;

export const keyFilePath = (account: string): string =>
  `${files.appFolder}/${account}${KEY_FILE_EXTENSION}`;

export const pathExists = (path: string): Promise<boolean> =>
  orFalse('look for a file', () => files.pathExists(path));

export const makeFolder = (path: string): Promise<boolean> =>
  orFalse('make a folder', async () => {
    await files.makeFolder(path);
    return true;
  });

export const listFolder = (path: string): Promise<{ name: string }[] | false> =>
  orFalse('list a folder', async () => (await files.listFiles(path)).map((name) => ({ name })));

/** Also takes the address of a file that the user has picked. */
export const readFileText = (path: string): Promise<string | false> =>
  orFalse('read a file', () => files.readFile(path));

/** If writing fails, the file keeps its former content. */
export const writeJsonFile = (folder: string, name: string, value: unknown): Promise<boolean> =>
  orFalse('write a file', async () => {
    await files.writeFile(`${folder}/${name}${KEY_FILE_EXTENSION}`, JSON.stringify(value));
    return true;
  });
