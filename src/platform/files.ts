import { Directory, File, Paths } from 'expo-file-system';

/**
 * Text files in the app's own folder, which are written atomically. All calls reject when they fail.
 *
 * To replace a file, the phone deletes it first, and if the app is closed at that moment, both texts would
 * be lost. So the new text goes into `name.part`, which becomes `name.new` once it is complete and only
 * then replaces the file. If the app is closed before that, the next call finishes it.
 */
const WRITING = '.part';
const WHOLE = '.new';

export const appFolder: string = new Directory(Paths.document, 'keys').uri.replace(/\/$/, '');

/** Names in the app's folder may contain any character. Other addresses are encoded already. */
const fileAt = (path: string) =>
  path.startsWith(`${appFolder}/`)
    ? new File(appFolder, path.slice(appFolder.length + 1))
    : new File(path);

async function finishReplacement(path: string): Promise<void> {
  if (!path.startsWith(appFolder)) return;
  const whole = fileAt(path + WHOLE);
  const file = fileAt(path);
  if (whole.exists && !file.exists) await whole.move(file);
}

export async function pathExists(path: string): Promise<boolean> {
  await finishReplacement(path);
  return fileAt(path).exists || new Directory(path).exists;
}

export async function makeFolder(path: string): Promise<void> {
  new Directory(path).create({ intermediates: true, idempotent: true });
}

/** The names of the files in a folder. */
export async function listFiles(folder: string): Promise<string[]> {
  const names = () => new Directory(folder).list().map((entry) => entry.name);
  for (const name of names()) {
    if (name.endsWith(WHOLE)) await finishReplacement(`${folder}/${name.slice(0, -WHOLE.length)}`);
  }
  return names().filter((name) => !name.endsWith(WHOLE) && !name.endsWith(WRITING));
}

/** Takes a path, or an address from the document picker. */
export async function readFile(address: string): Promise<string> {
  await finishReplacement(address);
  return fileAt(address).text();
}

export async function writeFile(path: string, text: string): Promise<void> {
  await finishReplacement(path);
  const written = fileAt(path + WRITING);
  written.write(text);
  await written.move(fileAt(path + WHOLE), { overwrite: true });
  await written.move(fileAt(path), { overwrite: true });
}
