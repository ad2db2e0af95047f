import {
  APP_CODE,
  APP_CODE_ALT,
  PAYLOAD_PASSPHRASE,
  PAYLOAD_PASSPHRASE_ALT,
} from '@/config/serviceSettings';
import { decryptWithKey } from '@/rules/passphraseCipher';
import { envelopeAlt, envelopeWithAppName } from './payloadCipher';

test.each([
  [envelopeWithAppName, APP_CODE, PAYLOAD_PASSPHRASE],
  [envelopeAlt, APP_CODE_ALT, PAYLOAD_PASSPHRASE_ALT],
])(
  '%p encrypts the body with the passphrase of its app code',
  async (envelope, app, passphrase) => {
    const encrypted = await envelope({ userId: 'alice', memo: null, token: undefined });
    expect(encrypted.app).toBe(app);
    expect(decryptWithKey(encrypted.data ?? '', passphrase)).toBe('{"userId":"alice","memo":null}');
  },
);

test('a body that can’t be turned into JSON gives an envelope without data', async () => {
  const body: { self?: object } = {};
  body.self = body;
  await expect(envelopeWithAppName(body)).resolves.toEqual({ app: APP_CODE, data: null });
});
