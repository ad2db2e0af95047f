import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { encryptKeyFile, keyFileRecordOf, readKeyFile } from '@/helpers/keys/keyFile';
import { genKeyFunction, type KeyPair } from '@/helpers/keys/keyPairs';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import * as files from '@/platform/files';
import { shareFile } from '@/platform/shareSheet';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { CertificateBackupModal } from './CertificateBackupModal';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/platform/shareSheet', () => ({ shareFile: jest.fn() }));
jest.mock('@/platform/files', () => {
  const texts = new Map<string, string>();
  return {
    appFolder: '/keys',
    pathExists: async (path: string) => path === '/keys' || texts.has(path),
    readFile: async (path: string) => texts.get(path),
    writeFile: async (path: string, text: string) =>
      text ? texts.set(path, text) : texts.delete(path),
  };
});

const { KEY_BACKUP_DONE, USER_PRIVATE_KEY } = STORAGE_KEYS;
function newKeys(): KeyPair {
  const pair = genKeyFunction();
  if (!pair.success) throw new Error('No random source');
  return { publicKey: pair.publicKey, privateKey: pair.privateKey };
}
const anna = { account: 'anna', ...newKeys() };
const PATH = '/keys/anna.vkey';
const whole = JSON.stringify(encryptKeyFile(anna));

const sheet = jest.mocked(shareFile);

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  sheet.mockReset().mockResolvedValue();
  store.dispatch(accountActions.updateAccount({ userId: 'anna', publicKey: anna.publicKey }));
  await keyValueStore.set(USER_PRIVATE_KEY, anna.privateKey);
  await keyValueStore.remove(KEY_BACKUP_DONE);
  await files.writeFile(PATH, whole);
  await files.writeFile('/keys/ben.vkey', '');
});

const button = (name: string) => screen.queryByRole('button', { name });
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

let leave = () => {};
async function visit() {
  leave();
  const { unmount } = render(
    <Provider store={store}>
      <CertificateBackupModal />
    </Provider>,
  );
  leave = unmount;
  await act(async () => undefined);
}

test('the backup is offered at each visit until the user has shared a copy', async () => {
  await visit();
  await press('Later');
  expect(sheet).not.toHaveBeenCalled();

  await visit();
  sheet.mockRejectedValueOnce(new Error('No app takes the file'));
  await press('Share with');
  expect(store.getState().messageToast.message).toBe('Errors, contact admin for support');

  // The user closes the share sheet.
  await visit();
  await press('Share with');
  await press('No');

  await visit();
  await press('Share with');
  expect(sheet).toHaveBeenLastCalledWith(expect.objectContaining({ path: PATH }));
  await press('Yes');

  await visit();
  expect(button('Share with')).toBeNull();
});

test('keys that a reset of the password has locked need no backup', async () => {
  const lock = (lockedKey: string) =>
    act(() => void store.dispatch(accountActions.updateAccount({ lockedKey })));
  lock(anna.publicKey);
  await visit();
  expect(button('Share with')).toBeNull();
  // Since then the user has got new keys.
  lock(newKeys().publicKey);
  await visit();
  expect(button('Share with')).toBeOnTheScreen();
});

test('without a private key on this phone there is nothing to back up', async () => {
  await keyValueStore.remove(USER_PRIVATE_KEY);
  await visit();
  expect(button('Share with')).toBeNull();
});

const foreign = JSON.stringify(encryptKeyFile({ ...anna, account: 'ben' }));
const incomplete = JSON.stringify(encryptKeyFile({ ...anna, privateKey: '' }));

test.each([
  ['damaged', whole.slice(0, 40)],
  ['incomplete', incomplete],
  ["somebody else's", foreign],
])('a key file that is %s is neither shared nor lost', async (_, text) => {
  await files.writeFile(PATH, text);
  // These are not the user's keys, so there is nothing to replace the file with.
  await keyValueStore.set(USER_PRIVATE_KEY, newKeys().privateKey);
  for (const name of ['Share with', 'Later']) {
    await visit();
    await press(name);
  }
  expect(await files.readFile(PATH)).toBe(text);
  expect(sheet).not.toHaveBeenCalled();
  expect(await keyValueStore.get(KEY_BACKUP_DONE)).toBeNull();

  await keyValueStore.set(USER_PRIVATE_KEY, anna.privateKey);
  await visit();
  await press('Share with');
  expect(sheet).toHaveBeenCalled();
  expect(keyFileRecordOf((await readKeyFile('anna')) ?? '')).toEqual(anna);
});

test('what is shared is a whole key file, written anew', async () => {
  await visit();
  await press('Share with');
  expect(await files.readFile(PATH)).not.toBe(whole);
  expect(keyFileRecordOf((await readKeyFile('anna')) ?? '')).toEqual(anna);
});

test('a phone that had no room for the key file writes it as soon as it can', async () => {
  await files.writeFile(PATH, '');
  // Another user of this phone has one.
  await files.writeFile('/keys/ben.vkey', foreign);
  jest.spyOn(files, 'writeFile').mockRejectedValueOnce(new Error('The disk is full'));
  await visit();
  await press('Share with');
  expect(sheet).not.toHaveBeenCalled();

  await visit();
  await press('Share with');
  expect(sheet).toHaveBeenCalledWith(expect.objectContaining({ path: PATH }));
  expect(keyFileRecordOf((await readKeyFile('anna')) ?? '')).toEqual(anna);
});
