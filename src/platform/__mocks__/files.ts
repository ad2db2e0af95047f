/**
 * The phone's files in memory, for tests that say `jest.mock('@/platform/files')`. As on a phone, a missing
 * file can't be read, and none can be written without its folder.
 */
const texts = new Map<string, string>();
const folders = new Set<string>();

const folderOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

export const appFolder = '/keys';

export const pathExists = async (path: string) => folders.has(path) || texts.has(path);

export async function makeFolder(path: string): Promise<void> {
  folders.add(path);
}

export const listFiles = async (folder: string) =>
  [...texts.keys()]
    .filter((path) => folderOf(path) === folder)
    .map((path) => path.slice(folder.length + 1));

export async function readFile(path: string): Promise<string> {
  const text = texts.get(path);
  if (text === undefined) throw new Error(`There is no file ${path}`);
  return text;
}

export async function writeFile(path: string, text: string): Promise<void> {
  if (!folders.has(folderOf(path))) throw new Error('There is no folder');
  texts.set(path, text);
}
