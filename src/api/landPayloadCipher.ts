import { LAND_PASSPHRASE } from '@/config/serviceSettings';
import { decryptWithKey, encryptWithKey } from '@/rules/passphraseCipher';
import type { LandRequestEnvelope } from './contract/route';

/**
 * Encrypts requests to the land service and opens its answers. Until August 2021 the passphrase
 * travelled inside the text itself; a phone whose clock is set that far back still does it that way.
 */

export const LAND_CIPHER_CUTOVER = 1_629_262_800_000;

/** Occurs in no encrypted text and no passphrase. */
export const LEGACY_SEPARATOR = '|~|';

/** The passphrase of the last answer, which the next request uses. */
let legacyPassphrase = '';

const isLegacy = () => Date.now() < LAND_CIPHER_CUTOVER;

export const encodeWithLandPassphrase = <Body extends object>(
  payload: Body,
): LandRequestEnvelope<Body> => ({
  key: encryptWithKey(JSON.stringify(payload), LAND_PASSPHRASE),
});

export const decodeWithLandPassphrase = <Reply>(cipherText: string): Reply =>
  JSON.parse(decryptWithKey(cipherText, LAND_PASSPHRASE));

/** Puts the passphrase at a random place in the encrypted text. */
export function encodeLegacyText(text: string): string {
  const cipherText = encryptWithKey(text, legacyPassphrase);
  const place = Math.floor(Math.random() * cipherText.length);
  return [cipherText.slice(0, place), legacyPassphrase, cipherText.slice(place)].join(
    LEGACY_SEPARATOR,
  );
}

/** Gives the encrypted text and its passphrase, and remembers that for the next request. */
export function splitLegacyText(text: string): [cipherText: string, passphrase: string] {
  const [start, passphrase, end] = text.split(LEGACY_SEPARATOR);
  if (passphrase === undefined || end === undefined) throw new Error('The text has no passphrase');
  legacyPassphrase = passphrase;
  return [start + end, passphrase];
}

export const decodeLegacyText = <Reply>(text: string): Reply =>
  JSON.parse(decryptWithKey(...splitLegacyText(text)));

export const encodeLandPayload = <Body extends object>(payload: Body): LandRequestEnvelope<Body> =>
  isLegacy()
    ? { key: encodeLegacyText(JSON.stringify(payload)) }
    : encodeWithLandPassphrase(payload);

/** Throws if the text can't be opened. */
export const decodeLandPayload = <Reply>(text: string): Reply =>
  isLegacy() ? decodeLegacyText(text) : decodeWithLandPassphrase(text);
