import { ed25519 } from '@noble/curves/ed25519.js';
import { concatBytes, randomBytes } from '@noble/hashes/utils.js';
import { base58 } from '@scure/base';

export interface KeyPair {
  publicKey: string;
  privateKey: string;
}

export type NewKeyPair = ({ success: true } & KeyPair) | { success: false };

/** A new Ed25519 pair; the private key is the seed followed by the public key. Never throws. */
export function genKeyFunction(): NewKeyPair {
  try {
    const seed = randomBytes(32);
    const publicKey = ed25519.getPublicKey(seed);
    return {
      success: true,
      publicKey: base58.encode(publicKey),
      privateKey: base58.encode(concatBytes(seed, publicKey)),
    };
  } catch {
    return { success: false };
  }
}

/** The public key that a private key ends with; throws for a text that is no Base58. */
export const publicHalfOf = (privateKey: string): string =>
  base58.encode(base58.decode(privateKey).subarray(32));
