import { STORAGE_KEYS } from '@/config/storageKeys';
import * as files from '@/platform/files';
import { shareFile } from '@/platform/shareSheet';
import { keyFilePath } from '../storage/fileSystem';
import { getItem } from '../storage/storageService';
import { exportKeyFile, keyFileRecordOf, readKeyFile, saveKeyFile } from './keyFile';

jest.mock('@/platform/shareSheet', () => ({ shareFile: jest.fn(async () => undefined) }));
jest.mock('@/platform/files');

const { KEY_BACKUP_DONE } = STORAGE_KEYS;
const anna = { account: 'Anna1', publicKey: 'public-key', privateKey: 'private-key' };
const log = jest.spyOn(console, 'log').mockImplementation();

test('the first key file of a phone can be read under its own name, and its text is encrypted', async () => {
  expect(await saveKeyFile(anna)).toBe(true);
  const text = await files.readFile(keyFilePath('Anna1'));
  expect(text).toMatch(/^"[^"]+"$/);
  expect(text).not.toContain('private-key');
  expect(await readKeyFile('Anna1')).toBe(JSON.stringify(anna));
  expect(keyFileRecordOf((await readKeyFile('Anna1')) ?? '')).toEqual(anna);
});

test('a missing, damaged or renamed key file gives nothing', async () => {
  await saveKeyFile(anna);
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

test.each([
  ...['', 'null', '{}', 'not JSON'],
  '{"account":"a","publicKey":"b"}',
  '{"account":"a","privateKey":"b"}',
  '{"publicKey":"a","privateKey":"b"}',
])('the text %j contains no key pair', (content) =>
  expect(keyFileRecordOf(content)).toBeUndefined(),
);

test('only an undamaged key file that was shared counts as a backup', async () => {
  await saveKeyFile(anna);
  await exportKeyFile('Nobody', KEY_BACKUP_DONE);
  await files.writeFile(keyFilePath('Ben'), '"damaged"');
  await exportKeyFile('Ben', KEY_BACKUP_DONE);
  expect(shareFile).not.toHaveBeenCalled();

  jest.mocked(shareFile).mockRejectedValueOnce(new Error('No app takes the file'));
  await exportKeyFile('Anna1', KEY_BACKUP_DONE);
  expect(await getItem(KEY_BACKUP_DONE)).toBeNull();

  await exportKeyFile('Anna1', KEY_BACKUP_DONE);
  expect(shareFile).toHaveBeenCalledWith(expect.objectContaining({ path: '/keys/Anna1.vkey' }));
  expect(await getItem(KEY_BACKUP_DONE)).toBeTruthy();
});

afterEach(() => expect(JSON.stringify(log.mock.calls)).not.toMatch(/private-key|key-file-secret/));
