import { decryptWithKey, encryptWithKey } from '@/rules/passphraseCipher';
import { LAND_CIPHER_CUTOVER, LEGACY_SEPARATOR } from './landPayloadCipher';

const PAYLOAD = { mainnetId: 'anna', token: 'token' };

beforeEach(() => jest.useFakeTimers());

/** The cipher of a phone that has just started, and so knows no passphrase of an answer. */
function newPhone() {
  jest.resetModules();
  return import('./landPayloadCipher');
}

const legacyText = (payload: object, passphrase: string, place: number) => {
  const cipherText = encryptWithKey(JSON.stringify(payload), passphrase);
  return [cipherText.slice(0, place), passphrase, cipherText.slice(place)].join(LEGACY_SEPARATOR);
};

test('the passphrase travels inside the text until the millisecond of the cut-over', async () => {
  const { decodeLandPayload, encodeLandPayload } = await newPhone();
  jest.setSystemTime(LAND_CIPHER_CUTOVER - 1);
  expect(encodeLandPayload(PAYLOAD).key).toContain(LEGACY_SEPARATOR.repeat(2));
  expect(decodeLandPayload(legacyText(PAYLOAD, 'first', 0))).toEqual(PAYLOAD);
  // The next request uses the passphrase of the last answer.
  const [start = '', passphrase, end = ''] = encodeLandPayload(PAYLOAD).key.split(LEGACY_SEPARATOR);
  expect(passphrase).toBe('first');
  expect(JSON.parse(decryptWithKey(start + end, 'first'))).toEqual(PAYLOAD);

  jest.setSystemTime(LAND_CIPHER_CUTOVER);
  const { key } = encodeLandPayload(PAYLOAD);
  expect(key).not.toContain(LEGACY_SEPARATOR);
  expect(decodeLandPayload(key)).toEqual(PAYLOAD);
});

test('a text that can’t be opened is refused, and leaves the passphrase as it was', async () => {
  const { decodeLandPayload, encodeLegacyText, encodeWithLandPassphrase } = await newPhone();
  jest.setSystemTime(LAND_CIPHER_CUTOVER - 1);
  decodeLandPayload(legacyText(PAYLOAD, 'known', 7));
  expect(() => decodeLandPayload(encodeWithLandPassphrase(PAYLOAD).key)).toThrow();
  expect(encodeLegacyText('{}').split(LEGACY_SEPARATOR)[1]).toBe('known');

  jest.setSystemTime(LAND_CIPHER_CUTOVER);
  expect(() => decodeLandPayload(encryptWithKey('{}', 'another'))).toThrow();
});
