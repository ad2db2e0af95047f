import { ed25519 } from '@noble/curves/ed25519.js';
import { base58 } from '@scure/base';

const SEED_LENGTH = 32;
const KEY_LENGTH = 64;

/** The second half of a private key is the public key. Undefined if the halves don't match. */
export function publicKeyOf(privateKey: string): string | undefined {
  try {
    const key = base58.decode(privateKey);
    const publicKey = base58.encode(ed25519.getPublicKey(key.subarray(0, SEED_LENGTH)));
    const fits =
      key.length === KEY_LENGTH && base58.encode(key.subarray(SEED_LENGTH)) === publicKey;
    return fits ? publicKey : undefined;
  } catch {
    return undefined;
  }
}

export function isPublicKey(text: string): boolean {
  try {
    return base58.decode(text).length === 32;
  } catch {
    return false;
  }
}
