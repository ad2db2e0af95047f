/*
 * Tests the key boxes together with the real useOwnKeys hook, store and key helpers, while the
 * clipboard, the document picker and the file system are replaced. Each test starts with a
 * signed-in user whose private key is not on the phone. One test gets it back from a key file, the
 * other from a pair that was kept when a re-issue got no answer. What the user would notice is
 * read from the toast, the copied text and the calls to navigate.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { realmUpsert } from '@/database/realmStore';
import { encryptKeyFile, keyFileRecordOf, readKeyFile } from '@/helpers/keys/keyFile';
import { genKeyFunction } from '@/helpers/keys/keyPairs';
import { createPendingKeyPair } from '@/helpers/keys/pendingKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { copyText } from '@/platform/clipboard';
import { pickDocument } from '@/platform/documentPicker';
import * as files from '@/platform/files';
import { accountActions, toastActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { KeyBoxes } from './KeyBoxes';
import { useOwnKeys } from './useOwnKeys';

// Without a navigation container there is no focus, so the effect runs on mounting instead, and
// again if the callback changes.
jest.mock('@react-navigation/native', () => ({
  // React is required in here because jest lifts the mock above the imports.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn() }));
jest.mock('@/platform/documentPicker', () => ({ pickDocument: jest.fn() }));
jest.mock('@/platform/files');

const { USER_PRIVATE_KEY, KEPT_KEY } = STORAGE_KEYS;
/**
 * A real pair, since the key file is really encrypted and read back. The check after it also
 * narrows the type, so that both keys can be used below.
 */
const pair = genKeyFunction();
if (!pair.success) throw new Error('No key pair could be made');
const anna = { account: 'anna', publicKey: pair.publicKey, privateKey: pair.privateKey };

const navigate = jest.fn();
/**
 * useOwnKeys is a hook and must be called within a component, so this one joins it to the boxes.
 */
const Page = () => <KeyBoxes keys={useOwnKeys({ navigate })} />;
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

async function visit() {
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  // Lets the promises that were started on mounting settle before a test goes on.
  await act(async () => {});
}

// The store and the storage outlive a test. The same user therefore goes into the store and the
// database, the old toast is cleared, and both the private key and a kept pair are removed.
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const user = { userId: 'anna', token: 'session-token', publicKey: anna.publicKey };
  store.dispatch(accountActions.updateAccount(user));
  store.dispatch(toastActions.updateToast({ message: '' }));
  await realmUpsert('USER_SCHEMA', { id: 1, data: JSON.stringify(user) });
  await keyValueStore.removeMany([USER_PRIVATE_KEY, `${KEPT_KEY}_anna`]);
});

// The steps go from harmless to complete: nothing picked, a wrong kind of file, a file that can't
// be read, and then a good one.
test('a lost private key comes back from its key file, which the phone then keeps', async () => {
  await visit();
  jest.mocked(pickDocument).mockResolvedValue(null);
  await press('Import: Private key');
  expect(store.getState().messageToast.message).toBe('');

  const read = jest.spyOn(files, 'readFile');
  jest.mocked(pickDocument).mockResolvedValue({ name: 'film.mp4', address: '/downloads/2' });
  await press('Import: Private key');
  expect(store.getState().messageToast.message).toBe('File incorrect');
  // The whole film would have to fit into the phone's memory.
  expect(read).not.toHaveBeenCalled();

  // The name is right, but nothing has been written to this address yet, so reading fails and no
  // key may be stored.
  jest.mocked(pickDocument).mockResolvedValue({ name: 'anna.vkey', address: '/downloads/1' });
  await press('Import: Private key');
  expect(store.getState().messageToast.message).toBe('Read file not success');
  expect(await keyValueStore.get(USER_PRIVATE_KEY)).toBeNull();

  // The same document is still picked, so the next press differs only in that the file now exists.
  await files.makeFolder('/downloads');
  await files.writeFile('/downloads/1', JSON.stringify(encryptKeyFile(anna)));
  await press('Import: Private key');
  expect(navigate).toHaveBeenCalledWith('KeyDisplay', expect.objectContaining({ data: anna }));
  expect(keyFileRecordOf((await readKeyFile('anna')) ?? '')).toEqual(anna);
  await press('Copy: Private key');
  expect(copyText).toHaveBeenCalledWith(anna.privateKey);
});

// The server reports the public key of the kept pair, which shows that the re-issue did go
// through. The private key can only come from the phone.
test('a visit brings the keys of a re-issue whose answer was lost', async () => {
  const kept = await createPendingKeyPair('anna');
  const data = { profile: { publicKey: kept?.publicKey }, standing: {} };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ success: true, data }));
  await visit();
  await press('Copy: Private key');
  expect(copyText).toHaveBeenLastCalledWith(kept?.privateKey);
  await press('Copy: Public key');
  expect(copyText).toHaveBeenLastCalledWith(kept?.publicKey);
  // The user is shown them once. Else they would pay for another pair.
  await visit();
  // Compares the whole list of calls, so a second visit that opened the key page again would fail
  // here.
  expect(navigate.mock.calls).toEqual([['KeyDisplay', expect.objectContaining({ data: kept })]]);
});
