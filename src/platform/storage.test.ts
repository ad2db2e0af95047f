import { File } from 'expo-file-system';
import { restartApp, setDiskFull } from '@/__mocks__/expo-secure-store';
import { appFolder, listFiles, makeFolder, pathExists, readFile, writeFile } from './files';
import { secureStorage } from './secureStorage';

const path = `${appFolder}/anna #1.vkey`;
const beside = (ending: string) => new File(appFolder, `anna #1.vkey${ending}`);

test('closing the app while a file is replaced leaves the old text or the new one', async () => {
  expect(await pathExists(appFolder)).toBe(false);
  await makeFolder(appFolder);
  await writeFile(path, 'first');

  // The app is closed while it writes the new text.
  const write = File.prototype.write;
  jest.spyOn(File.prototype, 'write').mockImplementationOnce(function (this: File) {
    write.call(this, 'sec');
    throw new Error('The app is closed');
  });
  await expect(writeFile(path, 'second')).rejects.toThrow('closed');
  expect(await listFiles(appFolder)).toEqual(['anna #1.vkey']);
  expect(await readFile(path)).toBe('first');

  // The app was closed after deleting the old file, and before renaming the new one.
  await writeFile(path, 'first');
  beside('.new').write('second');
  beside('').delete();
  expect(await pathExists(path)).toBe(true);
  expect(await readFile(path)).toBe('second');
  await writeFile(path, 'third');
  expect(await listFiles(appFolder)).toEqual(['anna #1.vkey']);
  expect(await readFile(path)).toBe('third');
});

test('secure storage refuses a value that is too long for it', async () => {
  await secureStorage.set('KEY', 'short');
  await expect(secureStorage.set('KEY', 'é'.repeat(1025))).rejects.toThrow('too long');
  expect(await secureStorage.get('KEY')).toBe('short');
});

test('on a full disk, secure storage refuses a value and keeps the former one', async () => {
  await secureStorage.set('KEY', 'former');
  setDiskFull(true);
  await expect(secureStorage.set('KEY', 'new')).rejects.toThrow();
  await expect(secureStorage.set('OTHER', 'new')).rejects.toThrow();
  expect(await secureStorage.get('KEY')).toBe('former');
  expect(await secureStorage.get('OTHER')).toBeNull();

  setDiskFull(false);
  await secureStorage.set('OTHER', 'newest');
  restartApp();
  expect(await secureStorage.get('KEY')).toBe('former');
  expect(await secureStorage.get('OTHER')).toBe('newest');
});
