/*
 * Runs completeProfile through its real sign-in and storage code, with fetch replaced by a small
 * service. The first test reads the body that was sent; the second lets the service change its key
 * and lose the answer, then follows the tries that come after.
 */
import { STORAGE_KEYS } from '@/config/storageKeys';
import { derivePublicKey } from '@/helpers/keys/keyPairs';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { inEachTimeZone } from '@/rules/testTimeZone';
import { completeProfile } from './submitProfile';

jest.mock('@/platform/files');
jest.mock('@/platform/pushToken', () => ({ pushToken: async () => undefined }));

const ask = jest.spyOn(globalThis, 'fetch');
beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

const complete = (witness = '') =>
  completeProfile(jest.fn(), {
    ...{ userId: 'anna1', password: 'sunny2026', token: 'token', witness, gender: 2 },
    ...{ name: 'Anna', birthName: 'Anna', nationality: 'DE', countryName: 'Germany' },
    birthday: '1990-02-03',
  });

inEachTimeZone(() => {
  test('the date of birth arrives as it was typed', async () => {
    // The request fails, but the mock has recorded its body by then. The reset makes calls[0] the
    // first request of this run, whatever the time zone before it sent.
    ask.mockReset().mockRejectedValue(new TypeError('No connection'));
    await complete();
    const body = JSON.parse(String(ask.mock.calls[0]?.[1]?.body));
    // A text with only a date is read as midnight UTC, so the day stays the same in every zone.
    // Local midnight east of Greenwich would give 2 February.
    expect(body.birthday).toBe('1990-02-03T00:00:00.000Z');
  });
});

test('a completion whose answer was lost is finished by the next try, and a refused one never', async () => {
  // The key that the service holds for the account. It changes only when a completion is taken, so
  // it tells whether one got through.
  let publicKey = 'the former key';
  ask.mockImplementation(async (address, init) => {
    const body = JSON.parse(String(init?.body));
    const refuse = (message: string) => Response.json({ success: false, message }, { status: 403 });
    if (!String(address).endsWith('/register/complete')) {
      if (derivePublicKey(body.privateKey) !== publicKey) return refuse('Invalid_Private_Key');
      const user = { userId: 'anna1', publicKey };
      return Response.json({ success: true, token: 'session-token', isNonKycUser: true, user });
    }
    if (body.witness) return refuse('Witness_ID_not_Available');
    if (publicKey !== 'the former key') return refuse('Plz_login_again');
    // The service takes the new key first and breaks the connection after that, so the app can't
    // know that its completion worked.
    publicKey = body.publicKey;
    throw new TypeError('Network request failed');
  });
  // The first try is refused while the former key still counts, so the refusal reaches the user.
  // The second is taken but looks like a failure. The third is refused too, but now the waiting
  // key pair opens the account, and the sign-in follows.
  expect(await complete('nobody')).toMatchObject({ message: 'Witness_ID_not_Available' });
  expect(await complete()).toMatchObject({ success: false });
  expect(await complete()).toEqual({ success: true });
  const privateKey = (await keyValueStore.get(STORAGE_KEYS.USER_PRIVATE_KEY)) ?? '';
  expect(derivePublicKey(privateKey)).toBe(publicKey);
});
