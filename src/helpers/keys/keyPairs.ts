import { ed25519 } from '@noble/curves/ed25519.js';
import { concatBytes, randomBytes } from '@noble/hashes/utils.js';
import { base58 } from '@scure/base';

export interface KeyPair {
  publicKey: string;
  privateKey: string;
}

type NewKeyPair = ({ success: true } & KeyPair) | { success: false };

/** Makes an Ed25519 pair. The private key is the seed and then the public key. Never throws. */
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

/** Takes the public key from the end of a private key. Throws if the text isn't Base58. */
export const derivePublicKey = (privateKey: string): string =>
  base58.encode(base58.decode(privateKey).subarray(32));
