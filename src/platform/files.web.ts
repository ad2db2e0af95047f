import { browserStore } from './browser/browserStore';

/** The browser's files lie in IndexedDB. All calls reject when they fail. */

const files = browserStore<string>('files');

export const appFolder = '/keys';

/** A folder is an entry whose key ends in a slash. */
const folderKey = (path: string) => `${path}/`;

export async function pathExists(path: string): Promise<boolean> {
  const keys = await files.keys();
  return keys.includes(path) || keys.includes(folderKey(path));
}

export const makeFolder = (path: string): Promise<void> => files.put(folderKey(path), '');

/** The names of the files in a folder. */
export async function listFiles(folder: string): Promise<string[]> {
  const paths = (await files.keys()).map(String);
  const start = folderKey(folder);
  if (!paths.includes(start)) throw new Error(`There is no folder ${folder}`);
  return paths
    .filter((path) => path.startsWith(start) && path !== start)
    .map((path) => path.slice(start.length));
}

/** Takes a path, or an address from the document picker. */
export async function readFile(address: string): Promise<string> {
  if (/^(blob|data):/.test(address)) return (await fetch(address)).text();
  const text = await files.get(address);
  if (text === undefined) throw new Error(`There is no file ${address}`);
  return text;
}

export const writeFile = (path: string, text: string): Promise<void> => files.put(path, text);
