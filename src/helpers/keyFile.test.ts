import { STORAGE_KEYS } from '@/config/storageKeys';
import * as files from '@/platform/files';
import { shareFile } from '@/platform/shareSheet';
import { getKeyFolderPath, keyFilePath, writeJsonFile } from './fileSystem';
import { encryptKeyFile, exportKeyFile, keyFileRecordOf, readKeyFile } from './keyFile';
import { getItem } from './storageService';

jest.mock('@/platform/shareSheet', () => ({ shareFile: jest.fn(async () => undefined) }));
jest.mock('@/platform/files', () => {
  const texts = new Map<string, string>();
  return {
    appFolder: '/keys',
    pathExists: async (path: string) => texts.has(path),
    readFile: async (path: string) => {
      const text = texts.get(path);
      if (text === undefined) throw new Error(`There is no file ${path}`);
      return text;
    },
    writeFile: async (path: string, text: string) => {
      texts.set(path, text);
    },
  };
});

const { KEY_BACKUP_DONE } = STORAGE_KEYS;
const anna = { account: 'Anna1', publicKey: 'public-key', privateKey: 'private-key' };
const log = jest.spyOn(console, 'log').mockImplementation();

const save = (name: string, record = anna) =>
  writeJsonFile(getKeyFolderPath(), name, encryptKeyFile(record));

test('a key file can be read under its own name, and its text is encrypted', async () => {
  expect(await save('Anna1')).toBe(true);
  const text = await files.readFile(keyFilePath('Anna1'));
  expect(text).toMatch(/^"[^"]+"$/);
  expect(text).not.toContain('private-key');
  expect(await readKeyFile('Anna1')).toBe(JSON.stringify(anna));
  expect(keyFileRecordOf((await readKeyFile('Anna1')) ?? '')).toEqual(anna);
});

test('a missing, damaged or renamed key file gives nothing', async () => {
  await save('Anna1');
  const text = await files.readFile(keyFilePath('Anna1'));
  const damaged = {
    Renamed: text,
    Short: text.slice(0, 40),
    Empty: '',
    Other: '{"account":"Anna1"}',
  };
  for (const [name, content] of Object.entries(damaged)) {
    await files.writeFile(keyFilePath(name), content);
    expect(await readKeyFile(name)).toBeUndefined();
  }
  expect(await readKeyFile('Missing')).toBeUndefined();
});

test.each(['', 'null', '{}', '{"account":"a","publicKey":"b"}', 'not JSON'])(
  'the text %j contains no key pair',
  (content) => expect(keyFileRecordOf(content)).toBeUndefined(),
);

test('only an undamaged key file that was shared counts as a backup', async () => {
  await exportKeyFile('Nobody', KEY_BACKUP_DONE);
  await files.writeFile(keyFilePath('Ben'), '"damaged"');
  await exportKeyFile('Ben', KEY_BACKUP_DONE);
  expect(shareFile).not.toHaveBeenCalled();

  await save('Anna1');
  jest.mocked(shareFile).mockRejectedValueOnce(new Error('No app takes the file'));
  await exportKeyFile('Anna1', KEY_BACKUP_DONE);
  expect(await getItem(KEY_BACKUP_DONE)).toBeNull();

  await exportKeyFile('Anna1', KEY_BACKUP_DONE);
  expect(shareFile).toHaveBeenCalledWith(expect.objectContaining({ path: '/keys/Anna1.vkey' }));
  expect(await getItem(KEY_BACKUP_DONE)).toBeTruthy();
});

afterAll(() => expect(JSON.stringify(log.mock.calls)).not.toMatch(/private-key|key-file-secret/));
