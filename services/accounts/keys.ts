import { ed25519 } from '@noble/curves/ed25519.js';
import { base58 } from '@scure/base';

const SEED_LENGTH = 32;

/** Nothing for a text that is no private key. */
export function publicKeyOf(privateKey: string): string | undefined {
  try {
    const seed = base58.decode(privateKey).subarray(0, SEED_LENGTH);
    return base58.encode(ed25519.getPublicKey(seed));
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
