import { gcm } from '@noble/ciphers/aes.js';
import { hkdf } from '@noble/hashes/hkdf.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { concatBytes, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { base64 } from '@scure/base';

/**
 * The one passphrase cipher of app and services: AES-256-GCM under a key derived from the
 * passphrase and a random salt. The text is Base64 of salt, nonce, ciphertext and tag.
 */

const SALT_LENGTH = 16;
const NONCE_LENGTH = 12;
const KEY_LENGTH = 32;

const keyOf = (passphrase: string, salt: Uint8Array) =>
  hkdf(sha256, utf8ToBytes(passphrase), salt, undefined, KEY_LENGTH);

export function encryptWithKey(text: string, passphrase: string): string {
  const salt = randomBytes(SALT_LENGTH);
  const nonce = randomBytes(NONCE_LENGTH);
  const encrypted = gcm(keyOf(passphrase, salt), nonce).encrypt(utf8ToBytes(text));
  return base64.encode(concatBytes(salt, nonce, encrypted));
}

/** Throws on a wrong passphrase and on a changed text. */
export function decryptWithKey(cipherText: string, passphrase: string): string {
  const bytes = base64.decode(cipherText);
  const salt = bytes.subarray(0, SALT_LENGTH);
  const nonce = bytes.subarray(SALT_LENGTH, SALT_LENGTH + NONCE_LENGTH);
  const encrypted = bytes.subarray(SALT_LENGTH + NONCE_LENGTH);
  return new TextDecoder('utf-8', { fatal: true }).decode(
    gcm(keyOf(passphrase, salt), nonce).decrypt(encrypted),
  );
}
