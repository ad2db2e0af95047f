import { base64 } from '@scure/base';
import { browserStore } from './browserStore';

/** Encrypts texts with a key that the browser stores: scripts can use it, but not read it. */

const keys = browserStore<CryptoKey>('keys');
const KEY_NAME = 'seal';
const NONCE_LENGTH = 12;

/**
 * Looked up each time: if the user has deleted the site's data, nobody could read what the former key encrypts.
 * The lock keeps two calls at the same time from making two keys.
 */
const cipherKey = () =>
  navigator.locks.request('velmora-seal-key', async () => {
    const stored = await keys.get(KEY_NAME);
    if (stored) return stored;
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    await keys.put(KEY_NAME, made);
    return made;
  });

export async function encrypt(text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH));
  const plain = new TextEncoder().encode(text);
  const encrypted = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await cipherKey(), plain);
  return `${base64.encode(iv)}.${base64.encode(new Uint8Array(encrypted))}`;
}

/** Gives null when the text is damaged or its key no longer exists. */
export async function decrypt(text: string): Promise<string | null> {
  const key = await cipherKey();
  try {
    const [iv, encrypted] = text.split('.').map((part) => new Uint8Array(base64.decode(part)));
    if (!iv || !encrypted) return null;
    const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, encrypted);
    return new TextDecoder().decode(plain);
  } catch {
    return null;
  }
}
