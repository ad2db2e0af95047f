import { File } from 'expo-file-system';
import { appFolder, listFiles, makeFolder, pathExists, readFile, writeFile } from './files';
import { protectedEntries } from './protectedEntries';

const path = `${appFolder}/anna #1.vkey`;
const beside = (ending: string) => new File(appFolder, `anna #1.vkey${ending}`);

test('a file is replaced whole, wherever the replacement breaks off', async () => {
  expect(await pathExists(appFolder)).toBe(false);
  await makeFolder(appFolder);
  await writeFile(path, 'first');

  // While the new text was being written.
  beside('.part').write('sec');
  expect(await listFiles(appFolder)).toEqual(['anna #1.vkey']);
  expect(await readFile(path)).toBe('first');

  // After the old file had gone, before the new one had its name.
  await writeFile(path, 'first');
  beside('.new').write('second');
  beside('').delete();
  expect(await pathExists(path)).toBe(true);
  expect(await readFile(path)).toBe('second');
  await writeFile(path, 'third');
  expect(await listFiles(appFolder)).toEqual(['anna #1.vkey']);
  expect(await readFile(path)).toBe('third');
});

test('protected storage refuses what it could lose', async () => {
  await protectedEntries.set('KEY', 'short');
  await expect(protectedEntries.set('KEY', 'é'.repeat(1025))).rejects.toThrow('too long');
  expect(await protectedEntries.get('KEY')).toBe('short');
});
