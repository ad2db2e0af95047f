import {
  APP_CODE,
  APP_CODE_ALT,
  APP_ENV,
  PAYLOAD_PASSPHRASE,
  PAYLOAD_PASSPHRASE_ALT,
} from '@/config/appConfig';
import { encryptWithKey } from '@/rules/passphraseCipher';
import type { EncryptedEnvelope } from './contract/route';

console.log('[payload cipher] made for', APP_ENV);

/** Null when the body can't be turned into JSON; the service then refuses the request. */
export async function encryptDataWithKey(body: object, passphrase: string): Promise<string | null> {
  try {
    return encryptWithKey(JSON.stringify(body), passphrase);
  } catch {
    return null;
  }
}

export const encryptData = (body: object): Promise<string | null> =>
  encryptDataWithKey(body, PAYLOAD_PASSPHRASE);

export const envelopeWithAppName = async <Body extends object>(
  body: Body,
): Promise<EncryptedEnvelope<Body>> => ({ app: APP_CODE, data: await encryptData(body) });

export const envelopeAlt = async <Body extends object>(
  body: Body,
): Promise<EncryptedEnvelope<Body>> => ({
  app: APP_CODE_ALT,
  data: await encryptDataWithKey(body, PAYLOAD_PASSPHRASE_ALT),
});
